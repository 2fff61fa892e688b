import { strings } from '#/core/texts/strings';
import { ServiceMap } from '#/platform/ServiceMap';
import { DrawnMap, markerSize, type MapViewProps } from './DrawnMap';
import { zoomLevel } from './mapPoint';

/** The surroundings of a place, with a marker on it. */
export function MapView(properties: MapViewProps) {
  if (!ServiceMap) return <DrawnMap {...properties} />;
  return <ServiceMap {...properties} zoom={zoomLevel} marker={markerSize} accessibilityLabel={strings.map} />;
}
