import { registerRootComponent } from 'expo';

import { AppRoot } from '@/app/AppRoot';
import { keepMessage } from '@/app/start/messages';
import { startBackgroundPush } from '@/platform/push';

startBackgroundPush(keepMessage);
registerRootComponent(AppRoot);
