import Feather from '@expo/vector-icons/Feather';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { useAppSelector } from '../store/hooks';
import { makeStyles, useThemeColors } from '../store/theme';
import { useTranslation } from '../util/translator';
import type { tabs } from './tabs';

type Props = Pick<(typeof tabs)[number], 'name' | 'icon' | 'label'> & { isFocused: boolean; size?: number };

const LOWERED_WITHOUT_INSET = 10;

export function TabItem({ name, icon, label, isFocused, size = 18 }: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const profileImage = useAppSelector(({ customer }) => customer.customerProfile?.profileImage);
  const picture = name === 'ProfileStack' && profileImage?.imageUrl;
  const colors = useThemeColors();
  const styles = useStyles();
  return (
    <View testID={name} style={[styles.cell, { width: width / 5, top: bottom ? 0 : LOWERED_WITHOUT_INSET }]}>
      <View style={[styles.circle, isFocused && styles.focused]}>
        {picture ? (
          <MImage source={picture} imageWidth={30} imageHeight={30} borderRadius={15} />
        ) : (
          <Feather name={icon} size={size} color={colors.gray[100]} />
        )}
      </View>
      <LightText type="secondary3XsBold" numberOfLines={1} title={t(label)} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  cell: { alignItems: 'center', justifyContent: 'center' },
  circle: {
    alignItems: 'center',
    backgroundColor: colors.black[500],
    borderRadius: 18,
    height: 36,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 36,
  },
  focused: { backgroundColor: colors.primary[200] },
}));
