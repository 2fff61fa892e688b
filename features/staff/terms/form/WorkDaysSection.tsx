/*
 * Draws the weekly pattern as cards and keeps no state of its own: the cards and the monthly total
 * are worked out anew from `schedules` and `breakRule` at each render. A removal goes out through
 * `change` as a new `schedules` list, and the section follows when that list comes back as a prop.
 * Once the list is empty, the total gives way to the button that calls `addSchedule`.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { Palette, Typography } from '#/ui/theme';
import type { ChangeTerms, Terms } from '../terms';
import { cardsOf, monthlyHours, weeklyMinutes, withoutCard, type SalaryScheduleCard } from '../workPattern';
import { Section } from './formParts';
import { WorkDayCard } from './WorkDayCard';

interface WorkDaysSectionProps extends Pick<Terms, 'schedules' | 'breakRule'> {
  change: ChangeTerms;
  addSchedule: () => void;
}

/** The weekly pattern. It is composed as a whole, so a new one can be added only when the old one is gone. */
export function WorkDaysSection({ schedules, breakRule, change, addSchedule }: WorkDaysSectionProps) {
  // The start and end time together are the key of a card below, so no two cards may share both.
  const sceneSalarySchedule = cardsOf(schedules, breakRule);
  const monthWorkTime = monthlyHours(weeklyMinutes(schedules, breakRule));
  // Names `schedules` alone. They are not among the clause inputs of `changedTerms`, so the note
  // stays as it is.
  const deleteSceneSalarySchedule = (card: SalaryScheduleCard) => change({ schedules: withoutCard(schedules, card) });
  return (
    <Section title="근무일정(소정 근로시간)">
      {sceneSalarySchedule.map((card) => (
        <WorkDayCard
          key={`${card.startTime}-${card.endTime}`}
          card={card}
          breakRule={breakRule}
          onRemove={() => deleteSceneSalarySchedule(card)}
        />
      ))}
      {schedules.length > 0 ? (
        <Text style={styles.total}>
          = 월 소정근로시간
          <Text style={styles.hours}>{` : ${monthWorkTime}시간`}</Text>
        </Text>
      ) : (
        <TouchableOpacity accessibilityRole="button" onPress={addSchedule} style={styles.add}>
          <Text style={styles.addText}>+ 일정 추가하기</Text>
        </TouchableOpacity>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  total: { ...Typography.body2, textAlign: 'right', color: Palette.dark },
  hours: { fontWeight: 'bold' },
  add: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Palette.deepSkyBlue,
    borderRadius: 4,
  },
  addText: { ...Typography.subtitle2, color: Palette.deepSkyBlue },
});
