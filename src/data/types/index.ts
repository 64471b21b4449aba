export * from './account';
export * from './ads';
export * from './content';
export * from './finance';
export * from './listing';
export * from './meta';
export * from './parts';
export * from './profiles';
