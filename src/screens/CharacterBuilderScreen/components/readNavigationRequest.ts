import { parseUrl } from "@/lib/urls";
import type { WebViewMessage } from "@/platform/webView/props";
import { CHARACTER_WEBVIEW_URL } from "@/services/links/pages";

/** What the builder's page may open, each with texts for parameters. */
const OPEN_ROUTES = [
  "BottomTabNavigator",
  "StoryInfoScreen",
  "CharacterInfoScreen",
  "StorySeriesDetailScreen",
  "UserProfileScreen",
  "ImageGenerationScreen",
] as const;
const METHODS = ["navigate", "push", "replace"] as const;

type Request =
  | { method: "goBack" }
  // The page knows what each of its routes takes.
  | { method: (typeof METHODS)[number]; name: "BottomTabNavigator"; params: never };

/** Whether a page lies in the builder: a look at the address's beginning would let in "https://host.elsewhere". */
function isInBuilder(address: string): boolean {
  const page = parseUrl(address);
  const base = new URL(CHARACTER_WEBVIEW_URL);
  return (
    page?.origin === base.origin && `${page.pathname}/`.startsWith(`${base.pathname.replace(/\/$/, "")}/`)
  );
}

const readParams = (params: unknown) =>
  Object.fromEntries(Object.entries(Object(params)).filter(([, value]) => typeof value === "string"));

/** Reads what the page asks the app to open; nothing when it asks for anything else. Throws on broken JSON. */
export function readNavigationRequest({ data, url }: WebViewMessage): Request | undefined {
  const message = JSON.parse(data);
  if (message?.type !== "bridge") return undefined;
  const { method, args } = Object(message.body);
  if (method === "goBack") return { method };
  const [name, params] = Array.isArray(args) ? args : [];
  if (!METHODS.includes(method) || !OPEN_ROUTES.includes(name) || !isInBuilder(url)) return undefined;
  return { method, name, params: readParams(params) as never };
}
