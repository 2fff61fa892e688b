/*
 * Keeps the present time of a zone in state and draws it as text. A chain of timeouts replaces
 * that time, each tick setting the next, until the zone changes or the clock is unmounted.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { zonedTime } from '#/core/time';
import { deviceTimeZone } from '#/platform/device';
import { fontFamily, Palette } from '#/ui/theme';

const deviceZone = deviceTimeZone();

interface LiveClockProps {
  /** IANA name; the device's own zone when none is given. */
  timezone?: string;
  timeFormat?: string;
  clockWrapperStyles?: StyleProp<ViewStyle>;
  clockStyles?: StyleProp<TextStyle>;
}

/** The present time in a zone, redrawn at every whole second. */
export function LiveClock({
  timezone = deviceZone,
  timeFormat = 'YYYY-MM-DD HH:mm:ss ZZ',
  clockWrapperStyles,
  clockStyles,
}: LiveClockProps) {
  const [currentTime, setCurrentTime] = useState(() => zonedTime(timezone));

  useEffect(() => {
    const tick = () => {
      setCurrentTime(zonedTime(timezone));
      // Measured anew from the device's clock, so late ticks do not add up: at 250 ms past the
      // second the wait is 750. It is never 0.
      nextTick = setTimeout(tick, 1000 - (Date.now() % 1000));
    };
    // Runs at once, because after a change of zone the state still holds the former zone's time.
    let nextTick = setTimeout(tick, 0);
    // `tick` puts each new timer into `nextTick`, so this stops whichever one is pending.
    return () => clearTimeout(nextTick);
  }, [timezone]);

  return (
    <View style={clockWrapperStyles}>
      <Text style={[styles.time, clockStyles]}>{currentTime.format(timeFormat)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  time: { fontFamily, fontSize: 14, color: Palette.black },
});
