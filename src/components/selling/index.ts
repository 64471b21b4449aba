export * from './CarStatusModal';
export * from './CarStatusOptions';
