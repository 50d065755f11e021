/*
 * Recognises a 404 by its metadata; beginCreation then creates anew.
 */
import { isApiError } from "./errors";

export const isNotFound = (error: unknown) => isApiError(error) && error.metadata.statusCode === 404;
