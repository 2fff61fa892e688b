import { useEffect, useRef, useState, type ComponentType, type ReactElement } from 'react';
import {
  Image,
  Keyboard,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type TouchableHighlightProps,
  type ViewStyle,
} from 'react-native';
import { TouchableHighlight } from '#/ui/buttons/TouchableHighlight';
import { ImageAssets } from '#/ui/images';
import { fontFamily, Palette } from '#/ui/theme';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { deviceClock, instantOf, getDate, type DateFactory, type DateValue } from './dateReading';
import { PickerPanel, toolbarHeight, type PanelStyles } from './PickerPanel';
import { askInDialog, DateWheel, hasDialogs, type PickerMode } from './systemPicker';

export interface DatePickerStyles extends PanelStyles {
  dateTouchBody?: StyleProp<ViewStyle>;
  dateInput?: StyleProp<ViewStyle>;
  disabled?: StyleProp<ViewStyle>;
  placeholderText?: StyleProp<TextStyle>;
  dateText?: StyleProp<TextStyle>;
  dateIcon?: StyleProp<ImageStyle>;
  datePicker?: StyleProp<ViewStyle>;
}

export interface DatePickerProps {
  mode?: PickerMode;
  /** The value shown, as an instant or as a text in `format`; the owner changes it in `onDateChange`. */
  date?: DateValue;
  /** Where the picker starts when `date` is empty; now when it is empty too. */
  defaultDate?: DateValue;
  /** How the value is shown, reported, and read when it is a text. */
  format?: string;
  /** Shows and reports a value in place of `format`. */
  getDateStr?: (date: Date) => string;
  /** On Android a time is not bounded. */
  minDate?: DateValue;
  maxDate?: DateValue;
  /** The clock whose time is shown and picked, such as `storeTime`; the device's when there is none. */
  dateFactory?: DateFactory;
  onDateChange?: (text: string, date: Date) => void;
  onOpenModal?: () => void;
  /** Not called on Android, where the system's dialogs open. */
  onCloseModal?: () => void;
  onPressMask?: () => void;
  placeholder?: string;
  disabled?: boolean;
  hideText?: boolean;
  showIcon?: boolean;
  iconSource?: ImageSourcePropType;
  iconComponent?: ReactElement;
  /** What screen readers call the field; by default they read its text. */
  accessibilityLabel?: string;
  height?: number;
  duration?: number;
  confirmBtnText?: string;
  cancelBtnText?: string;
  minuteInterval?: number;
  locale?: string;
  timeZoneOffsetInMinutes?: number;
  style?: StyleProp<ViewStyle>;
  customStyles?: DatePickerStyles;
  allowFontScaling?: boolean;
  TouchableComponent?: ComponentType<TouchableHighlightProps>;
  testID?: string;
  confirmBtnTestID?: string;
  cancelBtnTestID?: string;
  /** These three change nothing: the phone's own settings decide. */
  androidMode?: string;
  is24Hour?: boolean;
  modalOnResponderTerminationRequest?: () => boolean;
}

const formats: Record<PickerMode, string> = { date: 'YYYY-MM-DD', datetime: 'YYYY-MM-DD HH:mm', time: 'HH:mm' };

/** A field for a date, a time or both. It reports what the user confirms, and goes on showing `date`. */
export function DatePicker({
  mode = 'date',
  date,
  defaultDate,
  format = formats[mode],
  getDateStr,
  minDate,
  maxDate,
  dateFactory: clock = deviceClock,
  onDateChange,
  onOpenModal,
  onCloseModal,
  onPressMask,
  placeholder = '',
  disabled = false,
  hideText = false,
  showIcon = true,
  iconSource = ImageAssets.btn_calendar,
  iconComponent,
  accessibilityLabel,
  height = 259,
  duration = 300,
  confirmBtnText = 'Confirm',
  cancelBtnText = 'Cancel',
  minuteInterval,
  locale,
  timeZoneOffsetInMinutes,
  style,
  customStyles = {},
  allowFontScaling = true,
  TouchableComponent = TouchableHighlight,
  testID,
  confirmBtnTestID,
  cancelBtnTestID,
}: DatePickerProps) {
  const reading = { clock, format, defaultDate, minDate, maxDate };
  const [createdAt] = useState(() => new Date());
  const [shownDate, setShownDate] = useState(date);
  const [picked, setPicked] = useState(createdAt);
  const [modalVisible, setModalVisible] = useState(false);
  /** The dialog that is open on Android. */
  const androidPicker = useRef<'' | 'date' | 'time'>('');

  // An invalid date is NaN, which differs even from itself.
  if (!Object.is(date?.valueOf(), shownDate?.valueOf())) {
    setShownDate(date);
    setPicked(getDate(date, reading, createdAt));
  }

  const textOf = (value: Date) => getDateStr?.(value) ?? clock(value).format(format);
  const datePicked = (value: Date) => onDateChange?.(textOf(value), value);
  // A dialog answers long after the field was pressed, when the owner may have other handlers.
  const latestReport = useRef(datePicked);
  useEffect(() => {
    latestReport.current = datePicked;
  });

  const bounds = { minimumDate: instantOf(minDate, reading), maximumDate: instantOf(maxDate, reading) };

  const ask = (dialog: 'date' | 'time', value: Date) => {
    androidPicker.current = dialog;
    return askInDialog(dialog, { value, clock, ...(dialog === 'date' && bounds) });
  };
  const askInDialogs = async (start: Date) => {
    const day = mode === 'time' ? start : await ask('date', start);
    const answer = day && mode !== 'date' ? await ask('time', day) : day;
    androidPicker.current = '';
    if (answer) latestReport.current(answer);
  };

  const open = () => {
    if (disabled || androidPicker.current) return;
    Keyboard.dismiss();
    WheelPicker.hide();
    const start = getDate(date, reading);
    setPicked(start);
    if (hasDialogs) void askInDialogs(start);
    else setModalVisible(true);
    onOpenModal?.();
  };

  const isEmpty = !date && placeholder !== '';
  const text = isEmpty ? placeholder : textOf(getDate(date, reading, createdAt));
  return (
    <>
      <TouchableComponent
        style={[styles.touchArea, style]}
        underlayColor="transparent"
        disabled={disabled}
        accessibilityLabel={accessibilityLabel ?? (hideText ? text : undefined)}
        onPress={open}
        testID={testID}
      >
        <View style={[styles.body, customStyles.dateTouchBody]}>
          {!hideText && (
            <View style={[styles.box, customStyles.dateInput, disabled && [styles.disabled, customStyles.disabled]]}>
              <Text
                allowFontScaling={allowFontScaling}
                style={
                  isEmpty ? [styles.placeholder, customStyles.placeholderText] : [styles.text, customStyles.dateText]
                }
              >
                {text}
              </Text>
            </View>
          )}
          {showIcon && (iconComponent ?? <Image source={iconSource} style={[styles.icon, customStyles.dateIcon]} />)}
        </View>
      </TouchableComponent>
      {modalVisible && (
        <PickerPanel
          height={height}
          duration={duration}
          onLeave={onCloseModal}
          onClosed={(isConfirmed) => {
            setModalVisible(false);
            if (isConfirmed) datePicked(picked);
          }}
          onPressMask={onPressMask}
          confirmText={confirmBtnText}
          cancelText={cancelBtnText}
          confirmTestID={confirmBtnTestID}
          cancelTestID={cancelBtnTestID}
          allowFontScaling={allowFontScaling}
          customStyles={customStyles}
        >
          <DateWheel
            value={picked}
            onTurn={setPicked}
            mode={mode}
            clock={clock}
            {...bounds}
            minuteInterval={minuteInterval}
            locale={locale}
            timeZoneOffsetInMinutes={timeZoneOffsetInMinutes}
            style={[styles.wheel, customStyles.datePicker]}
          />
        </PickerPanel>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // As wide as its text needs, where the owner does not say.
  touchArea: { minWidth: 142, alignSelf: 'flex-start' },
  body: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 40 },
  box: {
    flexGrow: 1,
    flexShrink: 1,
    height: 40,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
  },
  disabled: { backgroundColor: Palette.veryLightPink },
  text: { fontFamily, fontSize: 14, color: Palette.dark },
  placeholder: { fontFamily, fontSize: 14, color: Palette.cloudyGrey2 },
  icon: { width: 24, height: 24, marginHorizontal: 6, resizeMode: 'contain' },
  wheel: { marginTop: toolbarHeight },
});
