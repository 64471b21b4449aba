/*
 * Starts the app: background push and the start steps are set going before the root component is
 * registered.
 */
import { registerRootComponent } from 'expo';

import { AppRoot } from '@/app/AppRoot';
import { prepareStart } from '@/app/splash/startSteps';
import { keepMessage } from '@/app/start/messages';
import { startBackgroundPush } from '@/platform/push';

startBackgroundPush(keepMessage);
prepareStart();
registerRootComponent(AppRoot);
