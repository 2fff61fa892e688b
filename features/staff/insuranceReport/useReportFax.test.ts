/*
 * Checks that a fax with an unknown outcome is not repeated without a question. Each call of sign
 * renders the hook anew, while the record of the lost try lives outside it and so carries over to
 * the next pad.
 */
import { act } from '@testing-library/react-native';
import { alerts, renderSceneHook } from '#/testing/scene';
import type { InsuranceReportProps } from './insuranceReport';
import { postQualification } from './reportService';
import { useReportFax } from './useReportFax';

jest.mock('./reportService');

const post = postQualification as jest.Mock;

/** Opens the pad anew and signs. */
async function sign() {
  const report = { acquireDate: '2026-12-01', staffId: 7 } as unknown as InsuranceReportProps;
  const screen = await renderSceneHook(() => useReportFax(report));
  await act(async () => screen.current.fax('data:image/png;base64,AA'));
  return screen;
}

test('a report whose answer was lost goes out again only if the user wants it, also from another pad', async () => {
  post.mockResolvedValue({ data: { status: 'SUCCESS' } });
  // The one rejection is used up first; later posts get the success above.
  post.mockRejectedValueOnce('lost');
  await sign();
  const screen = await sign();
  expect(alerts.open()?.message).toContain('다시 전송하시겠습니까?');
  await alerts.answer('Cancel');
  // Another signature does not make it another report, since a report is recognised by its staff
  // member and kind.
  await act(async () => screen.current.fax('data:image/png;base64,AB'));
  expect(alerts.open()?.message).toContain('다시 전송하시겠습니까?');
  expect(post).toHaveBeenCalledTimes(1);
  await alerts.answer();
  expect(post).toHaveBeenCalledTimes(2);
  expect(alerts.open()?.message).toBe('펙스 전송 성공하였습니다.');
});
