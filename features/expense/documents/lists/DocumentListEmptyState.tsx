import { NoRows, Link } from '../listKit/listParts';

interface DocumentListEmptyStateProps {
  isShow?: boolean;
  isHomeTaxSetting: boolean;
  isBankSetting: boolean;
  onPressHomeTaxSync: () => void;
  onPressWriteDocument: () => void;
}

/** Leads to the two ways by which documents come: from a source that is not linked yet, and by writing one. */
export function DocumentListEmptyState({
  isShow = true,
  isHomeTaxSetting,
  isBankSetting,
  ...links
}: DocumentListEmptyStateProps) {
  if (!isShow) return null;
  const unlinked = [!isHomeTaxSetting && '홈택스 ', !isBankSetting && '은행 '].filter(Boolean).join('/');
  return (
    <NoRows>
      {'발급 진행중이거나, 표시할 데이터가 없습니다.\n'}
      {unlinked !== '' && (
        <>
          <Link text={`${unlinked}데이터를 동기화`} onPress={links.onPressHomeTaxSync} />
          {'하시거나,\n'}
        </>
      )}
      첫 <Link text="서류(세금계산서, 현금영수증 등)를 작성" onPress={links.onPressWriteDocument} />
      {'\n해보세요.'}
    </NoRows>
  );
}
