import { KeyboardAvoidingView, type ViewProps } from 'react-native';

/** Fills a dialog's window and keeps its content above the keyboard. */
export const KeyboardSpace = (props: ViewProps) => <KeyboardAvoidingView behavior="padding" {...props} />;
