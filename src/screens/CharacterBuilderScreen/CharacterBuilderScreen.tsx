/*
 * Hosts the web page in which works are created and edited, and connects it to the app. The
 * route's config becomes the page's address, and messages from the page go two ways: the bridge
 * delivers analytics events and the back state, and `onMessage` handles navigation requests after
 * filtering them. An Android back press depends on the state that the page last reported: it
 * either opens the exit dialog or is forwarded to the page. When the screen unmounts, the cached
 * works and lists are invalidated.
 */
import { useNavigation } from "@react-navigation/native";
import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";
import { Dialog } from "@/components/common/popups/Dialog";
import { CoreWebView } from "@/components/common/webView/CoreWebView";
import { useWebViewKitCore } from "@/components/common/webView/kit/coreKit";
import type { WebViewKit } from "@/components/common/webView/kit/createWebViewKit";
import { characterQueryKeys } from "@/features/content/characterQueries";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { myContentsQueryKeys } from "@/features/myContent/queries";
import type { BuilderConfig } from "@/features/myContent/records";
import { parseUrl } from "@/lib/urls";
import { isObject } from "@/lib/value";
import type { WebViewMessage } from "@/platform/WebView";
import { Analytics } from "@/services/analytics/Analytics";
import { CHARACTER_WEBVIEW_URL } from "@/services/links/pages";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { unionLogger } from "@/services/unionLogger";

type QueryParams = [name: string, value: string][];

/**
 * The id's name depends on the target: `storyId` for stories but `character` for characters. The
 * page receives the pairs in the order listed here.
 */
function getQueryParams(config: Exclude<BuilderConfig, { type: "new" }>): QueryParams {
  if (config.type === "edit")
    return [
      ["type", "edit"],
      [config.target === "story" ? "storyId" : "character", config.sourceId],
    ];
  if (config.target === "character")
    return [
      ["type", "create"],
      ["character", config.characterId],
      ["draftId", config.draftId],
    ];
  // Both conditions are needed. With `seriesId` "r1" but no fanfic mode, the address carries only
  // `type` and `storyId`.
  const isFanfic = config.mode === "fanfic" && config.seriesId !== undefined;
  return [
    ["type", "create"],
    ["storyId", config.storyId],
    ...(isFanfic
      ? ([
          ["mode", "fanfic"],
          ["seriesId", config.seriesId],
        ] as QueryParams)
      : []),
  ];
}

/**
 * A new work opens the base address with no query. Editing the story "a&b" gives
 * "/story?type=edit&storyId=a%26b" after the base; unencoded, the "&" would end the id early.
 */
export function buildBuilderUrl(config: BuilderConfig): string {
  const base = `${CHARACTER_WEBVIEW_URL}/builder`;
  if (config.type !== "create" && config.type !== "edit") return base;
  // Ids can come from links, so they are encoded.
  const query = getQueryParams(config).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${base}/${encodeURIComponent(config.target)}?${query.join("&")}`;
}

/** Logs the page's events and stores whether a back press leaves the builder. */
export function useBuilderBridge(bridge: WebViewKit["bridge"]) {
  // Starts as true, so a back press before the page's first message opens the exit dialog and
  // isn't sent to a page that may not be ready. It is a ref because only the back handler reads
  // it, and a change needs no render.
  const canGoBackRef = useRef(true);
  useEffect(() => {
    const unsubscribers = [
      bridge.addEventListener("track_event", (payload) => {
        // The payload comes from the page, so its shape is checked. Events without a name are
        // dropped, and properties that aren't an object become an empty one.
        const { event, properties } = payload ?? {};
        if (typeof event === "string" && event)
          Analytics.logEvent(event, isObject(properties) ? { ...properties } : {});
      }),
      bridge.addEventListener("set_state", (payload) => {
        canGoBackRef.current = Boolean(payload?.canGoBack);
      }),
    ];
    // Removes both listeners on unmount, and also before subscribing again if `bridge` changes.
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe();
    };
  }, [bridge]);
  return { canGoBackRef };
}

/** The screens that the builder's page may open. */
const OPEN_ROUTES = [
  "BottomTabNavigator",
  "StoryInfoScreen",
  "CharacterInfoScreen",
  "StorySeriesDetailScreen",
  "UserProfileScreen",
  "ImageGenerationScreen",
] as const;
/**
 * These names are called directly on the navigation object, so each must be one of its methods
 * that takes a screen name and parameters. "goBack" is missing because it is handled separately.
 */
const METHODS = ["navigate", "push", "replace"] as const;

/**
 * One screen name stands for all of `OPEN_ROUTES` in this type, which keeps the call in
 * `onMessage` simple to type. At run time `name` can be any screen in that list.
 */
type NavigationRequest =
  | { method: "goBack" }
  // The types of the parameters aren't checked.
  | { method: (typeof METHODS)[number]; name: "BottomTabNavigator"; params: never };

/** Compares the origin, since "https://host.other.example" starts with "https://host". */
function isInBuilder(address: string): boolean {
  // An address that can't be parsed has no origin and is refused. Both paths get a closing slash
  // before the comparison, so with a base path of "/web" the page "/web/builder" matches and
  // "/web-other" doesn't.
  const page = parseUrl(address);
  const base = new URL(CHARACTER_WEBVIEW_URL);
  return (
    page?.origin === base.origin && `${page.pathname}/`.startsWith(`${base.pathname.replace(/\/$/, "")}/`)
  );
}

/**
 * Keeps only the string values, so nested objects, numbers and null never reach a screen. Missing
 * parameters become an empty object.
 */
const readParams = (params: unknown) =>
  Object.fromEntries(Object.entries(Object(params)).filter(([, value]) => typeof value === "string"));

/** Returns undefined for requests that aren't allowed. Throws on invalid JSON. */
export function readNavigationRequest({ data, url }: WebViewMessage): NavigationRequest | undefined {
  // The message can be any JSON value, hence the optional access and the `Object(...)` around the
  // body: a null message or a missing body is ignored without an error.
  const message = JSON.parse(data);
  if (message?.type !== "bridge") return undefined;
  const { method, args } = Object(message.body);
  if (method === "goBack") return { method };
  // If `args` isn't an array, `name` is undefined and fails the check against `OPEN_ROUTES`.
  const [name, params] = Array.isArray(args) ? args : [];
  if (!METHODS.includes(method) || !OPEN_ROUTES.includes(name) || !isInBuilder(url)) return undefined;
  return { method, name, params: readParams(params) as never };
}

const UNSAVED_TEXT = "작성 중인 내용이 저장되지 않아요";

/** Handles back presses and the page's navigation requests. */
function useBuilderNavigation() {
  const navigation = useRootNavigation();

  // Used for the Android back button and for the page's own "goBack" request, so both ask before
  // leaving. Only the primary action closes the screen.
  function handlePressBack() {
    void Dialog.show({
      title: UNSAVED_TEXT,
      description: UNSAVED_TEXT,
      primaryActionLabel: "나가기",
      onPressPrimaryAction: () => navigation.goBack(),
      secondaryActionLabel: "계속 작성",
    });
  }

  // Messages that aren't text are skipped, and so are requests that `readNavigationRequest`
  // refuses. Invalid JSON and errors thrown while navigating are logged here and go no further.
  function onMessage(message: WebViewMessage) {
    if (typeof message.data !== "string") return;
    try {
      const request = readNavigationRequest(message);
      if (request?.method === "goBack") handlePressBack();
      else if (request) navigation[request.method](request.name, request.params);
    } catch (error) {
      unionLogger.error("[WebView] error receiving message", { error, type: "bridge" });
    }
  }

  return { handlePressBack, onMessage };
}

/** The builder can be opened from a work's page. */
const WORK_PAGE_KEYS: QueryKey[] = [homeQueryKeys.getStory._def, characterQueryKeys.getCharacter._def];

/** Refetches the changed works and lists when the builder closes. */
function useBuilderCacheInvalidation(seriesId?: string) {
  const queryClient = useQueryClient();
  // An effect event sees the latest `seriesId` although the effect below has no dependencies.
  // Listing `seriesId` there would run the cleanup, and thus the invalidation, whenever it
  // changed.
  const refresh = useEffectEvent(() => {
    const { getMyTempStories, getMyTempCharacters } = myContentsQueryKeys;
    const keys: QueryKey[] = [
      ["getMyContents"],
      getMyTempStories.queryKey,
      getMyTempCharacters.queryKey,
      ...WORK_PAGE_KEYS,
    ];
    if (seriesId) keys.push(["getStorySeriesStories"]);
    // `invalidateQueries` matches keys by their beginning, so a short key such as
    // ["getMyContents"] covers every query that starts with it.
    for (const queryKey of keys) void queryClient.invalidateQueries({ queryKey });
  });
  // The effect does nothing on mount. It returns the refresh as its cleanup, which runs when the
  // builder unmounts.
  useEffect(() => () => refresh(), []);
}

/** Shows the builder, which is a web page. */
export default function CharacterBuilderScreen() {
  const { config } = useRootRoute<"CharacterBuilderScreen">().params;
  // The initialiser runs once, so later changes to the route's parameters can't load another
  // address and discard what the user is writing.
  const [url] = useState(() => buildBuilderUrl(config));
  const { bridge, postMessage } = useWebViewKitCore();
  const { canGoBackRef } = useBuilderBridge(bridge);
  const { handlePressBack, onMessage } = useBuilderNavigation();
  useBuilderCacheInvalidation(
    config.type === "create" && config.target === "story" ? config.seriesId : undefined,
  );
  // When the page has reported that it can't be left yet, the press goes to the page, which may
  // have a step of its own to go back to. Otherwise the exit dialog opens.
  useAndroidBackHandler(() => {
    if (canGoBackRef.current) handlePressBack();
    else postMessage("back_button_pressed", {});
    // Both branches have dealt with the press. In React Native, true tells the system to skip its
    // default back action, which would close the screen without asking.
    return true;
  });
  const navigation = useNavigation();
  // A swipe would close the screen before the page could save.
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  return (
    <KeyboardScreenLayout>
      <CoreWebView hasOwnBar url={url} title="작품 만들기" onMessage={onMessage} />
    </KeyboardScreenLayout>
  );
}
