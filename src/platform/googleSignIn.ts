/*
 * Signs in with Google through a web page: the user chooses an account, which gives a code, and
 * the server exchanges it for an ID token. Failures with a known cause carry a `code` that callers
 * can compare with `GOOGLE_SIGN_IN_ERROR`.
 */
import axios from "axios";
import { getUrlWithParams } from "@/lib/urls";
import { chooseGoogleAccount } from "./chooseGoogleAccount";
import { ENV } from "./env";

export const GOOGLE_SIGN_IN_ERROR = {
  PLAY_SERVICES_NOT_AVAILABLE: "PLAY_SERVICES_NOT_AVAILABLE",
  IN_PROGRESS: "IN_PROGRESS",
} as const;

class GoogleSignInError extends Error {
  constructor(readonly code: keyof typeof GOOGLE_SIGN_IN_ERROR) {
    super(code);
  }
}

let isChoosing = false;

export const googleSignIn = {
  async hasPlayServices(): Promise<void> {
    // Every failure of this request, a lost connection too, becomes the same error.
    await axios.get(`${ENV.GOOGLE_ACCOUNTS_URL}/availability`).catch(() => {
      throw new GoogleSignInError("PLAY_SERVICES_NOT_AVAILABLE");
    });
  },
  /** Returns undefined if the user cancels. */
  async signIn(): Promise<{ idToken: string } | undefined> {
    // Stays outside of `try`, or a refused second call would reset the flag of the first in
    // `finally`.
    if (isChoosing) throw new GoogleSignInError("IN_PROGRESS");
    isChoosing = true;
    try {
      const code = await chooseGoogleAccount((redirectUri) =>
        getUrlWithParams(`${ENV.GOOGLE_ACCOUNTS_URL}/choose-account`, {
          client_id: ENV.GOOGLE_WEB_CLI_ID,
          redirect_uri: redirectUri,
        }),
      );
      if (!code) return undefined;
      return (await axios.post<{ idToken: string }>(`${ENV.GOOGLE_ACCOUNTS_URL}/token`, { code })).data;
    } finally {
      isChoosing = false;
    }
  },
  signOut: async () => {},
};
