/*
 * Draws the play and pause button, the file name, the elapsed and total times and a seek bar for
 * one recorded call. It holds no state of its own: useRecordPlayer supplies the play state, the
 * length and the position, and each press or slider move goes back to that hook's callbacks. The
 * sound therefore lives as long as this component is mounted.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { textOf } from '#/core/serverValues';
import { Slider } from '#/platform/Slider';
import { spokenName } from '#/ui/spokenNames';
import { fontFamily, Palette } from '#/ui/theme';
import type { SalesHistoryItem } from '../historyItem';
import { playTimeText } from './playTime';
import { useRecordPlayer } from './useRecordPlayer';

interface CallRecordPlayerProps {
  historyItem: SalesHistoryItem;
  /** Begins to play as soon as it is shown. */
  isPlay?: boolean;
}

/**
 * Both signs are centred by hand in the 36 by 36 drawing, whose circle has its middle at 18, 18.
 * The triangle runs from y 11 to 25, the bars from 12 to 24.
 */
const playSign = 'M14 11l11 7-11 7z';
const pauseSign = 'M13 12h3.5v12H13zM19.5 12H23v12h-3.5z';

/** Plays a recorded call for as long as it is shown. While it plays, nothing but itself is drawn again. */
export function CallRecordPlayer({ historyItem, isPlay = true }: CallRecordPlayerProps) {
  // The hook acts on isPlay at mount only, so changing it later neither starts nor stops the
  // sound. Position and duration are both milliseconds, which lets the slider and playTimeText
  // share them.
  const { isPlaying, duration, currentPosition, onPressPlay, onValueChange, onValueChangeComplete } = useRecordPlayer(
    historyItem,
    isPlay,
  );
  const title = textOf(historyItem.record?.fileName);
  return (
    <View>
      <View style={styles.titleLine}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={spokenName(isPlaying ? 'pause' : 'play')}
          hitSlop={8}
          onPress={onPressPlay}
        >
          <Svg width={36} height={36}>
            <Circle cx={18} cy={18} r={17} fill="none" stroke={Palette.deepSkyBlue} strokeWidth={2} />
            <Path d={isPlaying ? pauseSign : playSign} fill={Palette.deepSkyBlue} />
          </Svg>
        </TouchableOpacity>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.times}>
        <Text style={styles.time}>{playTimeText(currentPosition)}</Text>
        <Text style={styles.time}>{playTimeText(duration)}</Text>
      </View>
      <Slider
        accessibilityLabel={spokenName('playPosition')}
        maximum={duration}
        value={currentPosition}
        color={Palette.deepSkyBlue}
        onChange={onValueChange}
        onRelease={onValueChangeComplete}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontFamily, fontSize: 16, color: Palette.black },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 14 },
  time: { fontFamily, fontSize: 12, color: Palette.battleshipGrey },
});
