/*
 * Lets the user sign on a canvas and hands the strokes over as a PNG picture. The effect creates
 * one pad for the life of the component, and the handle's `clear` and `read` reach it through a
 * ref. An observer fits the canvas whenever its size changes.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Pad from 'signature_pad';
import type { SignaturePadHandle, SignaturePadProps } from './SignaturePad';

export type { SignaturePadHandle, SignaturePadProps };

/** Gives the canvas a dot for each of the screen's. That empties it, so the strokes are drawn again. */
function fit(canvas: HTMLCanvasElement, pad: Pad): void {
  const density = Math.max(window.devicePixelRatio, 1);
  canvas.width = canvas.offsetWidth * density;
  canvas.height = canvas.offsetHeight * density;
  // Setting the width has reset the context's scale, so this one does not add up; the pad goes on
  // counting in CSS pixels.
  canvas.getContext('2d')?.scale(density, density);
  pad.redraw();
}

export function SignaturePad({ ref, onSignature, label }: SignaturePadProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const pad = useRef<Pad>(undefined);

  useEffect(() => {
    const element = canvas.current;
    if (!element) return;
    const created = new Pad(element);
    pad.current = created;
    const observer = new ResizeObserver(() => fit(element, created));
    // Observing reports the size once at the start, which does the first fit.
    observer.observe(element);
    return () => {
      observer.disconnect();
      created.off();
    };
  }, []);

  useImperativeHandle(ref, () => ({
    clear: () => pad.current?.clear(),
    read() {
      if (pad.current && !pad.current.isEmpty()) onSignature(pad.current.toDataURL('image/png'));
    },
  }));

  return (
    <View style={styles.ground}>
      <canvas ref={canvas} role="img" aria-label={label} style={canvasStyle} />
    </View>
  );
}

/**
 * Placed absolutely, the canvas takes its size from the ground, so the dots that `fit` sets cannot
 * stretch it.
 */
const canvasStyle = { position: 'absolute', width: '100%', height: '100%', cursor: 'crosshair' } as const;
const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: '#ffffff' } });
