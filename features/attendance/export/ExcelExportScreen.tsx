/*
 * Lets the user choose a period, by preset or by two day fields, and start the export. The chosen
 * days, the sending state and the export itself live in useExcelExport; this screen draws what
 * comes back and passes changes on.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { FilledButton } from '#/ui/buttons/FilledButton';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { DayField, PresetButtons } from './periodParts';
import { useExcelExport } from './useExcelExport';

declare module '#/core/scenes' {
  interface SceneProps {
    /**
     * Without a type the button bears the general text. The value 'payroll' also makes
     * useExcelExport look for abnormal records before it exports.
     */
    exportExcelFile: { excelType?: 'commute' | 'payroll' };
  }
}

/**
 * Accepts any string, so an unfamiliar value falls through to the general text just as a missing
 * one does.
 */
function buttonText(excelType: string | undefined): string {
  if (excelType === 'commute') return `${strings.work} ${strings.exportExcel}`;
  return excelType === 'payroll' ? `${strings.payroll} ${strings.exportExcel}` : strings.exportExcel;
}

/** A period's records as a spreadsheet, to be sent by mail. */
export function ExcelExportScreen({ excelType }: SceneProps['exportExcelFile']) {
  // changeDays merges what it is given, so each day field sends its own end of the period and
  // leaves the other as it was.
  const { preset, start, end, isSending, choosePreset, changeDays, exportFile } = useExcelExport(excelType);
  return (
    <Screen isBusy={isSending}>
      <ScrollView contentContainerStyle={styles.page}>
        <PresetButtons chosen={preset} onChoose={choosePreset} />
        <View style={styles.card}>
          <Text accessibilityRole="header" style={styles.title}>
            {strings.selectPeriod}
          </Text>
          <DayField label={strings.from} day={start} onChange={(day) => changeDays({ start: day })} />
          <DayField label={strings.to} day={end} onChange={(day) => changeDays({ end: day })} />
        </View>
        <FilledButton
          buttonText={buttonText(excelType)}
          bgColor={Palette.deepSkyBlue}
          activeBgColor={Palette.deepSkyBlue}
          onPress={exportFile}
        />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 16 },
  card: { gap: 12, padding: 20, borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 4 },
  title: { ...Typography.subtitle2, color: Palette.midnight },
});
