import {
  CommonActions,
  findFocusedRoute,
  getActionFromState,
  getStateFromPath,
  type NavigationAction,
  StackActions,
} from "@react-navigation/native";
import { Linking } from "react-native";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { extractAndStripNotificationId, setPendingPushReward } from "@/features/rewards/rewards";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { escapeInvalidPercents } from "@/lib/urls";
import { attribution } from "@/platform/attribution";
import { navigationRef } from "@/services/navigation/navigationRef";
import { hasScreenId } from "@/services/navigation/screenIds";
import {
  type RedirectTarget,
  setDeferredDeeplink,
  useRedirectUrlStore,
} from "@/services/session/guestStores";
import { config, getLinkPath, guestRoutes, linkPrefixes } from "./config";
import { getPathFromState } from "./getPathFromState";

const HOME_PATH = "home/%EC%B6%94%EC%B2%9C/episode";

type LinkState = NonNullable<ReturnType<typeof getStateFromPath>>;
type Leaf = { name: string; params?: object; path?: string };

/** Removes callbacks, which must not come from links, and all but the first value of repeated params. */
const getTextParams = (params: object) =>
  Object.entries(params).flatMap(([name, value]): [string, string][] => {
    const text = Array.isArray(value) ? value[0] : value;
    return typeof text === "string" && !/^on[A-Z]/.test(name) ? [[name, text]] : [];
  });

/** The navigation state for a path, with the tabs below its screen. */
export function parsePath(path: string): LinkState | undefined {
  const state = getStateFromPath(escapeInvalidPercents(path), config);
  const leaf = state && (findFocusedRoute(state) as Leaf | undefined);
  if (!leaf) return undefined;
  // Links can't contain its filters, which are objects.
  if (leaf.name === "AdultRankingDetailScreen") return parsePath(HOME_PATH);

  // React Navigation would show this path instead of calling `getPathFromState`.
  delete leaf.path;
  const params = getTextParams(leaf.params ?? {});
  if (params.length) leaf.params = Object.fromEntries(params);
  else delete leaf.params;
  return state;
}

type Listener = (address: string) => void;

const CAMPAIGN_DELAY_MS = 300;

/** Outside the config, because gates remount the navigation container. */
let isInitialUrlRead = false;

/** Converts old paths, and stores rewards from links. */
function rewritePath(path: string): string {
  const link = extractAndStripNotificationId(path).replace(/([?&])ref_code=/g, "$1refCode=");
  if (link.includes("detail/")) return link.replace("detail/", "info/");
  const [, reward] = /^crm-reward\/([^/?]+)/.exec(link) ?? [];
  if (!reward) return link || HOME_PATH;
  // The id is used in a request's path.
  if (/^[A-Za-z0-9_-]+$/.test(reward)) setPendingPushReward(reward);
  return HOME_PATH;
}

/** Moves the category in home links to the home's store. */
function saveHomeCategory(state: LinkState) {
  const leaf = findFocusedRoute(state) as { name: string; params?: { initialTabKey?: string } } | undefined;
  if (leaf?.name !== "HomeScreen" || !leaf.params?.initialTabKey) return;
  const isCharacter = leaf.params.initialTabKey === "single-character";
  useHomeFilterStore
    .getState()
    .saveHomeTab(isCharacter ? CONTENT_CATEGORY.CHARACTER : CONTENT_CATEGORY.STORY);
  delete leaf.params.initialTabKey;
}

function openPath(path: string): LinkState | undefined {
  const state = parsePath(path);
  if (state) saveHomeCategory(state);
  return state;
}

/** Guests see the login screen instead of screens for users, and return to the target after signing in. */
function guardForGuest(state: LinkState): LinkState | undefined {
  const leaf = findFocusedRoute(state);
  if (!leaf || leaf.name === "BottomTabNavigator") return openPath(HOME_PATH);
  if ((guestRoutes as readonly string[]).includes(leaf.name)) return state;
  const screen = leaf.name as RedirectTarget["screen"];
  useRedirectUrlStore.getState().setRedirectUrl({ screen, params: leaf.params });
  return { index: 0, routes: [{ name: "LoginScreen" }] };
}

/** React Navigation's `linking` option. */
export const getLinkingConfig = (getUserId: () => string | null) => ({
  prefixes: linkPrefixes,
  config,

  async getInitialURL(): Promise<string | null> {
    if (isInitialUrlRead) return null;
    isInitialUrlRead = true;
    return Linking.getInitialURL();
  },

  getStateFromPath(path: string): LinkState | undefined {
    // The browser's URL when the app starts.
    if (path === "/") return undefined;
    const state = openPath(rewritePath(path.replace(/#.*$/, "").replace(/^\/+/, "")));
    return state && !getUserId() ? guardForGuest(state) : state;
  },

  getPathFromState,

  subscribe(listener: Listener): () => void {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopCampaigns = attribution.watchLinks((address) => {
      timer = setTimeout(() => {
        if (!address) return;
        if (getUserId()) listener(address);
        else setDeferredDeeplink(address);
      }, CAMPAIGN_DELAY_MS);
    });
    const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
    return () => {
      clearTimeout(timer);
      stopCampaigns();
      subscription.remove();
    };
  },
});

type AppLinking = ReturnType<typeof getLinkingConfig>;

/** Pushes a screen, because `navigate` would change the params of an open one. */
function toPushAction(action: NonNullable<ReturnType<typeof getActionFromState>>): NavigationAction {
  if (action.type !== "NAVIGATE") return action;
  const { name, params } = action.payload;
  return hasScreenId(name)
    ? CommonActions.navigate(name, params, { pop: true })
    : StackActions.push(name, params);
}

/** Opens an app link. Returns false for all other URLs. */
export function openAppLink(linking: AppLinking, address: string): boolean {
  const path = getLinkPath(address);
  if (path === undefined || !navigationRef.isReady()) return false;
  const state = linking.getStateFromPath(path);
  const action = state && getActionFromState(state, linking.config);
  if (!action) return false;
  // The screen would open below the sheet that contains the link.
  closeAllLayers({ reason: "hidden" });
  navigationRef.dispatch({ target: navigationRef.getRootState()?.key, ...toPushAction(action) });
  return true;
}
