/** The wheel picker at the bottom of the screen: opened, moved and hidden from code, drawn by `WheelPickerHost`. */
import { Keyboard } from 'react-native';
import { chosenTexts, moveWheels, turnWheel, wheelsOn, type WheelColumn, type WheelPosition } from './wheelPositions';

export interface Picked {
  texts: string[];
  indexes: number[];
}

export interface WheelPickerOptions {
  /** One to four wheels. One with a single entry, such as a question or ":", stands still. */
  columns: readonly WheelColumn[];
  /** The text each wheel starts on; its first entry where there is none such. */
  selected?: readonly string[];
  title?: string;
  /** Default: the texts `confirm` and `cancel`. */
  confirmText?: string;
  cancelText?: string;
  /** What a screen reader calls the wheels; default: the title. */
  labels?: readonly string[];
  /** Shares of the width, such as [3, 1, 1, 1]; default: equal ones. */
  widths?: readonly number[];
  rowHeight?: number;
  fontSize?: number;
  /** Longer entries are shown cut, and reported whole. */
  maxTextLength?: number;
  /** Darkens the screen behind the picker. */
  hasDimLayer?: boolean;
  /** A press on the dark layer; by default it hides the picker. */
  onPressDimLayer?: () => void;
  /** A wheel was turned to another entry. `WheelPicker.select` may move the wheels from here. */
  onChange?: (picked: Picked) => void;
  /** Runs when the picker is already hidden, so that another one can be opened from here; `onCancel` too. */
  onConfirm: (picked: Picked) => void;
  onCancel?: () => void;
  /** The picker is gone, whichever way; runs after `onConfirm` and `onCancel`. */
  onHide?: () => void;
}

export interface OpenPicker {
  /** Another one each time a picker is opened. */
  id: number;
  options: WheelPickerOptions;
  wheels: WheelPosition[];
}

let open: OpenPicker | undefined;
let openings = 0;
const listeners = new Set<() => void>();

function change(next: OpenPicker | undefined): void {
  open = next;
  listeners.forEach((listener) => listener());
}

function pickedOn(wheels: readonly WheelPosition[]): Picked {
  return { texts: chosenTexts(wheels), indexes: wheels.map(({ index }) => index) };
}

/** Hides the picker, then lets its owner answer. */
function close(answer?: (closed: OpenPicker) => void): void {
  if (!open) return;
  const closed = open;
  change(undefined);
  answer?.(closed);
  closed.options.onHide?.();
}

export const WheelPicker = {
  /** Opens the picker in place of an open one. Without entries to choose from nothing opens. */
  show(options: WheelPickerOptions): void {
    const wheels = wheelsOn(options.columns, options.selected);
    close();
    if (wheels.some(({ items }) => items.length === 0)) return;
    Keyboard.dismiss();
    change({ id: ++openings, options, wheels });
  },

  /** Does nothing when no picker is open. */
  hide: (): void => close(),

  /** Moves the wheels to these texts, without a report of a change. */
  select(texts: readonly string[]): void {
    if (open) change({ ...open, wheels: moveWheels(open.options.columns, open.wheels, texts) });
  },

  isShown: (): boolean => open !== undefined,
};

/** What the picker on the screen does with the user's touches. */
export const wheelPickerTouches = {
  turn(column: number, index: number): void {
    if (!open) return;
    const wheels = turnWheel(open.options.columns, open.wheels, column, index);
    change({ ...open, wheels });
    open.options.onChange?.(pickedOn(wheels));
  },
  confirm: () => close(({ options, wheels }) => options.onConfirm(pickedOn(wheels))),
  cancel: () => close(({ options }) => options.onCancel?.()),
  pressDimLayer: () => (open?.options.onPressDimLayer ?? WheelPicker.hide)(),
};

/** What the picker's place on the screen listens to. */
export const subscribeToPicker = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
export const openPicker = (): OpenPicker | undefined => open;
export const isDimmedByPicker = (): boolean => open?.options.hasDimLayer ?? false;
