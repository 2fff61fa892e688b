/*
 * Plays the opener of the older home and checks what it loads, stores and shows. Opener holds the
 * properties and merges in what a scene refresh brings, so returnToScene can raise a trigger and
 * the home can take it back. The last test renders the showcase page by itself.
 */
import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { request } from '#/api/request';
import { CommonData } from '#/core/commonData';
import { useSceneRefresh } from '#/core/ownScene';
import type { RefreshProperties } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { alerts, renderScene, returnToScene } from '#/testing/scene';
import { ShowcaseTabPage } from '../showcase/ShowcaseTabPage';
import { LegacyDashboardScreen } from './LegacyDashboardScreen';

// The screens run with their real clients and hooks; only the request beneath them is replaced, so
// the tests can count calls by path.
jest.mock('#/api/request', () => ({ request: jest.fn() }));
jest.mock('#/api/outsideWeb', () => ({ fetchOutsideText: async () => '[]' }));
jest.mock('#/platform/WebView', () => ({ WebView: () => null }));

/**
 * The 1 is truthy but not true, which is what tells the older home's strict warning from the live
 * home's.
 */
const dashboardVO = { shipping: true, upperNotiVO: { is_device_duplicate: 1, abnormalRollsCount: 2 } };
const storage = AuthService.getInstance();
const loads = () => jest.mocked(request).mock.calls.filter(([path]) => path.endsWith('/dashBoard')).length;

/**
 * Properties from earlier refreshes stay until a later one overwrites them, as with a real opener.
 */
function Opener() {
  const [given, setGiven] = useState<RefreshProperties>({});
  useSceneRefresh((properties) => setGiven((before) => ({ ...before, ...properties })));
  return <LegacyDashboardScreen storeId="101" newDivision={2} title="한빛카페" {...given} />;
}

/**
 * Mounts the home and gives it its first change of properties. A path ending in failingPath
 * rejects with a plain string, which the alert then shows as it is.
 */
async function open(failingPath?: string) {
  jest.mocked(request).mockReset();
  jest.mocked(request).mockImplementation(async (path) => {
    if (failingPath && path.endsWith(failingPath)) throw '점검 중';
    return { return_code: 200, dashboardVO };
  });
  // The current workplace must match the storeId property, or orderOf does not answer with a
  // start.
  CommonData.getInstance().setStoreId(101);
  await renderScene(<Opener />);
  // Mounting alone loads nothing, since the home acts on changes; this one starts it and also asks
  // for the closing modal.
  await returnToScene({ walkThroughComplete: true });
}

test('the older home starts at its first update, reloads when told, and ends the set-up', async () => {
  await storage.setItem('is_drawer_open', '1');
  await open();
  await screen.findByText(strings.walkThroughCompleteModalTitle);
  expect(screen.getByText(strings.abnormalList, { includeHiddenElements: true })).toBeTruthy();
  expect(screen.queryByText(strings.needToConfirmed, { includeHiddenElements: true })).toBeNull();
  expect([await storage.getItem('newDivision'), await storage.getItem('is_drawer_open')]).toEqual(['2', '0']);
  expect(CommonData.getInstance().getIsShipping()).toBe(true);
  expect(loads()).toBe(1);
  // The workplace is the same, so this goes through the refresh and not through a new start: the
  // count goes from 1 to 2.
  await returnToScene({ update: true });
  await screen.findByText(strings.abnormalList, { includeHiddenElements: true });
  expect(loads()).toBe(2);
});

// The dashboard call itself succeeds here, yet its cards must not appear.
test('its own further call fails the whole load', async () => {
  await open('/walkthrough/status');
  expect(alerts.told()).toEqual(['점검 중']);
  await alerts.answer();
  expect(screen.queryByText(strings.abnormalList)).toBeNull();
});

test('the showcase stands in the payroll tab of the workplace', async () => {
  await storage.setStoreName('다온마트');
  await renderScene(<ShowcaseTabPage />);
  expect(screen.getByRole('header', { name: '다온마트' })).toBeTruthy();
  expect(screen.getByRole('tab', { name: '급여', selected: true })).toBeTruthy();
});
