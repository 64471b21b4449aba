import { mainScreens } from './screens';
import { StackOf } from './stack';

export function MainStack() {
  return <StackOf screens={mainScreens} fixed={['BottomTabs']} />;
}
