import { Image, Pressable, StyleSheet, Text, TouchableOpacity, View, type TextStyle } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';
import type { RecurringDocumentRecord } from '../../service/documents';
import { expenseDocumentType } from '../documentValues';
import { ClassificationTags } from '../listKit/chips';
import { wizardStyles } from '../wizard/wizardStyles';
import { recurringTexts } from './recurringTexts';
import { BesideMenu, RowMenu } from './RowMenu';
import { RunButton } from './RunButton';
import type { AutoIssueRowActions } from './useAutoIssueDocuments';

export const autoIssueRowHeight = 270;

interface AutoIssueDocumentRowProps {
  record: RecurringDocumentRecord;
  isMenuOpen: boolean;
  actions: AutoIssueRowActions;
}

export function AutoIssueDocumentRow({ record, isMenuOpen, actions }: AutoIssueDocumentRowProps) {
  const kind = expenseDocumentType(record.documentType);
  const name = record.companyName ?? '';
  const texts = recurringTexts(record);
  return (
    <View style={styles.row}>
      <BesideMenu onPress={actions.closeMenu} />
      <View style={[wizardStyles.box, styles.card]}>
        <View style={styles.titleLine}>
          <Text numberOfLines={1} style={[wizardStyles.name, wizardStyles.fill]}>
            {kind !== '' && <Text style={wizardStyles.accent}>{kind}</Text>}
            {kind !== '' && ' | '}
            {name}
          </Text>
          <BesideMenu onPress={actions.closeMenu} />
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${name} 메뉴`}
            aria-expanded={isMenuOpen}
            onPress={() => actions.toggleMenu(record)}
            style={styles.dots}
          >
            <Image source={ImageAssets.iconsIcMore} />
          </TouchableOpacity>
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityHint={name}
          onPress={() => actions.open(record)}
          style={styles.body}
        >
          <View style={styles.chips}>
            <ClassificationTags {...record} />
          </View>
          <Line text={texts.registration} />
          <Line text={texts.period} />
          <Line text={texts.companion} style={wizardStyles.accent} />
          <Line text={texts.cycle} style={wizardStyles.accent} />
          <View style={wizardStyles.fill} />
          <Line text={texts.total} style={styles.total} />
          <Line text={texts.amounts} style={styles.amounts} />
        </Pressable>
        <View style={styles.run}>
          <RunButton name={name} isPaused={Boolean(record.pause)} onPress={() => actions.pauseOrResume(record)} />
        </View>
        {isMenuOpen && <RowMenu onDelete={() => actions.remove(record)} />}
      </View>
    </View>
  );
}

function Line({ text, style }: { text: string; style?: TextStyle }) {
  if (!text) return null;
  // The row's height is fixed, so its lines can neither wrap nor grow much.
  return (
    <Text numberOfLines={1} adjustsFontSizeToFit maxFontSizeMultiplier={1.1} style={[styles.line, style]}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { height: autoIssueRowHeight },
  card: { flex: 1, marginHorizontal: 20 },
  titleLine: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 15,
    borderBottomWidth: 1,
    borderBottomColor: expenseColors.line,
  },
  dots: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  body: { flex: 1, paddingHorizontal: 15, paddingBottom: 14 },
  chips: { minHeight: 38, flexDirection: 'row', marginBottom: 10 },
  run: { position: 'absolute', top: 52, right: 10 },
  line: { fontFamily: nanumSquare.regular, fontSize: 14, lineHeight: 22, color: Palette.black },
  total: { fontFamily: nanumSquare.bold, fontSize: 24, lineHeight: 30, textAlign: 'right' },
  amounts: { fontSize: 12, lineHeight: 18, textAlign: 'right', color: Palette.battleshipGrey },
});
