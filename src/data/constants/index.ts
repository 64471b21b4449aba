export * from './analytics';
export * from './ids';
export * from './lists';
export * from './pictures';
export * from './settings';
export * from './sizes';
export * from './theme';
