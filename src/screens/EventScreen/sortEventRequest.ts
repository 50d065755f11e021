import { ENV } from "@/platform/env";

/** Returns the `url=` parameter of an Android intent. */
function extractDeepLinkFromIntent(url: string): string | null {
  const [, value] = /url=([^&]+)/.exec(url) ?? [];
  if (!value) return null;
  try {
    return decodeURIComponent(value);
  } catch {
    return null;
  }
}

function createPattern(hosts: readonly string[], end: string): RegExp {
  const names = hosts.map((host) => host.replace(/\./g, "\\."));
  return new RegExp(`^https?://(?:${names.join("|")})${end}`, "i");
}

const FIRST_PARTY_URL = createPattern(
  [new URL(ENV.PRODUCT_WEB_URL).host, ENV.MAIN_HOST, ENV.SHARE_HOST],
  "/",
);
/** Links of the attribution service. */
const TRACKING_LINK = createPattern(ENV.TRACKING_HOSTS, "(?=$|[/?#])");
const VIDEO_PLAYLIST = "https://www.youtube.com/playlist";

type Decision = { loads: boolean; opens?: string | null };

/** Decides whether a URL loads in the event's page or opens outside of it. */
export function sortEventRequest(url: string, platform: "android" | "ios"): Decision {
  if (platform === "ios" && url.startsWith(VIDEO_PLAYLIST)) return { loads: false, opens: url };
  if (platform === "android" && url.startsWith("intent://")) {
    return { loads: false, opens: extractDeepLinkFromIntent(url) };
  }
  if (FIRST_PARTY_URL.test(url) || !TRACKING_LINK.test(url)) return { loads: true };
  return { loads: false, opens: url.replace(TRACKING_LINK, "zorlicharacter://") };
}
