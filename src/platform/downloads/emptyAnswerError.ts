/** The server answered with status 200 and no content. */
export class EmptyAnswerError extends Error {
  override name = 'EmptyAnswerError';

  constructor(url: string) {
    super(`Empty answer: ${url}`);
  }
}
