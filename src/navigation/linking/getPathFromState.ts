/*
 * Computes the browser URL for a navigation state. It looks from the topmost open screen downwards
 * for one the link config knows, keeps only its text params without the analytics ones, and lets
 * React Navigation write the path. The catalogue screen is handled first, with paths of its own.
 * If nothing has a link, the result is `/`.
 */
import { getPathFromState as getPath } from "@react-navigation/native";
import { getPagePath } from "@/platform/browserHistory";
import { getFocusedRoute } from "@/services/navigation/navigationRef";
import { useRedirectUrlStore } from "@/services/session/guestStores";
import { config } from "./config";

type State = Parameters<typeof getPath>[0];
type Route = { name: string; params?: object; state?: State };

/** Analytics params, which don't belong in shared URLs. */
const ANALYTICS_PARAMS = [
  "entryPoint",
  "funnelId",
  "featureName",
  "filterName",
  "searchId",
  "serviceDetail",
  "setName",
  "setTag",
  "setType",
];
const CATALOGUE = "StorybookScreen";
/**
 * Read once at load, so later URL changes don't affect it.
 */
const INITIAL_PATH = getPagePath();

const getTextParams = (params: object = {}) =>
  Object.fromEntries(
    Object.entries(params).filter(
      ([name, value]) => typeof value === "string" && !ANALYTICS_PARAMS.includes(name),
    ),
  );

function getTab({ params, state }: Route): Route {
  // Tabs that haven't rendered yet have no state; then the target is in the nested `screen` param,
  // or it is the home.
  if (state) return getFocusedRoute(state as Parameters<typeof getFocusedRoute>[0]) as Route;
  const { screen = "HomeScreen", params: tabParams } = (params ?? {}) as { screen?: string; params?: object };
  return { name: screen, params: tabParams };
}

/** The route in the form of the link config. Undefined if no link opens it. */
function toLink(route: Route): Route | undefined {
  if (route.name === "BottomTabNavigator") {
    const { name, params } = getTab(route);
    return { name: route.name, state: { routes: [{ name, params: getTextParams(params) }] } };
  }
  // The ranking is in the config, but `parsePath` turns its link into the home, so its URL
  // wouldn't reopen it.
  const isLinked = route.name in config.screens && route.name !== "AdultRankingDetailScreen";
  return isLinked ? { name: route.name, params: getTextParams(route.params) } : undefined;
}

/**
 * The browser's URL: that of the topmost screen with a link. On the login screen it is the redirect target's, so that
 * reloading the page keeps it.
 */
export function getPathFromState(state: State): string {
  // Routes above `index` are cut off; without an index the last route counts as focused.
  const openRoutes = (state.routes as Route[]).slice(0, (state.index ?? state.routes.length - 1) + 1);
  const focusedScreen = openRoutes.at(-1)?.name;
  const topmost = openRoutes.findLast((route) => route.name === CATALOGUE || toLink(route));
  if (topmost?.name === CATALOGUE) {
    const { entry } = (topmost.params ?? {}) as { entry?: string };
    if (entry) return `/catalogue/${entry}`;
    return INITIAL_PATH.startsWith("/catalogue") ? INITIAL_PATH : "/catalogue";
  }

  const { redirectUrl } = useRedirectUrlStore.getState();
  const isSigningIn = focusedScreen === "LoginScreen" || focusedScreen === "SSOScreen";
  const targets =
    isSigningIn && redirectUrl ? [{ name: redirectUrl.screen, params: redirectUrl.params }] : [];
  // Reversed, the redirect target comes first, then the open screens from top to bottom. A lone
  // login screen with `EpisodeChatScreen` and `abc` as its target gives `/episode-chat/abc`.
  const link = [...openRoutes, ...targets].reverse().map(toLink).find(Boolean);
  return link ? getPath({ routes: [link] } as State, config) : "/";
}
