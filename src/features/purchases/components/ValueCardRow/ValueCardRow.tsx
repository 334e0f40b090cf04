/*
 * Draws one value card as a row of image, texts and button, with an optional message strip below.
 * The row holds no state: the title, balance, expiry date and message come in as finished values,
 * and the caller passes the button as `children`. The button therefore keeps its own press
 * handling, and this component only gives it a place and a minimum width.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yGroup } from '@/ui-kit/util/a11y';
import { getResponsiveSize } from '@/ui-kit/util/getResponsiveSize';

/** The message below a value card after the member has tried to apply or remove the card. */
export type ValueCardMessage = { type: 'success' | 'error'; text: string };

export type ValueCardRowProps = {
  title: string;
  /**
   * Already formatted. An empty string also removes the label, because the line is built with
   * `balance && ...`; otherwise the label would stand there with nothing after the dash.
   */
  balance: string;
  /** The expiry date. If it is undefined, the whole line is hidden. If it is empty, the line has no date. */
  validUntil?: string;
  image?: ImageAsset | null;
  /**
   * The strip is rendered only while this is set, so a row without a message takes no extra
   * height.
   */
  message?: ValueCardMessage;
};

/** A row with an existing value card and its balance. `children` is the button at the end of the row. */
export function ValueCardRow({
  title,
  balance,
  validUntil,
  image,
  message,
  children,
}: ValueCardRowProps & { children: ReactNode }) {
  const { t } = useTranslation();
  const { accent, gray } = useThemeColors();
  const styles = useStyles();
  // Without a message this falls through to the error color, which has no effect because the color
  // is used only inside the message strip. The strip uses it twice: in full for the text and at
  // 0.2 opacity for the background.
  const messageColor = message?.type === 'success' ? accent[200] : accent[300];
  return (
    <View style={styles.card}>
      <View {...a11yGroup({ label: title })} style={styles.row} testID="value card item">
        <MImage
          imageAsset={image}
          imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER}
          imageHeight={80}
          imageWidth={getResponsiveSize(40, 80, 80)}
        />
        <View style={styles.texts}>
          <MText
            type="secondaryBaseBold"
            color={gray[100]}
            numberOfLines={1}
            testID={t('accessibility:cardTitle')}
            title={title}
          />
          <MText
            type="secondarySmRegular"
            color={gray[100]}
            numberOfLines={2}
            testID={t('accessibility:valueCardBalance')}
            title={balance && `${t('subscription:balance')} - ${balance}`}
          />
          {validUntil !== undefined && (
            <MText
              type={getResponsiveSize('secondary3XsRegular', 'secondary2XsRegular', 'secondary2XsRegular')}
              color={gray[100]}
              numberOfLines={1}
              style={styles.validity}
              testID={t('accessibility:valueCardBalance')}
              title={`${t('profilePage:validUntilLetterCase')} ${validUntil}`}
            />
          )}
        </View>
        <View style={styles.button}>{children}</View>
      </View>
      {message && (
        <View
          accessibilityLiveRegion="polite"
          style={[styles.message, { backgroundColor: setOpacity(messageColor, 0.2) }]}
        >
          <MText type="secondarySmRegular" color={messageColor} title={message.text} />
        </View>
      )}
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the colored message strip to the rounded corners of the card. `flex:
 * 1` on `texts` takes the width that the image and the button leave, which keeps the button at the
 * end of the row and makes long titles end within their line limit.
 */
const useStyles = makeStyles((colors) => ({
  card: { backgroundColor: colors.black[500], borderRadius: 8, overflow: 'hidden' },
  row: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 2 },
  validity: { opacity: 0.5 },
  button: { marginRight: 12, minWidth: 80 },
  message: { paddingHorizontal: 12, paddingVertical: 6 },
}));
