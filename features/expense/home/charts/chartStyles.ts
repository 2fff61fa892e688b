import { StyleSheet } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';

export const gridColor = '#eaeaea';

/** Where every plot begins: the labels of the value axis stand to the left of it. */
export const plotLeft = 43;
export const axisLabelHeight = 14;

export const chartStyles = StyleSheet.create({
  drawing: { position: 'absolute', top: 0, left: 0 },
  valueLabelPlace: { position: 'absolute', left: 0, minWidth: plotLeft - 6, alignItems: 'flex-end' },
  valueLabel: {
    fontFamily: nanumSquare.regular,
    fontSize: 13,
    lineHeight: axisLabelHeight,
    color: Palette.brownGreyFive,
  },
  unit: { fontFamily: nanumSquare.regular, fontSize: 8, lineHeight: 12, color: Palette.brownGreyFive },
});
