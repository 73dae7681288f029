import { requireNativeModule } from 'expo';

type HandOver = {
  share(file: string, type: string, subject: string | null, text: string | null): Promise<void>;
  mail(recipients: string[], subject: string, html: string, files: string[]): Promise<void>;
};

/** Android's way to give files to other apps. Knows them by the addresses that start with "file:". */
export const handOver = () => requireNativeModule<HandOver>('HandOver');
