export * from './CommonStyle';
