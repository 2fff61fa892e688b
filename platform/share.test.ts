/*
 * Checks the phone variant of the share sheet: the library's answer decides the outcome on iOS,
 * while Android counts as shared once React Native's sheet resolves.
 */
import { Platform, Share } from 'react-native';
import ShareLibrary from 'react-native-share';
import { openShareSheet } from './share';

const invitation = { title: 'Join us', message: 'https://join.example/7' };
const share = () => openShareSheet(invitation, { copy: 'Copy', dismiss: 'Close' });

// Puts back the replaced platform and the spied sheet, so that the iOS cases don't leak into the
// Android one.
afterEach(() => jest.restoreAllMocks());

test.each([
  [true, 'shared'],
  [false, 'dismissed'],
])('on iOS the sheet answers also when the chosen app is left again (%s)', async (success, outcome) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.mocked(ShareLibrary.open).mockResolvedValueOnce({ success, message: 'com.apple.UIKit.activity.Mail' });
  expect(await share()).toBe(outcome);
  expect(ShareLibrary.open).toHaveBeenLastCalledWith(expect.objectContaining({ ...invitation, subject: 'Join us' }));
});

test("Android's own sheet gets title and message", async () => {
  // No platform is set here, so this relies on the restored one being Android.
  const sheet = jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.sharedAction });
  expect(await share()).toBe('shared');
  expect(sheet).toHaveBeenCalledWith(invitation, { dialogTitle: 'Join us' });
});
