import { Dimensions } from 'react-native';
import { getScreenSize } from '@/platform/screenSize';

/** What is measured by these keeps its size when the screen turns or the window changes. */
export const screenAtStart = getScreenSize();
export const windowAtStart = Dimensions.get('window');

export const getScreenWidth = () => getScreenSize().width;
export const getScreenHeight = () => getScreenSize().height;

export const enableScrollView = (contentHeight: number) => contentHeight > getScreenHeight();
