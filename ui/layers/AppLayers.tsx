import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingContext, LoadingVeil } from '#/ui/loading/LoadingOverlay';
import { DrawnToast } from '#/ui/toast/DrawnToast';
import { WheelPickerHost } from '#/ui/wheelPicker/WheelPickerHost';
import { CoverableView } from './CoverableView';
import { LayersContext } from './Layer';
import { useRegistry } from './registry';

/** Mounted once around the app: above it come its popups, the wheel picker, the loading veil, and toasts above all. */
export function AppLayers({ children }: { children: ReactNode }) {
  const [layers, layerRegistry] = useRegistry<ReactNode>();
  const [loadingTexts, loadingRegistry] = useRegistry<string>();
  const layerEntries = [...layers];
  return (
    <LayersContext value={layerRegistry}>
      <LoadingContext value={loadingRegistry}>
        <View style={styles.fill}>
          <CoverableView isCovered={layers.size > 0} style={styles.fill}>
            {children}
          </CoverableView>
          {layerEntries.map(([id, layer], index) => (
            <CoverableView key={id} isCovered={index < layerEntries.length - 1} style={StyleSheet.absoluteFill}>
              {layer}
            </CoverableView>
          ))}
          <WheelPickerHost />
          {loadingTexts.size > 0 && <LoadingVeil text={[...loadingTexts.values()].findLast(Boolean) ?? ''} />}
          <DrawnToast />
        </View>
      </LoadingContext>
    </LayersContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
