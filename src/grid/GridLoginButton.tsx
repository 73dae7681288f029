/*
 * Draws one link that changes with the reader's state. Logged out, it is an ordinary link with its
 * own text. Logged in, it shows the logout text and a press dispatches doLogout.
 */
import { doLogout } from '@/account/doLogout';
import { useIsSubscriber } from '@/account/loggedIn';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { GridError } from './components/GridError';
import { TitledCell } from './components/TitledCell';
import type { GridCellProps } from './gridParts';
import { checkLink } from './links/checkLinks';
import { fillIssueText } from './links/fillIssueText';
import { LinkView } from './links/LinkView';
import { useIssue } from './links/useIssue';

/** A link to the login, by which readers who are logged in log out. */
export function GridLoginButton({ config, params }: GridCellProps) {
  const dispatch = useAppDispatch();
  const issue = useIssue();
  // Tells whether there is an edition at all, on which filling in the text depends.
  const hasEdition = useAppSelector((state) => state.settingsReducer.mainEdition !== undefined);
  const isLoggedIn = useIsSubscriber();
  const checked = checkLink(config, 'loginButton');
  if ('problem' in checked) return <GridError message={checked.problem} />;
  return (
    <TitledCell title={config.containerTitle}>
      <LinkView
        checked={checked}
        params={params}
        write={({ text = '', logoutText, format }) => {
          // Without a logout text the usual text stays, also for readers who are logged in.
          const shown = (isLoggedIn && logoutText) || text;
          // Before an edition is chosen the text is shown as written, with nothing filled in from
          // the issue.
          return hasEdition ? fillIssueText(shown, issue, format) : shown;
        }}
        onPress={isLoggedIn ? () => void dispatch(doLogout()) : undefined}
      />
    </TitledCell>
  );
}
