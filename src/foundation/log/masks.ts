/** Stand in log lines where a user name or a password would show. */
export const encryptUser = (_userName?: string) => '**user**';
export const encryptPwd = () => '***';
