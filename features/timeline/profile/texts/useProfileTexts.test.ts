/*
 * Runs the hook with a region list that first fails to load and then arrives, and checks that a
 * picked address is taken over in the second case alone.
 */
import { act } from '@testing-library/react-native';
import { loadingLocationService } from '#/api/clients/commute';
import type { SceneProps } from '#/core/scenes';
import { renderSceneHook } from '#/testing/scene';
import type { PostcodeSelection } from '#/ui/web/postcodePage';
import { useProfileTexts } from './useProfileTexts';

jest.mock('#/api/clients/commute');
// With the point lookup always answering, the outcome depends on the region list alone.
jest.mock('./geocoding', () => ({ locate: async () => undefined }));

const regions = jest.mocked(loadingLocationService);
const picked = { zonecode: '48058', address: '부산 수영구', sido: '부산', sigungu: '수영구' } as PostcodeSelection;

test('a new address waits for the list that gives its region a code', async () => {
  // Rejects both the load on opening and the reload that takeAddress tries.
  regions.mockRejectedValue('No network');
  const texts = await renderSceneHook(() =>
    useProfileTexts({ passAddress: '경기 성남시', passCityCode: 31 } as SceneProps['storeProfileSettingEdit']),
  );
  act(() => texts.current.setIsSearchShown(true));
  await act(async () => texts.current.takeAddress(picked));
  expect(texts.current).toMatchObject({ isSearchShown: true, form: { address: '경기 성남시', cityCode: 31 } });

  // The same pick now succeeds: '부산광역시' contains the short '부산', so the city code changes from 31
  // to 26 and the search closes.
  regions.mockResolvedValue({ locationList: [{ region_name: '부산광역시', city_code: 26, detail: [] }] } as never);
  await act(async () => texts.current.takeAddress(picked));
  expect(texts.current).toMatchObject({ isSearchShown: false, form: { address: '부산 수영구', cityCode: 26 } });
});
