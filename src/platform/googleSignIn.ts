/** The device's Google account; the sign-in pages ask for it. */
export const googleSignIn = {
  signOut: async () => {},
};
