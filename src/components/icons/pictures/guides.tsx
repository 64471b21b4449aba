import { Path } from 'react-native-svg';

export const Cross = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const BigArrow = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const Warranty = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const AiPackage = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const ReportPackage = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const ProPackage = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const NewCar = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const Dots = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const DotsFlipped = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const PlayMark = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
