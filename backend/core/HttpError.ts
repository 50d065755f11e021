type Details = { code?: string; userMessage?: string; data?: object };

/** An endpoint throws it to answer with an error. */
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
/** An error whose message the app shows to the user. */
export const refuse = (userMessage: string, statusCode = 400) =>
  new HttpError(statusCode, "The request was refused", { userMessage });
