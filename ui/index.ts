/** The kit's entry: the one place from which screens take the shared components by name. */
export { BorderButton } from './buttons/BorderButton';
export { BUTTON_COLOR, FButton } from './buttons/FButton';
export { FilledButton } from './buttons/FilledButton';
export { NoFeedBackTextButton } from './buttons/NoFeedBackTextButton';
export { BackgroundButton, ButtonText } from './buttons/plainButtons';
export { Input, type InputHandle } from './inputs/Input';
export { InputText } from './inputs/InputText';
export { AlertText, FilledInputSection, UnderlinedView, UnderLinedInputSection } from './inputs/sections';
export { TextInputWithButton } from './inputs/TextInputWithButton';
export { CompleteModal } from './modals/CompleteModal';
export { InformativeModal } from './modals/InformativeModal';
export { onPhoneNumClick } from './phoneCall';
export { BoldCardText } from './text/BoldCardText';
export { HighlightWord } from './text/HighlightWord';
