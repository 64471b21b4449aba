import { Path, Rect } from 'react-native-svg';

export const Sign = () => <Rect width={64} height={64} rx={18} fill="#0B6E75" />;
export const Logo = () => <Rect width={64} height={64} rx={18} fill="#0B6E75" />;
export const Background = () => <Path d="M0 0h375v220H0z" fill="#E3F1F2" />;
export const Placeholder = () => <Path d="M0 0h320v200H0z" fill="#F3F5F7" />;
