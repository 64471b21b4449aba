import { Path } from 'react-native-svg';

export const ExcellentEnglish = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const ExcellentArabic = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const VeryGoodEnglish = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const VeryGoodArabic = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const AverageEnglish = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
export const AverageArabic = () => <Path d="M4 4h16v16H4z" fill="#E3F1F2" />;
