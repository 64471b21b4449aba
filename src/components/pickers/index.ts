export { PickerModal, type PickerModalProps } from './PickerModal';
