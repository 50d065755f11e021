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

/** Screens call the functions among their params, which no link can bring; a repeated text counts once. */
const getSafeParams = (params: object) =>
  Object.entries(params).flatMap(([name, value]): [string, string][] => {
    const text = Array.isArray(value) ? value[0] : value;
    return typeof text === "string" && !/^on[A-Z]/.test(name) ? [[name, text]] : [];
  });

/** The screen that a link leads to, above the tabs. */
export function parsePath(path: string): LinkState | undefined {
  const state = getStateFromPath(escapeInvalidPercents(path), config);
  const leaf = state && (findFocusedRoute(state) as Leaf | undefined);
  if (!leaf) return undefined;
  // Its filters are records.
  if (leaf.name === "AdultRankingDetailScreen") return parsePath(HOME_PATH);

  // With the path kept, the browser's address would be read as a new link after each step.
  delete leaf.path;
  const params = getSafeParams(leaf.params ?? {});
  if (params.length) leaf.params = Object.fromEntries(params);
  else delete leaf.params;
  return state;
}

type Listener = (address: string) => void;

const CAMPAIGN_DELAY_MS = 300;

/** The gates mount the container anew; the link that launched the app is followed once all the same. */
let isLaunchAddressTaken = false;

/** Older names and rewards, which are no screens of their own. */
function rewritePath(path: string): string {
  const link = extractAndStripNotificationId(path).replace(/([?&])ref_code=/g, "$1refCode=");
  if (link.includes("detail/")) return link.replace("detail/", "info/");
  const [, reward] = /^crm-reward\/([^/?]+)/.exec(link) ?? [];
  if (!reward) return link || HOME_PATH;
  // The id becomes part of a request's path.
  if (/^[A-Za-z0-9_-]+$/.test(reward)) setPendingPushReward(reward);
  return HOME_PATH;
}

/** The home's second part names its category, which the home keeps in its store. */
function takeHomeCategory(state: LinkState) {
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
  if (state) takeHomeCategory(state);
  return state;
}

/** Guests see the login screen in place of what needs an account, and the target after signing in. */
function guard(state: LinkState): LinkState | undefined {
  const leaf = findFocusedRoute(state);
  if (!leaf || leaf.name === "BottomTabNavigator") return openPath(HOME_PATH);
  if ((guestRoutes as readonly string[]).includes(leaf.name)) return state;
  const screen = leaf.name as RedirectTarget["screen"];
  useRedirectUrlStore.getState().setRedirectUrl({ screen, params: leaf.params });
  return { index: 0, routes: [{ name: "LoginScreen" }] };
}

/** How links become screens. `getUserId` tells who is signed in when a link comes. */
export const getLinkingConfig = (getUserId: () => string | null) => ({
  prefixes: linkPrefixes,
  config,

  async getInitialURL(): Promise<string | null> {
    if (isLaunchAddressTaken) return null;
    isLaunchAddressTaken = true;
    return Linking.getInitialURL();
  },

  getStateFromPath(path: string): LinkState | undefined {
    // The plain start of the app in a browser.
    if (path === "/") return undefined;
    const state = openPath(rewritePath(path.replace(/#.*$/, "").replace(/^\/+/, "")));
    return state && !getUserId() ? guard(state) : state;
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

/** Pushes a page, because `navigate` would replace what an open screen of the same name shows. */
function toOpening(action: NonNullable<ReturnType<typeof getActionFromState>>): NavigationAction {
  if (action.type !== "NAVIGATE") return action;
  const { name, params } = action.payload;
  return hasScreenId(name)
    ? CommonActions.navigate(name, params, { pop: true })
    : StackActions.push(name, params);
}

/** Opens the screen of one of the app's own addresses. False when it names none. */
export function openAppLink(linking: AppLinking, address: string): boolean {
  const path = getLinkPath(address);
  if (path === undefined || !navigationRef.isReady()) return false;
  const state = linking.getStateFromPath(path);
  const action = state && getActionFromState(state, linking.config);
  if (!action) return false;
  // The target would open beneath the sheet whose link was pressed.
  closeAllLayers({ reason: "hidden" });
  navigationRef.dispatch({ target: navigationRef.getRootState()?.key, ...toOpening(action) });
  return true;
}
