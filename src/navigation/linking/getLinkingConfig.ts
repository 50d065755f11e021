import { findFocusedRoute } from "@react-navigation/native";
import { Linking } from "react-native";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { extractAndStripNotificationId, setPendingPushReward } from "@/features/rewards/rewards";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { attribution } from "@/platform/attribution";
import { linkPrefixes } from "@/services/links/linkPrefixes";
import {
  type RedirectTarget,
  setDeferredDeeplink,
  useRedirectUrlStore,
} from "@/services/session/guestStores";
import { config } from "./config";
import { getPathFromState } from "./getPathFromState";
import { guestRoutes } from "./guestRoutes";
import { HOME_PATH, type LinkState, parsePath } from "./parsePath";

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

export type AppLinking = ReturnType<typeof getLinkingConfig>;
