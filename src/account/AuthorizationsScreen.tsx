/*
 * Lists what the reader's account opens, one row for each grant with the title of its edition and
 * its span of days, and the subscriptions below. Grants and user data come from the login state
 * and titles from the paper configuration, so the screen requests nothing itself and follows
 * changes in the store.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { dayjs } from '@/foundation/dayjs';
import type { AccessGrant } from '@/foundation/records/account';
import type { EditionDefinition } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { AccountList } from './components/AccountList';
import { useFormLook } from './components/useFormLook';

/**
 * Turns '20260501' into '01.05.2026'; a missing day becomes an empty string.
 */
const formatDay = (day: string | undefined) => (day ? dayjs(day, 'YYYYMMDD').format('DD.MM.YYYY') : '');

/**
 * With only a first day the result is '01.05.2026 –', as trim removes the blank on the open side.
 */
const describeDays = ({ fromDay, toDay }: AccessGrant) =>
  fromDay || toDay ? `${formatDay(fromDay)} – ${formatDay(toDay)}`.trim() : '';

/**
 * A grant may carry any of the three names of an edition. If none matches, or the edition has no
 * title, the name in the grant is shown.
 */
const findTitle = (editions: EditionDefinition[], { edition }: AccessGrant) =>
  editions.find(({ name, authname, shortname }) => [name, authname, shortname].includes(edition))?.title || edition;

/** What the reader's account opens. */
export function AuthorizationsScreen({ navigation }: ScreenProps<'AuthorizationsScreen'>) {
  const { purchaselist, userData, username } = useAppSelector((state) => state.loginReducer);
  const editions = useAppSelector((state) => state.paperConfig.editions);
  const { label, value } = useFormLook();
  // The replacement is a function so that a "$&" in a username is inserted as it stands and not
  // read as a pattern.
  const heading = locale('screen.authorizations.title').replaceAll(
    '%USER%',
    () => username || userData?.username || '',
  );
  const subscriptions = Array.isArray(userData?.abos) ? userData.abos.join(', ') : '';

  useLayoutEffect(() => navigation.setOptions({ title: locale('screen.title.authorizations') }), [navigation]);
  return (
    <AccountList
      heading={heading}
      footer={
        subscriptions ? (
          <Text style={[value, styles.footer]}>{`${locale('screen.authorizations.abos')} ${subscriptions}`}</Text>
        ) : null
      }
    >
      {purchaselist.map((grant, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an edition may be granted twice
        <View key={index} style={styles.row}>
          <Text style={[label, styles.title]}>{findTitle(editions, grant)}</Text>
          <Text style={value}>{describeDays(grant)}</Text>
        </View>
      ))}
    </AccountList>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  title: { flexGrow: 1 },
  footer: { marginTop: 16 },
});
