/** Plain key-value storage of the device: nothing secret belongs here. */
export { default as storage } from '@react-native-async-storage/async-storage';
