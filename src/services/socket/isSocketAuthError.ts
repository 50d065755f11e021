/**
 * Compares the whole message, so any other wording or letter case gives false.
 */
export const isSocketAuthError = (error: { message: string }) => error.message === "Token is invalid";
