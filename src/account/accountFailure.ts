import type { JsonRecord } from '@/foundation/records/document';
import { batch } from '@/store/batch';
import { setError, setLoginErrorCode, setLoginErrorMsg } from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';

export type AccountFailure = { code: string; message: string };

/** The code under which the texts explain that the server can't be reached. */
export const SERVER_UNREACHABLE = 'gp_error';
export const INVALID_TOKEN = '903';

/** A time-out and an error of the server's own. */
const SERVER_TROUBLES = [SERVER_UNREACHABLE, '840', '900'];

/** Whether a failure says something about the reader, and not only about the server. */
export const isRefusal = ({ code }: AccountFailure): boolean => !SERVER_TROUBLES.includes(code);

const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

export const toAccountFailure = (answer: JsonRecord): AccountFailure => ({
  code: textOf(answer.error_code) || [answer.status, answer.error].map(textOf).filter(Boolean).join(':'),
  message: textOf(answer.message) || textOf(answer.error_description),
});

export const toTransportFailure = (error: unknown): AccountFailure => ({
  code: SERVER_UNREACHABLE,
  message: error instanceof Error ? error.message : String(error),
});

/** Without a failure the last one is forgotten. */
export const setAccountFailure =
  (failure?: AccountFailure): AppThunk =>
  (dispatch) =>
    batch(() => {
      dispatch(setError(failure !== undefined));
      dispatch(setLoginErrorMsg(failure?.message ?? ''));
      dispatch(setLoginErrorCode(failure?.code ?? ''));
    });
