import { getPathFromState as getPath } from "@react-navigation/native";
import { getPagePath } from "@/platform/pagePath";
import { getFocusedRoute } from "@/services/navigation/navigationRef";
import { useRedirectUrlStore } from "@/services/session/guestStores";
import { config } from "./config";

type State = Parameters<typeof getPath>[0];
type Route = { name: string; params?: object; state?: State };

/** How somebody came to a screen is nothing to pass on with its address. */
const ORIGIN_PARAMS = [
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
const START_PATH = getPagePath();

const getTexts = (params: object = {}) =>
  Object.fromEntries(
    Object.entries(params).filter(
      ([name, value]) => typeof value === "string" && !ORIGIN_PARAMS.includes(name),
    ),
  );

function getTab({ params, state }: Route): Route {
  if (state) return getFocusedRoute(state as Parameters<typeof getFocusedRoute>[0]) as Route;
  const { screen = "HomeScreen", params: own } = (params ?? {}) as { screen?: string; params?: object };
  return { name: screen, params: own };
}

/** The route as a link would open it, when one can. */
function toLink(route: Route): Route | undefined {
  if (route.name === "BottomTabNavigator") {
    const { name, params } = getTab(route);
    return { name: route.name, state: { routes: [{ name, params: getTexts(params) }] } };
  }
  const isLinked = route.name in config.screens && route.name !== "AdultRankingDetailScreen";
  return isLinked ? { name: route.name, params: getTexts(route.params) } : undefined;
}

/**
 * The browser's address for what is in front. A screen that no link opens has that of the nearest one below it;
 * the login screen keeps what the guest asked for, so that a reload asks again.
 */
export function getPathFromState(state: State): string {
  const open = (state.routes as Route[]).slice(0, (state.index ?? state.routes.length - 1) + 1);
  const front = open.at(-1)?.name;
  const nearest = open.findLast((route) => route.name === CATALOGUE || toLink(route));
  if (nearest?.name === CATALOGUE) {
    const { entry } = (nearest.params ?? {}) as { entry?: string };
    if (entry) return `/catalogue/${entry}`;
    return START_PATH.startsWith("/catalogue") ? START_PATH : "/catalogue";
  }

  const { redirectUrl } = useRedirectUrlStore.getState();
  const isSigningIn = front === "LoginScreen" || front === "SSOScreen";
  const wanted = isSigningIn && redirectUrl ? [{ name: redirectUrl.screen, params: redirectUrl.params }] : [];
  const link = [...open, ...wanted].reverse().map(toLink).find(Boolean);
  return link ? getPath({ routes: [link] } as State, config) : "/";
}
