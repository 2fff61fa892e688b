/** The system's sheet of choices. Only iOS has one: elsewhere the app draws it. */
import { ActionSheetIOS, Platform } from 'react-native';

/** Gives the position of the chosen entry, or nothing when the user cancels. */
type ShowActionSheet = (entries: string[], cancelText: string) => Promise<number | undefined>;

export const showActionSheet: ShowActionSheet | undefined =
  Platform.OS === 'ios'
    ? (entries, cancelText) =>
        new Promise((resolve) =>
          ActionSheetIOS.showActionSheetWithOptions(
            { options: [cancelText, ...entries], cancelButtonIndex: 0 },
            (index) => resolve(index === 0 ? undefined : index - 1),
          ),
        )
    : undefined;
