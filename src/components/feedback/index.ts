export * from './Toast';
export * from './ToastHost';
