/*
 * Shows one request as a row that unfolds: the person is in front, the schedule and reason are
 * below. The row keeps its own open state, and callers add what differs through status, buttons
 * and children. RequestDetail is exported so that such extra children look like the built-in
 * details.
 */
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { REQUEST_ACTION } from '#/api/clients/schedules';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { getPositionName } from '#/domain/staff/positionName';
import { ProfileNamePosition } from '#/domain/staff/ProfileNamePosition';
import { Palette, Typography } from '#/ui/theme';
import type { ListedRequest } from './requestSections';

interface RequestRowProps {
  request: ListedRequest;
  /**
   * Read only when the row mounts; a later change neither opens nor closes it.
   */
  startsOpen?: boolean;
  /** At the right of the person: what was answered, or the buttons to answer with. */
  status?: ReactNode;
  /**
   * Stands beside the pressable area, not inside it as status does, so pressing a button does not
   * fold the row.
   */
  buttons?: ReactNode;
  /** More of the details. */
  children?: ReactNode;
}

/** Who asks; a press unfolds for what, and why. */
export function RequestRow({ request, startsOpen = false, status, buttons, children }: RequestRowProps) {
  // Belongs to the mounted row, so the list's keys decide which request it stays with.
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <View style={styles.row}>
      <View style={styles.header}>
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
          style={styles.person}
        >
          <ProfileNamePosition
            profile={request.profile_img}
            name={request.username}
            position={getPositionName(request.position)}
          />
          {status}
        </Pressable>
        {buttons}
      </View>
      {isOpen && (
        <View style={styles.body}>
          <RequestDetail title={strings.scheduleForApproveList}>
            <ScheduleLine request={request} />
          </RequestDetail>
          <RequestDetail title={strings.reason}>{textOf(request.memo)}</RequestDetail>
          {children}
        </View>
      )}
    </View>
  );
}

/**
 * Builds the line from texts prepared beforehand. A change reads "before  >  after"; an addition
 * or a deletion ends in its word. A side that is undefined renders nothing, so a deletion with
 * only a before needs no case of its own. The bare strings are allowed because RequestDetail wraps
 * them in a Text; used directly in a View they would fail.
 */
function ScheduleLine({ request: { request_action: action, before, after } }: { request: ListedRequest }) {
  return (
    <>
      {before}
      {action === REQUEST_ACTION.change && <Text style={styles.title}>{'  >  '}</Text>}
      {after}
      {action === REQUEST_ACTION.add && ` ${strings.add}`}
      {action === REQUEST_ACTION.delete && ` ${strings.delete}`}
    </>
  );
}

interface RequestDetailProps {
  title: string;
  /**
   * Colours the title only; the text below keeps its own colour.
   */
  titleColor?: string;
  children: ReactNode;
}

/**
 * Children land inside a Text, so pass strings or inline text. The colour comes last in the style
 * list because later styles win over the one in styles.title.
 */
export function RequestDetail({ title, titleColor = Palette.metallicBlue, children }: RequestDetailProps) {
  return (
    <View style={styles.detail}>
      <Text style={[styles.title, { color: titleColor }]}>{title}</Text>
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 1, backgroundColor: '#fafafa' },
  header: { minHeight: 70, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 12 },
  person: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', paddingLeft: 12 },
  body: {
    gap: 12,
    marginHorizontal: 12,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderTopColor: Palette.lightPeriwinkle,
  },
  detail: { gap: 4 },
  title: { ...Typography['font-13-600'], color: Palette.metallicBlue },
  text: { ...Typography.body2, color: Palette.midnight },
});
