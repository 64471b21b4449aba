export * from './AppButton';
export * from './IconButton';
export * from './ScrollToTopButton';
