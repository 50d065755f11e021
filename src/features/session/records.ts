export type TokenPair = { accessToken: string; refreshToken: string };

/** GET /v2/user; fields that the app doesn't read pass through. */
export type CurrentUser = {
  id: string;
  email?: string;
  name?: string;
  zorliUid: string;
  /** What onboarding begins with. */
  defaultName?: string;
  birth?: string;
  gender?: string;
};

export type UserVersion = { userVersion: string };
