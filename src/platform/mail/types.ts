export type Mail = {
  recipients: string[];
  subject: string;
  /** Simple HTML. */
  body: string;
  /** Addresses in the documents folder. */
  attachments: string[];
};

/**
 * Opens a written mail in the reader's mail app; rejects when there is none. Whether they send it stays unknown. Browsers
 * can't attach files and hand the text over without its styles.
 */
export type ComposeMail = (mail: Mail) => Promise<void>;

export type MailFacility = { compose: ComposeMail; canAttach: boolean };
