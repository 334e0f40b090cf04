import { Dimensions } from 'react-native';
import { getScreenSize } from '@/platform/screenSize';

/** The sizes of the screen and the window when the app started. A layout based on them stays the same when the screen
 * is rotated or the window is resized. */
export const initialScreenSize = getScreenSize();
export const initialWindowSize = Dimensions.get('window');

export const getScreenWidth = () => getScreenSize().width;
export const getScreenHeight = () => getScreenSize().height;

/** Whether the content is taller than the screen, so that it needs to scroll. */
export const enableScrollView = (contentHeight: number) => contentHeight > getScreenHeight();
