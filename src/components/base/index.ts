export * from './AppText';
export * from './direction';
export * from './MarkedText';
export * from './Row';
export * from './useAnswerFirst';
export * from './useDeferredCode';
export * from './useHasTime';
export * from './useIsPainted';
