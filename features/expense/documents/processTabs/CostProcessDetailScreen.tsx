import { ExpenseTabScreen } from '../../frame/ExpenseTabScreen';
import { DocumentProcessTabs } from './DocumentProcessTabs';

/** All documents of the workplace, by how far they have come. */
export function CostProcessDetailScreen() {
  return (
    <ExpenseTabScreen selectIndex={1}>
      <DocumentProcessTabs route="ProcessDetailTab" />
    </ExpenseTabScreen>
  );
}
