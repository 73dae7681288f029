import { locale } from '@/foundation/texts/locale';
import type { AccountFailure } from './accountFailure';

/** Why an account call failed, in the reader's language where the code is known. */
export const getLoginFailureText = ({ code, message }: AccountFailure): string =>
  locale(`globalPurchase.${code}`) || message || locale('login.error');
