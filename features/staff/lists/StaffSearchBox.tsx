import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Input } from '#/ui/inputs/Input';
import { IconSearch } from '#/ui/shapes/icons';
import { Palette } from '#/ui/theme';

interface StaffSearchBoxProps {
  /** Called with the text when the keyboard submits it, not while it is typed. */
  onSearch: (text: string) => void;
}

/** Keeps what is typed to itself, so that a keystroke redraws no list. */
export function StaffSearchBox({ onSearch }: StaffSearchBoxProps) {
  const [text, setText] = useState('');
  return (
    <View style={styles.box}>
      <IconSearch />
      <Input
        placeholder={strings.searchStaffName}
        returnKeyType="search"
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => onSearch(text)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    margin: 16,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
  },
});
