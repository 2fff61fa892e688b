/*
 * Drives the code screen through its text field and checks what reaches the mocked verification
 * calls and the mocked close of the scene. The tests share those mocks and a fake clock, both set
 * up anew before each test. Typing goes through one helper that plays the events in the order of a
 * phone: focus, digits, blur.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { verificationCode, verifyCode } from '#/api/clients/verification';
import { OwnSceneContext, sceneOnTop } from '#/core/ownScene';
import { strings } from '#/core/texts/strings';
import { reportFault } from '#/platform/faults';
import { CertificationPopUpScreen } from './CertificationPopUpScreen';

// The factory replaces the whole module, so it has to repeat verificationKind, which the screen
// compares with sendType. Both calls succeed unless a test says otherwise.
jest.mock('#/api/clients/verification', () => ({
  verificationKind: { phone: 1, email: 2 },
  verificationCode: jest.fn(async () => ({})),
  verifyCode: jest.fn(async () => ({})),
}));

jest.mock('#/platform/faults');

const close = jest.fn();
const codeSent = { phone: '821012345678', country: 'KR' };

/**
 * The properties are spread last, so a test can override the defaults, such as sendType 2 for
 * e-mail.
 */
function show(properties: { sendType?: number; app_type?: number } = {}) {
  render(
    <OwnSceneContext value={{ ...sceneOnTop, close }}>
      <CertificationPopUpScreen sendType={1} app_type={2} bodyParmasForRetry={codeSent} {...properties} />
    </OwnSceneContext>,
  );
}

/** The keyboard closes as soon as the last digit is in, and takes what was typed with it. */
async function type(digits: string) {
  const field = screen.getByLabelText(strings.inputCertificationCode);
  // The field ignores digits while it has no focus, so this event has to come before the change.
  fireEvent(field, 'focus');
  // The async act also lets the promise of the check settle, so callers can look at its outcome
  // right after the helper returns.
  await act(async () => {
    fireEvent.changeText(field, digits);
    fireEvent(field, 'blur');
  });
  expect(field.props.value).toBe('');
}

/**
 * The fake clock moves Date.now() together with the interval, and the countdown needs both: the
 * interval only triggers a new reading of the date.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the implementations from the factory, so both calls still
  // resolve.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the field stays where it is when it gets the focus: a phone puts a moved view in anew, without it', () => {
  show();
  const field = screen.getByLabelText(strings.inputCertificationCode);
  function places() {
    const styles = [];
    // Collects the flattened style of each ancestor up to the root. A wrapper that is added,
    // dropped or restyled on focus makes the two lists differ.
    for (let view = field.parent; view; view = view.parent) styles.push(StyleSheet.flatten(view.props.style));
    return styles;
  }
  const before = places();
  fireEvent(field, 'focus');
  expect(places()).toEqual(before);
});

test('sends the code although the keyboard clears it, and hands back which address was verified', async () => {
  show();
  await type('0427');
  // For type 1 only the phone is taken from the request; the country stays out.
  expect(verifyCode).toHaveBeenCalledWith({ phone: '821012345678', type: 1, code: '0427', app_type: 2 });
  expect(close).toHaveBeenCalledWith({ verificatiedType: 1 });
});

test('a wrong code is said and another can be sent, which the next four digits then answer', async () => {
  // A plain string stands for a refusal by the server. A TypeError, as in the next test, counts as
  // a programming error and shows no warning.
  jest.mocked(verifyCode).mockRejectedValueOnce('wrong');
  show({ sendType: 2 });
  await type('1111');
  expect(close).not.toHaveBeenCalled();
  screen.getByText(strings.wrongCodeText);
  await act(async () => fireEvent.press(screen.getByText(strings.resendVerficationCode)));
  expect(verificationCode).toHaveBeenCalledWith(codeSent);
  await type('2222');
  expect(close).toHaveBeenCalledWith({ verificatiedType: 2 });
});

test('a fault of the app is not taken for a wrong code', async () => {
  jest.mocked(verifyCode).mockRejectedValueOnce(new TypeError('fault'));
  show();
  await type('1111');
  expect(screen.queryByText(strings.wrongCodeText)).toBeNull();
  expect(reportFault).toHaveBeenCalledTimes(1);
});

test('counts two minutes, takes no code after them, and starts again with a new one', async () => {
  show();
  // The seconds are steps, not totals. The text shows 121 minus the elapsed seconds: 120 after 1,
  // 60 after 61, 59 after 62 and 1 after 120. At 121 the limit of 120 is passed and the time is
  // over.
  for (const [seconds, text] of [
    [1, '2 min 0 seconds'],
    [60, '1 min 0 seconds'],
    [1, '59 seconds'],
    [58, '1 seconds'],
    [1, strings.timeExpired],
  ] as const) {
    await pass(seconds);
    screen.getByText(text);
  }
  await type('0427');
  expect(verifyCode).not.toHaveBeenCalled();
  await act(async () => fireEvent.press(screen.getByText(strings.resendVerficationCode)));
  // A restart leaves the text blank until the first tick, so one second has to pass before the
  // full time shows.
  await pass(1);
  screen.getByText('2 min 0 seconds');
  await type('0427');
  expect(verifyCode).toHaveBeenCalledTimes(1);
});
