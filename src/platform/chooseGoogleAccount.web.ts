const CHECK_INTERVAL_MS = 500;

export function chooseGoogleAccount(createUrl: (redirectUri: string) => string): Promise<string | undefined> {
  const url = createUrl(window.location.origin);
  const popup = window.open(url, "google-account", "popup,width=420,height=560");
  if (!popup) throw new Error("The browser blocked the popup");
  return new Promise((resolve) => {
    const finish = (code?: string) => {
      clearInterval(timer);
      window.removeEventListener("message", handleMessage);
      popup.close();
      resolve(code);
    };
    const handleMessage = ({ source, origin, data }: MessageEvent<{ code?: string }>) => {
      if (source === popup && origin === new URL(url).origin && typeof data?.code === "string") {
        finish(data.code);
      }
    };
    const timer = setInterval(() => popup.closed && finish(), CHECK_INTERVAL_MS);
    window.addEventListener("message", handleMessage);
  });
}
