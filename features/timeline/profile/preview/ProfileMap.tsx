/*
 * Draws a map of fixed height at the given point; a press opens the big map at the point MapView
 * hands over, renamed to lat and lng.
 */
import { StyleSheet } from 'react-native';
import { openScene } from '#/core/scenes';
import type { MapPoint } from '#/ui/map/mapPoint';
import { MapView } from '#/ui/map/MapView';

const openBigMap = ({ latitude, longitude }: MapPoint) => openScene('bigMap', { lat: latitude, lng: longitude });

export function ProfileMap({ point }: { point: MapPoint }) {
  return <MapView {...point} onPress={openBigMap} style={styles.map} />;
}

const styles = StyleSheet.create({ map: { height: 167 } });
