/*
 * Shows the templates beside the grid as a scrolling column of cards, or a notice in their place.
 * A touch hands the template itself back to the caller; the panel keeps no state and changes
 * nothing.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette, Typography } from '#/ui/theme';
import { Halo } from './Halo';
import { ScheduleChip, spokenChip, type Chip } from './ScheduleChip';
import { panelGrey, panelWidth } from './ScheduleEditorStyles';

export type EditorState = 'INIT' | 'SWITCH_ON';

interface TemplatePanelProps<Template> {
  templates: readonly Template[];
  editorState?: EditorState;
  onScheduleInsert: (template: Template) => void;
  /**
   * Without it the cards get no long press handler at all, so a press that is held still counts as
   * a tap on release.
   */
  onLongPressTemplate?: (template: Template) => void;
}

/**
 * Generic so that the callbacks receive the caller's own type with all its fields, though drawing
 * needs only those of a chip.
 */
export function TemplatePanel<Template extends Chip>({
  templates,
  editorState = 'INIT',
  onScheduleInsert,
  onLongPressTemplate,
}: TemplatePanelProps<Template>) {
  // Comes before the check for an empty list, so the hint about switching shows even when there
  // are no templates. The cards are gone meanwhile, so none can be inserted during a switch.
  if (editorState === 'SWITCH_ON') return <Notice text={strings.switchSchedule} />;
  if (templates.length === 0) return <Notice text={strings.noTemplate} />;
  return (
    <View style={styles.panel}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {/* Templates that are not saved yet all have the id 0. */}
        {templates.map((template, index) => (
          <Pressable
            key={index}
            accessibilityRole="button"
            accessibilityLabel={spokenChip(template)}
            onPress={() => onScheduleInsert(template)}
            onLongPress={onLongPressTemplate && (() => onLongPressTemplate(template))}
            style={styles.card}
          >
            <ScheduleChip chip={template} isTemplate />
            <Halo of="template" />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Keeps the width of the panel with cards, so the grid beside it does not jump when one replaces
 * the other.
 */
function Notice({ text }: { text: string }) {
  return (
    <View style={[styles.panel, styles.noticePanel]}>
      <Text accessibilityLiveRegion="polite" style={styles.notice}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { width: panelWidth, backgroundColor: panelGrey },
  cards: { padding: 4, gap: 4 },
  card: { backgroundColor: Palette.white, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)' },
  noticePanel: { justifyContent: 'center', padding: 4 },
  notice: { ...Typography.caption1, color: '#738eab', textAlign: 'center' },
});
