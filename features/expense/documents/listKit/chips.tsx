/** The small marks that say what a document is. */
import { Text, View } from 'react-native';
import { Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';
import {
  documentShortTitle,
  expenseIssueType,
  expensePurposeType,
  expenseTaxType,
  type DocumentClassification,
  type ListedDocumentKind,
} from '../documentValues';
import { documentListStyles as styles } from './documentListStyles';

const blue = { ground: expenseColors.chipGround, ink: Palette.deepSkyBlue };
const green = { ground: '#cff5de', ink: Palette.seaweed };
const red = { ground: expenseColors.paleRed, ink: Palette.noticeRed };
const purple = { ground: '#e2d2ff', ink: '#864ef0' };

const kindColors: Record<ListedDocumentKind, { ground: string; ink: string }> = {
  TaxInvoice: blue,
  ModifiedTaxInvoice: green,
  SalesInvoice: green,
  SimpleInvoice: red,
  CashReceipt: purple,
  Estimate: red,
  FixedCost: red,
  Card: blue,
};

function Chip({ text, ground, ink }: { text: string; ground: string; ink: string }) {
  return (
    <View style={[styles.docContainer, { backgroundColor: ground }]}>
      <Text style={[styles.docText, { color: ink }]}>{text}</Text>
    </View>
  );
}

/** Nothing without a title, so that a label can be passed as it comes. */
export function Tag({ title }: { title: string | null | undefined }) {
  return title ? <Chip text={title} {...blue} /> : null;
}

export function ClassificationTags({ issueType, taxType, purposeType }: Partial<DocumentClassification>) {
  return (
    <>
      <Tag title={expenseIssueType(issueType)} />
      <Tag title={expenseTaxType(taxType)} />
      <Tag title={expensePurposeType(purposeType)} />
    </>
  );
}

export function RenderDocKind({ kind }: { kind: string | null | undefined }) {
  const text = kind === 'Card' ? '신용카드' : documentShortTitle(kind);
  return text ? <Chip text={text} {...kindColors[kind as ListedDocumentKind]} /> : null;
}

/** The ribbon of a document that is issued by itself. */
export function Flag({ isEnabled }: { isEnabled: boolean | null | undefined }) {
  if (!isEnabled) return null;
  return (
    <View style={styles.flag}>
      <View style={styles.flagTop}>
        <Text numberOfLines={2} style={styles.flagText}>
          {'자동\n발행'}
        </Text>
      </View>
      <View style={styles.flagBottom} />
    </View>
  );
}
