/**
 * Opens the account page in a popup and waits until it posts a code or is closed, which gives
 * undefined. Both ways end in `finish`, which stops the timer and the listener.
 */
const LOOK_MS = 500;

export function chooseAccount(createUrl: (redirectUri: string) => string): Promise<string | undefined> {
  const url = createUrl(window.location.origin);
  const popup = window.open(url, "google-account", "popup,width=420,height=560");
  if (!popup) throw new Error("The browser keeps windows from opening");
  return new Promise((resolve) => {
    const finish = (code?: string) => {
      clearInterval(timer);
      window.removeEventListener("message", receive);
      popup.close();
      resolve(code);
    };
    const receive = ({ source, origin, data }: MessageEvent<{ code?: string }>) => {
      // Other windows can post messages too, so the sender and its origin must both match.
      if (source === popup && origin === new URL(url).origin && typeof data?.code === "string") {
        finish(data.code);
      }
    };
    // A closed popup sends no message, so it is looked at twice a second.
    const timer = setInterval(() => popup.closed && finish(), LOOK_MS);
    window.addEventListener("message", receive);
  });
}
