/*
 * Shows the six questions of the profile form and passes each edit on as a partial change. The
 * form, its checks and the saving live in useProfileTexts; this component keeps no state of its
 * own. Postcode and main address cannot be typed: the search popup hands a selection to
 * takeAddress, which fills them in together with the city values. The footer button calls save,
 * which opens the next step when the server has accepted the texts.
 */
import { Keyboard, StyleSheet, Text } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { Typography } from '#/ui/theme';
import { PostcodePopup } from '#/ui/web/PostcodePopup';
import { ProfileMap } from '../preview/ProfileMap';
import { profileTitle } from '../preview/profileView';
import { FoundAddress, ProfileField, Question } from './formParts';
import { shownPhone } from './profileForm';
import { useProfileTexts } from './useProfileTexts';

/**
 * Merges this scene's properties into the shared SceneProps type, so that whoever opens the scene
 * is checked against them. formOf maps each value to the name it is saved under, so a new property
 * needs a line there too.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    /** The profile as the server has it: what is not changed here is saved back as it came. */
    storeProfileSettingEdit: {
      passStoreName: string | null;
      passStorePhone: string | null;
      /**
       * A missing or malformed id is accepted on opening, but save refuses it until it has 6 to 30
       * permitted characters.
       */
      passStoreProfileId: string | null;
      passPostCode: string | null;
      passAddress: string | null;
      passDetailAddress: string | null;
      /**
       * Unlike the texts, the two coordinates may not be null, because the map below is drawn from
       * them straight away.
       */
      passLat: number;
      passLng: number;
      passIntroduceText: string | null;
      homepageAddressText: string | null;
      /**
       * The city's name and detail and their two codes have no field on the form. They change
       * together when an address is picked, so a name never gets paired with the code of an
       * earlier pick.
       */
      passCityName: string | null;
      passCityCode: number | null;
      passCityDetail: string | null;
      passCityDetailCode: number | null;
      /**
       * No question shows this flag; it travels through the form so that saving the texts sends it
       * back unchanged.
       */
      passStoreProfileSearchEnabled: boolean | null;
      /**
       * Not called by this component: save hands it to the scene's leaveNews.
       */
      modifyProfileDetail: () => void;
    };
  }
}

/** The first step of the profile's editor: its texts and its address. */
export function StoreProfileSettingEditScreen(properties: SceneProps['storeProfileSettingEdit']) {
  const { form, change, idError, isSearchShown, setIsSearchShown, takeAddress, save, isBusy } =
    useProfileTexts(properties);

  // The keyboard is put away first, so that it does not stay up for a field that the popup covers.
  function openSearch() {
    Keyboard.dismiss();
    setIsSearchShown(true);
  }

  // A phone number loaded as '0317654321' is shown as '031-765-4321' but stays unhyphenated in the
  // form until someone types; from then on the hyphenated text is what gets saved. A picked
  // address blanks the detailed address, since the old one belonged to another building.
  return (
    <FormScreen
      header={<CloseTitleHeader title={profileTitle} />}
      footer={<BottomButton text="다음(1/2)" onPress={save} />}
      isBusy={isBusy}
    >
      <Question title="1. 사업장명">
        <ProfileField
          accessibilityLabel="사업장명"
          placeholder="본트렐"
          maxLength={150}
          value={form.storeName}
          onChangeText={(storeName) => change({ storeName })}
        />
      </Question>
      <Question title="2. 사업장 전화번호">
        <ProfileField
          accessibilityLabel="사업장 전화번호"
          placeholder="02-1234-5678"
          keyboardType="numeric"
          multiline={false}
          maxLength={20}
          value={shownPhone(form.storePhone)}
          onChangeText={(typed) => change({ storePhone: shownPhone(typed) })}
        />
      </Question>
      <Question title="3. 사업장 프로필 아이디">
        <ProfileField
          accessibilityLabel="사업장 프로필 아이디"
          placeholder="vontrel"
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={30}
          value={form.storeProfileId}
          onChangeText={(storeProfileId) => change({ storeProfileId })}
        />
        {idError ? (
          <Text accessibilityRole="alert" style={styles.error}>
            {idError}
          </Text>
        ) : null}
      </Question>
      <Question title="4. 사업장 주소">
        <FoundAddress postalCode={form.postalCode} address={form.address} onSearch={openSearch} />
        <ProfileField
          placeholder="상세주소"
          maxLength={255}
          value={form.detailAddress}
          onChangeText={(detailAddress) => change({ detailAddress })}
        />
        <ProfileMap point={{ latitude: form.latitude, longitude: form.longitude }} />
      </Question>
      <Question title="5. 사업장 소개">
        <ProfileField
          accessibilityLabel="사업장 소개"
          placeholder="정보입력 필요(최대 2000자, Plain text)"
          maxLength={2000}
          value={form.storeProfileDescription}
          onChangeText={(storeProfileDescription) => change({ storeProfileDescription })}
        />
      </Question>
      <Question title="6. 홈페이지 주소">
        <ProfileField
          accessibilityLabel="홈페이지 주소"
          placeholder="사업장 홈페이지 주소를 입력해 주세요."
          autoCapitalize="none"
          autoCorrect={false}
          value={form.storeHomepage}
          onChangeText={(storeHomepage) => change({ storeHomepage })}
        />
      </Question>
      <PostcodePopup
        name="우편번호 찾기"
        isVisible={isSearchShown}
        onSelected={takeAddress}
        onClose={() => setIsSearchShown(false)}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({ error: { ...Typography.caption1, color: '#ff3a00' } });
