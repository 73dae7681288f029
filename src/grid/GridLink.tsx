/*
 * Draws a single link under the cell's title. checkLink either yields the link or a problem, which
 * is shown instead. The text is chosen for the current issue and then filled in from it.
 */
import { useAppSelector } from '@/store/hooks';
import { GridError } from './components/GridError';
import { TitledCell } from './components/TitledCell';
import type { GridCellProps } from './gridParts';
import { checkLink } from './links/checkLinks';
import { fillIssueText } from './links/fillIssueText';
import { LinkView } from './links/LinkView';
import { chooseText, useIssue } from './links/useIssue';

/** One link. */
export function GridLink({ config, params }: GridCellProps) {
  const issue = useIssue();
  // Exactly one edition counts. While the list is missing this is false and the link stays.
  const hasOneEdition = useAppSelector((state) => state.paperConfig.editions?.length === 1);
  const checked = checkLink(config, 'link');
  if ('problem' in checked) return <GridError message={checked.problem} />;
  // Leaving the link out is the publisher's wish and not an error, so the title goes with it and
  // no notice appears.
  if (checked.link.dontShowInSingleEditionApp && hasOneEdition) return null;
  return (
    <TitledCell title={config.containerTitle}>
      <LinkView
        checked={checked}
        params={params}
        write={(link) => fillIssueText(chooseText(link, issue), issue, link.format)}
      />
    </TitledCell>
  );
}
