/*
 * Shows a pressable text for seeing more or less of something. It keeps no state of its own: the
 * parent chooses the `type` and reacts to `onPress`.
 */
import { TouchableOpacity } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '../MText/MText';
import { a11yLinkButton } from '../util/a11y';

/**
 * The members are numbers and `MORE` is 0, so compare a value with a member instead of testing
 * whether it is truthy.
 */
export enum ViewMoreType {
  MORE,
  LESS,
}

type Props = { type?: ViewMoreType; onPress?: () => void; isTextUnderlined?: boolean };

export function MViewMore({ type = ViewMoreType.MORE, onPress, isTextUnderlined = true }: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  return (
    <TouchableOpacity
      {...a11yLinkButton({ label: t('accessibility:seeMoreLabel'), hint: t('accessibility:seeMoreHint') })}
      hitSlop={{ top: 5, bottom: 5, left: 10, right: 10 }}
      onPress={onPress}
      testID="view more"
    >
      <MText
        accessible={false}
        type="secondaryXsMedium"
        color={primary[200]}
        style={isTextUnderlined && { textDecorationLine: 'underline' }}
        title={t(
          type === ViewMoreType.MORE ? 'groupActivityDetailsPage:viewMore' : 'groupActivityDetailsPage:viewLess',
        )}
      />
    </TouchableOpacity>
  );
}
