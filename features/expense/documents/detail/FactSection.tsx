import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { wizardStyles } from '../wizard/wizardStyles';
import type { Fact } from './detailFacts';

interface FactSectionProps {
  heading: string;
  /** At the heading's right end. */
  action?: ReactNode;
  facts?: readonly Fact[];
}

/** A heading over a rule, and titles with their values; a dash stands for one that is missing. */
export function FactSection({ heading, action, facts = [] }: FactSectionProps) {
  return (
    <View>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={wizardStyles.name}>
          {heading}
        </Text>
        {action}
      </View>
      {facts.map(([title, value]) => (
        <View key={title} style={styles.row}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.value}>{value || '-'}</Text>
        </View>
      ))}
    </View>
  );
}

const text = { fontFamily: nanumSquare.regular, fontSize: 14, lineHeight: 20 };

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: 10,
    borderBottomWidth: 2,
    borderBottomColor: Palette.black,
  },
  row: { flexDirection: 'row', marginTop: 14 },
  title: { ...text, width: 130, color: Palette.black },
  value: { ...text, flex: 1, color: Palette.battleshipGrey },
});
