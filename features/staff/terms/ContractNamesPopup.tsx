import { useState } from 'react';
import { Image, Keyboard, StyleSheet, Text, View } from 'react-native';
import { tell } from '#/ui/alerts';
import { ImageAssets } from '#/ui/images';
import { OneButtonModal } from '#/ui/modals/OneButtonModal';
import { Palette, Typography } from '#/ui/theme';
import { RuledInput } from './form/formParts';

interface ContractNamesPopupProps {
  isShowModal: boolean;
  closePopup: () => void;
  goMakePdf: (companyName: string, ownerName: string) => void;
}

/** Asks how the employer is named in the contract. What was typed is still there after closing. */
export function ContractNamesPopup({ isShowModal, closePopup, goMakePdf }: ContractNamesPopupProps) {
  const [companyName, changeCompanyName] = useState('');
  const [ownerName, changeOwnerName] = useState('');

  const create = () => {
    if (!companyName.trim() || !ownerName.trim())
      return void tell('근로계약서 생성을 위해 회사이름과 대표자명을 작성했는지 확인해주세요');
    Keyboard.dismiss();
    goMakePdf(companyName, ownerName);
    changeCompanyName('');
    changeOwnerName('');
  };

  return (
    <OneButtonModal
      isVisible={isShowModal}
      avoidKeyboard
      okText="근로계약서 생성(PDF)하기"
      onPressButton={create}
      onPressClose={closePopup}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {'아래 회사명과\n대표자명을 확인해주세요.'}
      </Text>
      <Image source={ImageAssets.writeDocument} style={styles.picture} />
      <View style={styles.fields}>
        <RuledInput placeholder="회사명를 입력하세요" value={companyName} onChangeText={changeCompanyName} />
        <RuledInput placeholder="이름을 입력하세요" value={ownerName} onChangeText={changeOwnerName} />
      </View>
    </OneButtonModal>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.subtitle1, marginTop: 16, textAlign: 'center', color: Palette.dark },
  picture: { alignSelf: 'center', width: 72, height: 72, marginVertical: 16, resizeMode: 'contain' },
  fields: { gap: 8, marginBottom: 24 },
});
