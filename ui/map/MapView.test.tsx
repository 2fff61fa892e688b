/*
 * Renders the map view with a build entry in place, then reads the props that reach the service's
 * map: the camera it is given and the handler it calls on a tap.
 */
import { render, screen } from '@testing-library/react-native';
import { MapView } from './MapView';

jest.mock('#/platform/buildConfiguration', () => ({ buildEntry: () => 'key' }));

test("with a key the service's map stands on the place, and a tap gives its point", () => {
  const onPress = jest.fn();
  render(<MapView latitude={37.5} longitude={127} onPress={onPress} />);
  const { camera, onTapMap } = screen.getByLabelText('Map').props;
  expect(camera).toEqual({ latitude: 37.5, longitude: 127, zoom: 16 });
  // The tap also carries x and y. The expected object has neither, so the view must hand on just
  // the coordinates.
  onTapMap({ latitude: 37.6, longitude: 127.1, x: 10, y: 20 });
  expect(onPress).toHaveBeenCalledWith({ latitude: 37.6, longitude: 127.1 });
});
