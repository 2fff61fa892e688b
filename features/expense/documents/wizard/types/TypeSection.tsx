import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { formStyles } from '../../../partners/form/formStyles';
import type { Choice } from '../../documentValues';
import { ChoiceBox } from '../choiceBoxes';
import { wizardStyles } from '../wizardStyles';

interface TypeSectionProps<Value> {
  caption: string;
  choices: readonly Choice<Value>[];
  chosen: Value | null;
  onChoose: (value: Value) => void;
  /** The tip. */
  children?: ReactNode;
}

const places = 3;

export function TypeSection<Value>({ caption, choices, chosen, onChoose, children }: TypeSectionProps<Value>) {
  return (
    <View>
      <Text style={formStyles.title}>{caption}</Text>
      <View accessibilityRole="radiogroup" accessibilityLabel={caption} style={styles.chips}>
        {choices.map(({ value, label, detail }) => (
          <ChoiceBox
            key={label}
            role="radio"
            isChosen={value === chosen}
            onPress={() => onChoose(value)}
            style={styles.chip}
          >
            <Text style={[wizardStyles.text, value === chosen && wizardStyles.accent]}>{label}</Text>
            {detail && <Text style={[wizardStyles.smallText, value === chosen && wizardStyles.accent]}>{detail}</Text>}
          </ChoiceBox>
        ))}
        {choices.length < places && <View style={wizardStyles.fill} />}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 10 },
  chip: { flex: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center' },
});
