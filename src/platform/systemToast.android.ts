/*
 * Shows a text as a brief toast drawn by Android itself.
 */
import { ToastAndroid } from 'react-native';

export const systemToast = (text: string) => ToastAndroid.show(text, ToastAndroid.SHORT);
