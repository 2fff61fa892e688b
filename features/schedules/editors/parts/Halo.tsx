import { createContext, use } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

/** The editor's controls that can be pointed at. */
export type Control =
  | `cell ${number} ${number}`
  | `name ${number}`
  | `day ${number}`
  | 'template'
  | 'delete'
  | 'create'
  | 'work'
  | 'titleBox'
  | 'timeBox'
  | 'formCreate'
  | 'confirm'
  | 'save';

export interface Highlight {
  controls: readonly Control[];
  pulse: Animated.Value;
}

/** Given by the tutorial; without it no control has a halo. */
export const HighlightContext = createContext<Highlight | undefined>(undefined);

const light = 'rgba(3, 169, 244, 0.9)';
const dark = 'rgba(48, 52, 76, 0.9)';
const darkControls: readonly Control[] = ['delete', 'formCreate', 'save'];

/** Lies over the control that it stands in, and pulses while that one is to be touched next. */
export function Halo({ of, shape = 'inner' }: { of: Control; shape?: 'inner' | 'outer' | 'round' }) {
  const highlight = use(HighlightContext);
  if (!highlight?.controls.includes(of)) return null;
  const color = darkControls.includes(of) ? dark : light;
  const look =
    Platform.OS === 'ios'
      ? [
          shape === 'round' && styles.rounded,
          { boxShadow: `0 0 ${of === 'create' || of === 'work' ? 10 : 12}px ${color}` },
        ]
      : [styles.border, shape !== 'inner' && styles.outer, shape === 'round' && styles.rounded, { borderColor: color }];
  const isSteady = Platform.OS === 'ios' && of === 'delete';
  return <Animated.View style={[styles.halo, look, !isSteady && { opacity: highlight.pulse }]} />;
}

/** A round control's own shadow. In the tutorial on iOS it fades with the halos while `pulses` is set. */
export function RoundShadow({ boxShadow, pulses }: { boxShadow: string; pulses: boolean }) {
  const highlight = use(HighlightContext);
  const opacity = highlight && pulses && Platform.OS === 'ios' ? highlight.pulse : 1;
  return <Animated.View style={[styles.halo, styles.rounded, { boxShadow, opacity }]} />;
}

const styles = StyleSheet.create({
  halo: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  border: { borderWidth: 2 },
  outer: { inset: -2 },
  rounded: { borderRadius: 27 },
});
