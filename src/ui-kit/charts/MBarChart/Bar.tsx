import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Shade } from '@/ui-kit/pictures/Gradient/Gradient';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, a11yInaccessibleWithChildren } from '@/ui-kit/util/a11y';
import { useFadeAnimation } from '@/ui-kit/util/useFadeAnimation';
import { getVisitsText } from './getVisitsText';

type Props = {
  label: string;
  count: number;
  width: number;
  height: number;
  centre: number;
  growMs: number;
  isPressed: boolean;
  onPress: () => void;
};

const FOOT_COLOR = '#656778';
const LABEL_WIDTH = 76;
const EASY_TO_HIT = 44;

export function Bar({ label, count, width, height, centre, growMs, isPressed, onPress }: Props) {
  const { t } = useTranslation();
  const { gray, primary } = useThemeColors();
  const styles = useStyles();
  const scaleY = useFadeAnimation(growMs, 0, 1);
  const name = t(`profilePage:${label}`, label);
  const columnWidth = Math.max(width, EASY_TO_HIT);
  return (
    <>
      <TouchableOpacity
        {...a11yButton({ label: `${name}: ${getVisitsText(t, count)}` })}
        onPress={onPress}
        style={[styles.column, { left: centre - columnWidth / 2, width: columnWidth }]}
      >
        <Animated.View style={[styles.bar, { height, width, transform: [{ scaleY }] }]}>
          <Shade
            colors={isPressed ? [primary[200], primary[200]] : [gray[400], FOOT_COLOR]}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </TouchableOpacity>
      <View {...a11yInaccessibleWithChildren()} style={[styles.label, { left: centre - LABEL_WIDTH / 2 }]}>
        <MText accessible={false} color={gray[400]} numberOfLines={1} style={styles.labelText} title={name} />
      </View>
    </>
  );
}

const useStyles = makeStyles((_, fonts) => ({
  column: { alignItems: 'center', bottom: 0, justifyContent: 'flex-end', position: 'absolute', top: 0 },
  bar: { transformOrigin: 'bottom' },
  label: { alignItems: 'center', bottom: -32, position: 'absolute', width: LABEL_WIDTH },
  labelText: { fontFamily: fonts.secondaryRegular, fontSize: 15, lineHeight: 22 },
}));
