/*
 * Lays out a tick box, a title and a link in one row. The tick box and the link are separate touch
 * targets, and a press on the plain title does nothing. The parent owns the ticked state: the row
 * shows `checked` and reports the value that a press asks for.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { StandaloneTickBox } from '@/ui-kit/choices/TickBox/StandaloneTickBox';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = {
  title: string;
  /**
   * Undefined counts as not ticked, so the first press then passes true to `setChecked`.
   */
  checked?: boolean;
  /**
   * Gets the opposite of the current `checked`. If the parent doesn't store it, the box stays as
   * it was.
   */
  setChecked?: (isTicked: boolean) => void;
  onPressReadMore?: () => void;
  /** A link at the end of the title. It replaces the "read more" link. */
  touchableTitle?: string;
};

/** A checkbox for accepting terms, with a link to the full text: "read more" or, if it is given, `touchableTitle`. */
export function MTermsAndConditionsBar({ title, checked = false, setChecked, onPressReadMore, touchableTitle }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Used by both forms of the link. It drops the press event, so the parent's callback gets no
  // argument.
  const readMore = () => onPressReadMore?.();
  // Screen readers hear the box with the whole sentence as its label. Without `touchableTitle`,
  // `filter` removes the empty part, so the label has no trailing space.
  return (
    <View style={styles.bar}>
      <StandaloneTickBox
        isTicked={checked}
        onPress={() => setChecked?.(!checked)}
        accessibilityLabel={[title, touchableTitle].filter(Boolean).join(' ')}
        testID={getTestID('read_and_accept_terms_checkbox')}
      />
      {touchableTitle ? (
        <Text allowFontScaling={false} style={styles.paragraph}>
          {title}{' '}
          <Text allowFontScaling={false} accessibilityRole="link" style={styles.linkInTitle} onPress={readMore}>
            {touchableTitle}
          </Text>
        </Text>
      ) : (
        <>
          <LightText
            type="secondarySmRegular"
            style={styles.title}
            title={title}
            testID={getTestID('read_and_accept_terms')}
          />
          <TextLink
            variant="readMore"
            title={t('subscription:readMore')}
            hint={title}
            onPress={readMore}
            style={styles.link}
            testID={getTestID('read_more_link')}
          />
        </>
      )}
    </View>
  );
}

/**
 * The maximum widths of `title` and `link` add up to 105%, so `title` may shrink to leave room for
 * the link.
 */
const useStyles = makeStyles((colors, fonts) => ({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.black[500],
    flexDirection: 'row',
    paddingHorizontal: 23,
    paddingVertical: 13,
  },
  paragraph: {
    color: colors.gray[100],
    flex: 1,
    fontFamily: fonts.secondaryRegular,
    fontSize: 14,
    lineHeight: 21,
    marginLeft: 10,
  },
  linkInTitle: { color: colors.primary[200] },
  title: { flexShrink: 1, marginLeft: 8, maxWidth: '70%' },
  link: { marginLeft: 9, maxWidth: '35%' },
}));
