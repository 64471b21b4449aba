export * from './ProfileHeader';
export * from './ProfileTabBar';
