/*
 * Draws the app's children at the bottom and stacks above them the popups and loading texts that
 * components hand up through two registries. An entry put into a registry changes the state held
 * here, which draws the root again. Whatever lies under another layer or a dimming wheel picker is
 * marked as covered.
 */
import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingContext, LoadingVeil, type LoadingText } from '#/ui/loading/LoadingOverlay';
import { DrawnToast } from '#/ui/toast/DrawnToast';
import { isDimmedByPicker, subscribeToPicker } from '#/ui/wheelPicker/WheelPicker';
import { WheelPickerHost } from '#/ui/wheelPicker/WheelPickerHost';
import { CoverableView } from './CoverableView';
import { LayersContext } from './Layer';
import { useRegistry } from './registry';
import { IsInLayerContext } from './useTypedText';

/** Mounted once around the app: above it come its popups, the wheel picker, the loading veil, and toasts above all. */
export function AppLayers({ children }: { children: ReactNode }) {
  const [layers, layerRegistry] = useRegistry<ReactNode>();
  // Several loadings may be entered at once, yet one veil is drawn: it takes the props of the
  // latest entry with a `textContent`, or none if no entry has one.
  const [loading, loadingRegistry] = useRegistry<LoadingText>();
  const isDimmed = useSyncExternalStore(subscribeToPicker, isDimmedByPicker);
  // A Map keeps the place of a known id, so a popup that is put again stays at its height. Of
  // three, the first two are covered and the third is not, unless the picker dims.
  const layerEntries = [...layers];
  return (
    <LayersContext value={layerRegistry}>
      <LoadingContext value={loadingRegistry}>
        <View style={styles.fill}>
          <CoverableView isCovered={isDimmed || layers.size > 0} style={styles.fill}>
            {children}
          </CoverableView>
          {layerEntries.map(([id, layer], index) => (
            <CoverableView
              key={id}
              isCovered={isDimmed || index < layerEntries.length - 1}
              style={StyleSheet.absoluteFill}
            >
              <IsInLayerContext value>{layer}</IsInLayerContext>
            </CoverableView>
          ))}
          <WheelPickerHost />
          {loading.size > 0 && <LoadingVeil {...[...loading.values()].findLast((text) => text.textContent)} />}
          <DrawnToast />
        </View>
      </LoadingContext>
    </LayersContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
