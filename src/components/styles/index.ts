export * from './CommonStyle';
export * from './styleTable';
