/*
 * Decides how a checked link is drawn and which wording it gets, then hands over to TextLink or
 * ImageLink. useLink supplies the press and tells whether alternate texts apply; an onPress from
 * the caller takes the place of that press.
 */
import type { GridParams } from '../gridParts';
import type { CheckedLink } from './checkLinks';
import { ImageLink } from './ImageLink';
import { TextLink } from './TextLink';
import { useLink } from './useLink';

type Props = {
  checked: CheckedLink;
  params: GridParams;
  /** What a text link says, in place of its own texts. */
  write?: (link: CheckedLink['link']) => string;
  onPress?: () => void;
};

/** A link with text is written out, one without shows its picture. */
export function LinkView({ checked, params, write, onPress }: Props) {
  const { press, isAlternate } = useLink(checked, params);
  const { link } = checked;
  // An empty or missing alternate leaves the usual text standing.
  const of = (text: string | undefined, alternate: string | undefined) => (isAlternate && alternate) || text;
  if (link.text) {
    const shown = {
      ...link,
      text: of(link.text, link.alternateText),
      logoutText: of(link.logoutText, link.alternateLogoutText),
    };
    // The writer receives the link with its wording already chosen; an empty string from it is
    // kept.
    return <TextLink link={link} text={write?.(shown) ?? shown.text ?? ''} onPress={onPress ?? press} />;
  }
  const texts = {
    title: of(link.title, link.alternateTitle),
    description: of(link.description, link.alternateDescription),
    metadata: of(link.metadata, link.alternateMetadata),
  };
  return <ImageLink link={link} texts={texts} onPress={onPress ?? press} />;
}
