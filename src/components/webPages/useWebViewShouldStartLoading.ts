import { parseUrl } from "@/lib/parseUrl";
import { openExternal } from "@/services/links/openExternal";

type Options = { onError: (error: Error) => void };

/** Their pages open the phone's own store. */
const MARKET_HOSTS = [
  process.env.EXPO_PUBLIC_APP_STORE_HOST ?? "apps.apple.com",
  process.env.EXPO_PUBLIC_PLAY_STORE_HOST ?? "play.google.com",
];
const PHONE_SCHEME = /^(?:tel|mailto|maps|geo|sms):/i;

/** What a page's links do: calls, mails and store pages leave the app, files made by scripts are refused. */
export function useWebViewShouldStartLoading({ onError }: Options) {
  return {
    onShouldStartLoadWithRequest({ url }: { url: string }): boolean {
      if (url.startsWith("blob")) {
        onError(new Error("지원하지 않는 링크예요"));
        return false;
      }
      if (!MARKET_HOSTS.includes(parseUrl(url)?.hostname ?? "") && !PHONE_SCHEME.test(url)) return true;
      void openExternal(url).then((isOpen) => isOpen || onError(new Error("링크를 열지 못했어요")));
      return false;
    },
  };
}
