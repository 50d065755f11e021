/**
 * Shapes for signing in: the token pair, the user and the user's version.
 */
export type TokenPair = { accessToken: string; refreshToken: string };

export type CurrentUser = {
  id: string;
  email?: string;
  name?: string;
  /**
   * Opens the user's storage, while token ownership is checked against `id`.
   */
  zorliUid: string;
  /** Initial name in onboarding. */
  defaultName?: string;
  birth?: string;
  gender?: string;
};

export type UserVersion = { userVersion: string };
