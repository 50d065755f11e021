/*
 * Enriches each event with app, screen, session and user properties, records it in the event
 * logger store and hands it to the chosen adapters. Login state is kept here for the common
 * properties and also passed to every adapter, which keeps its own. In development nothing goes to
 * the adapters: events are still recorded in the store, and calls are only logged. One shared
 * instance serves the whole app, so its session starts when the module loads.
 */
import type { Story } from "@/features/content/records";
import type { CurrentUser } from "@/features/session/records";
import { STAFF_DOMAIN } from "@/lib/isStaffEmail";
import { uuid } from "@/lib/uuid";
import { isObject } from "@/lib/value";
import { Device } from "@/platform/Device";
import { ENV, PLATFORM } from "@/platform/env";
import { navigationRef } from "@/services/navigation/navigationRef";
import { unionLogger } from "@/services/unionLogger";
import {
  Analytics as AnalyticsBase,
  FirebaseController,
  MixpanelController,
  PomaroController,
} from "./adapters";
import { addEventToTracker } from "./useEventLoggerStore";

export const ANALYTICS_TOOL = { FIREBASE: "firebase", MIXPANEL: "mixpanel", POMARO: "pomaro" } as const;
export type AnalyticsTool = (typeof ANALYTICS_TOOL)[keyof typeof ANALYTICS_TOOL];

/** Whether the caller chose the targets. */
const ANALYTICS_REASON = { DEFAULT: "default", EXPLICIT: "explicit" } as const;
export type AnalyticsReason = (typeof ANALYTICS_REASON)[keyof typeof ANALYTICS_REASON];

export type EventProperties = Record<string, unknown>;

type ScopedProperties = Partial<Record<AnalyticsTool, EventProperties>>;

const MINUTE_MS = 60_000;

/**
 * A null base does not count as scoped, so { base: null } is sent as an ordinary property named
 * base.
 */
const isScoped = (params: EventProperties): params is { base: EventProperties } & ScopedProperties =>
  isObject(params.base) && params.base !== null;

/** Adds the common properties to each event and sends it to the analytics targets. */
class AnalyticsController extends AnalyticsBase {
  private static readonly SESSION_TIMEOUT_MINUTES = 30;

  /** In the order in which they receive events. */
  private readonly analytics: Record<AnalyticsTool, AnalyticsBase> = {
    firebase: new FirebaseController(),
    mixpanel: new MixpanelController(),
    pomaro: new PomaroController(),
  };
  private user: CurrentUser | null = null;
  /**
   * Replaced as a whole by refreshSession, which each logged event calls first.
   */
  private sessionData = { id: uuid(), lastActivityTime: Date.now() };
  private baseGlobalProperties: EventProperties = {
    app_name: "tavio",
    feature_name: "",
    is_webview: false,
    mp_lib: "react-native",
    platform_type:
      PLATFORM === "ios" ? Device.select({ mobile: "ios_app", tablet: "ipad_app" }) : "android_app",
    product_version: ENV.APP_VERSION,
    screen_name: "HomeScreen",
    service_detail: "",
    service_type: "tavio",
  };

  /**
   * Built anew on each read, so that screen, session and user are those of the moment. The later
   * spreads win: a session_id or is_login passed to mergeGlobalProperties is overridden here, and
   * a merged screen_name only counts while navigation has no current route. Signed out, the getter
   * adds no user_id key at all.
   */
  get globalProperties(): EventProperties {
    const { user } = this;
    const screen = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
    return {
      ...this.baseGlobalProperties,
      screen_name: screen ?? this.baseGlobalProperties.screen_name,
      session_id: this.sessionData.id,
      ...(user
        ? { is_login: true, is_zorli: user.email?.includes(STAFF_DOMAIN) ?? false, user_id: user.id }
        : { is_login: false }),
    };
  }

  /** `params` holds the properties, or `base` for all targets with one record for each single target. */
  logEvent(eventName: string, params: EventProperties, targets?: AnalyticsTool[]) {
    // Has to come before globalProperties is read, or the first event after a long pause would
    // carry the old session id.
    this.refreshSession();
    const scoped = isScoped(params) ? params : undefined;
    const common = scoped?.base ?? params;
    // The caller's values come last and so replace common ones of the same name, even with an
    // empty string.
    const properties = { ...this.globalProperties, ...common };
    const { adapterReasons, adapters } = this.getDispatchTargets(targets);

    // Keeps only the records of targets that were chosen. With the default targets, { base,
    // pomaro, firebase } yields the pomaro record alone.
    const own = adapters.flatMap((key) => (scoped?.[key] ? [[key, scoped[key]] as const] : []));
    const adapterParams: ScopedProperties | undefined = own.length ? Object.fromEntries(own) : undefined;
    // Recorded before the development check, so that the store also fills in development.
    addEventToTracker(eventName, properties, adapters, adapterReasons, adapterParams);

    if (this.isDev) {
      unionLogger.debug("[Analytics] logEvent", { eventName, params: common, adapterParams });
      return;
    }
    // Walks the adapter table rather than the chosen list, which fixes the sending order. A
    // target's own properties override the common ones for that target only.
    for (const [key, adapter] of Object.entries(this.analytics) as [AnalyticsTool, AnalyticsBase][]) {
      if (adapters.includes(key)) adapter.logEvent(eventName, { ...properties, ...adapterParams?.[key] });
    }
  }

  logLogin(user: CurrentUser) {
    // Set in development too, because globalProperties reads it there as well.
    this.user = user;
    if (this.isDev) unionLogger.debug("[Analytics] logLogin");
    else for (const adapter of Object.values(this.analytics)) adapter.logLogin(user);
  }

  logLogout() {
    this.user = null;
    if (this.isDev) unionLogger.debug("[Analytics] logLogout");
    else for (const adapter of Object.values(this.analytics)) adapter.logLogout();
  }

  /**
   * Merges one level deep: a nested object replaces the earlier one entirely.
   */
  mergeGlobalProperties(properties: EventProperties) {
    this.baseGlobalProperties = { ...this.baseGlobalProperties, ...properties };
  }

  /** Starts a new session after half an hour without events. */
  refreshSession() {
    const now = Date.now();
    // Whole minutes only: 30.9 idle minutes count as 30 and keep the session, while 31 exceed the
    // limit and start a new one.
    const idleMinutes = Math.floor((now - this.sessionData.lastActivityTime) / MINUTE_MS);
    const hasExpired = idleMinutes > AnalyticsController.SESSION_TIMEOUT_MINUTES;
    this.sessionData = { id: hasExpired ? uuid() : this.sessionData.id, lastActivityTime: now };
  }

  /**
   * An omitted list means mixpanel and pomaro. An empty list is an explicit choice and reaches no
   * target.
   */
  getDispatchTargets(targets?: AnalyticsTool[]) {
    const reason = targets ? ANALYTICS_REASON.EXPLICIT : ANALYTICS_REASON.DEFAULT;
    const chosen = targets ?? [ANALYTICS_TOOL.MIXPANEL, ANALYTICS_TOOL.POMARO];
    const adapterReasons: Partial<Record<AnalyticsTool, AnalyticsReason>> = Object.fromEntries(
      chosen.map((key) => [key, reason]),
    );
    // Taking the keys of the reasons removes duplicates, so a target named twice gets the event
    // once.
    return { adapterReasons, adapters: Object.keys(adapterReasons) as AnalyticsTool[] };
  }
}

export const Analytics = new AnalyticsController();

type Labels = {
  fanfic?: Pick<Story["fanfic"], "isFanfic">;
  original?: Pick<Story["original"], "isOriginal">;
};

/** The `character_type` of a story in events. */
export function deriveCharacterType({ fanfic, original }: Labels) {
  // Checked first, so a story marked both fanfic and original is an original_fanfic.
  if (fanfic?.isFanfic) return "original_fanfic";
  return original?.isOriginal ? "original" : "general";
}
