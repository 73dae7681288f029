import { locale } from '@/foundation/texts/locale';
import type { LoginState } from '@/store/slices/loginReducer';

/** Why the last account call failed, in the reader's language where the code is known. */
export const getLoginFailureText = ({ errorCode, errorMsg }: LoginState): string =>
  locale(`globalPurchase.${errorCode}`) || errorMsg || locale('login.error');
