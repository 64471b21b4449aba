import { unavailable } from './unavailable';

export const TutorialStackNavigator = unavailable('WELCOME_BACK');
