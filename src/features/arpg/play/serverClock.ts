let ahead = 0;

/** The server's time: a phone's clock may be minutes off, and the time to choose after a death is short. */
export const serverClock = {
  now: () => Date.now() + ahead,
  set(serverTime: number) {
    ahead = serverTime - Date.now();
  },
};
