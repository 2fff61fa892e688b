import { NoRows, Link } from '../../documents/listKit/listParts';

interface EmptyCatalogueProps {
  message: string;
  createTitle: string;
  onCreate: () => void;
  /** Left out once the tax portal is linked. */
  onLinkTaxPortal?: () => void;
}

export function EmptyCatalogue({ message, createTitle, onCreate, onLinkTaxPortal }: EmptyCatalogueProps) {
  return (
    <NoRows>
      {`${message}\n`}
      {onLinkTaxPortal && (
        <>
          <Link text="홈택스 데이터를 동기화" onPress={onLinkTaxPortal} />
          {'하시거나,\n'}
        </>
      )}
      첫 <Link text={createTitle} onPress={onCreate} />
      해보세요.
    </NoRows>
  );
}
