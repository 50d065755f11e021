type Details = { code?: string; userMessage?: string; data?: object };

/** Thrown by an endpoint; the client receives it as the error body. */
export class HttpError extends Error {
  constructor(
    readonly statusCode: number,
    message: string,
    readonly details: Details = {},
  ) {
    super(message);
  }

  toBody() {
    return { message: this.message, statusCode: this.statusCode, ...this.details };
  }
}

export const notFound = (what = "resource") => new HttpError(404, `No such ${what}`);
export const unauthorized = () => new HttpError(401, "A valid access token is needed");
export const badRequest = (message: string) => new HttpError(400, message);
/** For what a person can mend or should know: the app shows them these words. */
export const refuse = (userMessage: string, statusCode = 400) =>
  new HttpError(statusCode, "The request was refused", { userMessage });
