import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { getTestID } from '@/ui-kit/util/a11y';
import { TextLink } from '../TextLink/TextLink';

type Props = {
  title?: string;
  type?: MTextType;
  color?: string;
  underlined?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  accessibilityHint?: string;
};

/** A text link that stands on its own, for example in a page header. */
export function MLinkButton({ title = '', underlined, accessibilityHint, ...linkProps }: Props) {
  return (
    <TextLink
      {...linkProps}
      variant="alone"
      title={title}
      underline={underlined ? 'bar' : undefined}
      hint={accessibilityHint}
      testID={getTestID(title)}
    />
  );
}
