/** The map service's own map. */
import { NaverMapMarkerOverlay, NaverMapView } from '@mj-studio/react-native-naver-map';
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { buildEntry } from './buildConfiguration';

interface ServiceMapProps {
  latitude: number;
  longitude: number;
  zoom: number;
  marker: { width: number; height: number };
  accessibilityLabel: string;
  onPress?: (point: { latitude: number; longitude: number }) => void;
  style?: StyleProp<ViewStyle>;
}

function MarkedMap({ latitude, longitude, zoom, marker, onPress, ...view }: ServiceMapProps) {
  return (
    <NaverMapView
      {...view}
      camera={{ latitude, longitude, zoom }}
      isShowLocationButton={false}
      // Android's usual surface neither slides with its scene nor hides with it.
      isUseTextureViewAndroid
      onTapMap={(tap) => onPress?.({ latitude: tap.latitude, longitude: tap.longitude })}
    >
      <NaverMapMarkerOverlay latitude={latitude} longitude={longitude} {...marker} isHideCollidedSymbols />
    </NaverMapView>
  );
}

/** Nothing in a build without a key, where the service would show only its refusal. */
export const ServiceMap: ComponentType<ServiceMapProps> | undefined = buildEntry('MAP_VIEW_CLIENT_ID')
  ? MarkedMap
  : undefined;
