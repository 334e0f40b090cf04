/*
 * Renders a `TextLink` in its `viewMore` variant and picks the title from `type`. It does not know
 * whether the text is expanded: the parent tracks that and passes `LESS` to offer collapsing.
 */
import { useTranslation } from '@/foundation/util/translator';
import { TextLink } from '../TextLink/TextLink';

/**
 * `MORE` is 0 and therefore falsy, so compare with the member instead of testing `type` for truth.
 */
export enum ViewMoreType {
  MORE,
  LESS,
}

type Props = { type?: ViewMoreType; onPress?: () => void; isTextUnderlined?: boolean };

/** The link that expands long text, or collapses it again. */
export function MViewMore({ type = ViewMoreType.MORE, onPress, isTextUnderlined = true }: Props) {
  const { t } = useTranslation();
  return (
    <TextLink
      variant="viewMore"
      title={t(type === ViewMoreType.MORE ? 'groupActivityDetailsPage:viewMore' : 'groupActivityDetailsPage:viewLess')}
      underline={isTextUnderlined ? 'line' : undefined}
      hint={t('accessibility:seeMoreHint')}
      onPress={onPress}
      testID="view more"
    />
  );
}
