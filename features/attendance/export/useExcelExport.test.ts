/*
 * Runs the export from the form to the mail with the server call, the download and the mail
 * program mocked. The clock and the workplace's time zone are fixed, so that the period and the
 * file name can be compared exactly. A helper drives the hook as a user would, and the later tests
 * vary how the download or the mail turns out.
 */
import { act } from '@testing-library/react-native';
import { CommonData } from '#/core/commonData';
import { strings } from '#/core/texts/strings';
import { downloadFile, DownloadRefused } from '#/platform/download';
import { composeMail } from '#/platform/mailComposer';
import { alerts, renderSceneHook } from '#/testing/scene';
import { exportDownload } from './exportClient';
import { useExcelExport } from './useExcelExport';

jest.mock('./exportClient');
jest.mock('#/platform/mailComposer');
// The real module is spread in so that DownloadRefused stays the class that fetchReport tests with
// instanceof; downloadFile alone is replaced.
jest.mock('#/platform/download', () => ({ ...jest.requireActual('#/platform/download'), downloadFile: jest.fn() }));

beforeEach(() => {
  // Ten in the evening of 31 March in New York is 02:00 on 1 April in UTC, so a date taken from
  // UTC would show up as a wrong file name.
  jest.useFakeTimers({ now: Date.parse('2025-03-31T22:00-04:00') });
  jest.spyOn(CommonData.getInstance(), 'getTimezone').mockReturnValue('America/New_York');
  jest.mocked(exportDownload).mockResolvedValue({ download_url: 'https://files.example/1' } as never);
  jest.mocked(downloadFile).mockImplementation(async ({ name }) => `/files/${name}`);
  // After the reset the mock returns undefined, which mailReport does not take for
  // 'not_available'.
  jest.mocked(composeMail).mockReset();
});
afterEach(() => jest.useRealTimers());

async function exportLastMonth() {
  const form = await renderSceneHook(() => useExcelExport('commute'));
  await act(async () => form.current.choosePreset(30));
  await act(async () => form.current.exportFile());
}

// Thirty days before 31 March is 1 March, still at -05:00, while the end lies at -04:00.
// Subtracting fixed days of 24 hours would miss that shift.
test('the days and the name of the file are those of the workplace, over a clock change', async () => {
  await exportLastMonth();
  expect(jest.mocked(exportDownload).mock.lastCall?.[0]).toMatchObject({
    start_time: Date.parse('2025-03-01T00:00-05:00'),
    end_time: Date.parse('2025-04-01T00:00-04:00') - 1,
  });
  expect(jest.mocked(composeMail).mock.lastCall?.[0].attachments).toEqual([
    { uri: 'file:///files/KELVO_REPORT_2025-03-31.xlsx', fileName: 'KELVO_REPORT_2025-03-31.xlsx' },
  ]);
});

// fetchReport throws both reasons on, so neither reaches the mail, but it tells the user of a
// refusal alone.
test.each([
  ['refused', new DownloadRefused(404), [strings.downloadFailed]],
  ['broken off', new Error('The download broke off'), []],
])('a download that is %s is not mailed', async (_name, reason, told) => {
  jest.mocked(downloadFile).mockRejectedValue(reason);
  await exportLastMonth();
  expect(alerts.told()).toEqual(told);
  expect(composeMail).not.toHaveBeenCalled();
});

test('a phone without a mail program says so', async () => {
  jest.mocked(composeMail).mockResolvedValue('not_available');
  await exportLastMonth();
  expect(alerts.told()).toEqual([strings.emailNotAvailable]);
});
