/*
 * An underlined search field with an icon, whose text is held by the owner.
 */
import { strings } from '#/core/texts/strings';
import { Input } from '#/ui/inputs/Input';
import { UnderLinedInputSection } from '#/ui/inputs/sections';
import { IconSearch } from '#/ui/shapes/icons';

interface StaffNameSearchInputProps {
  searchKeyword: string;
  /**
   * Runs on every edit, not only when the search key is pressed.
   */
  onChangeSearchKeyword: (keyword: string) => void;
  /**
   * Lets the owner clear away whatever should not stay open while the user types.
   */
  onFocus?: () => void;
}

export function StaffNameSearchInput({ searchKeyword, onChangeSearchKeyword, onFocus }: StaffNameSearchInputProps) {
  return (
    <UnderLinedInputSection>
      <IconSearch />
      <Input
        value={searchKeyword}
        onChangeText={onChangeSearchKeyword}
        onFocus={onFocus}
        placeholder={strings.searchStaffName52}
        placeholderTextColor="#b4c3d2"
        returnKeyType="search"
      />
    </UnderLinedInputSection>
  );
}
