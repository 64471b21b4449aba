export * from './DividerLine';
export * from './RecordNotFoundText';
export * from './SectionHeaderBar';
export * from './SideStrip';
export * from './useSafeArea';
export * from './RefreshButton';
export * from './OrDivider';
