/** The titles that a scene's navigation bar can show. Texts are looked up each time the bar is drawn. */
import { useState, type ReactElement, type ReactNode } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { CommonData } from '#/core/commonData';
import { strings } from '#/core/texts/strings';
import { dayjs, zonedTime } from '#/core/time';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';
import { FittedTitle } from './FittedTitle';
import { LiveClock } from './LiveClock';

/** Draws the title; it is given the scene's `title` property. */
export type TitleRenderer = (title?: string) => ReactElement;

/** The scene's own text, whatever `title` it is given. */
export function plainTitle(getText: () => string | undefined): TitleRenderer {
  return () => <SceneTitle text={getText() ?? ''} />;
}

/** A `title` comes before the scene's own text. A workplace on another clock than the phone's shows its time below. */
export function clockAwareTitle(getText?: () => string): TitleRenderer {
  return (title) => <ClockAwareTitle text={title || getText?.() || ''} />;
}

function ClockAwareTitle({ text }: { text: string }) {
  const [isElsewhere] = useState(isWorkplaceOnAnotherClock);
  return isElsewhere ? <StoreClockTitle title={text} /> : <SceneTitle text={text} />;
}

function isWorkplaceOnAnotherClock(): boolean {
  const zone = CommonData.getInstance().getTimezone();
  return zone !== '' && zonedTime(zone).format('Z') !== dayjs().format('Z');
}

function TitleBox({ children }: { children: ReactNode }) {
  return <View style={styles.box}>{children}</View>;
}

function SceneTitle({ text }: { text: string }) {
  return (
    <TitleBox>
      <FittedTitle key={text} text={text} style={styles.title} longStyle={styles.longTitle} />
    </TitleBox>
  );
}

/** The title with the workplace's present time on a second line. */
export function StoreClockTitle({ title = '' }: { title?: string }) {
  const [timezone] = useState(CommonData.getInstance().getTimezone);
  return (
    <TitleBox>
      <FittedTitle key={title} text={title} style={styles.titleOverClock} longStyle={styles.longTitleOverClock} />
      <View style={styles.clockRow}>
        <Text style={styles.clock}>{`${strings.localTime} `}</Text>
        <LiveClock timezone={timezone} timeFormat="MM.DD (ddd) HH:mm" clockStyles={styles.clock} />
      </View>
    </TitleBox>
  );
}

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    alignSelf: 'flex-start',
    height: 44,
    marginTop: Platform.OS === 'ios' ? 0 : 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontFamily, fontSize: 18, fontWeight: 'normal', textAlign: 'center', color: Palette.black },
  longTitle: { fontSize: 15, lineHeight: 18 },
  titleOverClock: {
    fontFamily,
    fontSize: 16,
    fontWeight: fontWeight('500'),
    textAlign: 'center',
    color: Palette.black,
  },
  longTitleOverClock: { fontSize: 13, lineHeight: 15 },
  clockRow: { flexDirection: 'row', alignItems: 'center', marginTop: 1 },
  clock: { fontFamily, fontSize: 11, color: Palette.black },
});
