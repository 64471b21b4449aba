export * from './ConfirmationDialog';
export * from './ConfirmModal';
export * from './InfoModal';
export * from './Loading';
export * from './ModalFrame';
export * from './ModalLayer';
