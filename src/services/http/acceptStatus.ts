import { isApiError } from "./errors";

/** For a write whose refusal means that it is done already, on another device, say. */
export const acceptStatus = (statusCode: number) => (error: unknown) => {
  if (!isApiError(error) || error.metadata.statusCode !== statusCode) throw error;
};
