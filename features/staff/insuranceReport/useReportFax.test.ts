import { act } from '@testing-library/react-native';
import { alerts, renderSceneHook } from '#/testing/scene';
import type { InsuranceReportProps } from './insuranceReport';
import { postQualification } from './reportService';
import { useReportFax } from './useReportFax';

jest.mock('./reportService');

const post = postQualification as jest.Mock;

test('a report whose answer was lost goes out again only if the user wants it', async () => {
  post.mockResolvedValue({ data: { status: 'SUCCESS' } });
  post.mockRejectedValueOnce('lost');
  const screen = await renderSceneHook(() => useReportFax({ acquireDate: '2026-12-01' } as InsuranceReportProps));
  for (const signature of ['data:image/png;base64,AA', 'data:image/png;base64,AB'])
    await act(async () => screen.current.fax(signature));
  expect(alerts.open()?.message).toContain('다시 전송하시겠습니까?');
  expect(post).toHaveBeenCalledTimes(1);
  await alerts.answer();
  expect(post).toHaveBeenCalledTimes(2);
  expect(alerts.open()?.message).toBe('펙스 전송 성공하였습니다.');
});
