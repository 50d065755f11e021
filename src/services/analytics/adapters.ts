/*
 * Defines the adapter contract and its three targets. Firebase and Mixpanel post one request for
 * each event and attach the user id remembered from the last login, while Pomaro hands events and
 * the user to its own client, which it initialises in the background. Only a type is imported from
 * the controller module, so the two do not depend on each other in a circle at runtime.
 */
import type { CurrentUser } from "@/features/session/records";
import { withRetry } from "@/lib/async";
import { ENV } from "@/platform/env";
import { postToService } from "@/platform/postToService";
import { unionLogger } from "@/services/unionLogger";
import type { EventProperties } from "./Analytics";
import * as pomaro from "./pomaro";

/** Base class of the controller and its targets. */
export abstract class Analytics {
  protected readonly isDev = ENV.IS_DEV;

  abstract logEvent(eventName: string, properties: EventProperties): void;
  abstract logLogin(user: CurrentUser): void;
  abstract logLogout(): void;
}

/** Sends one request for each event. */
abstract class PostingAnalytics extends Analytics {
  private userId: string | undefined;

  constructor(private readonly service: string) {
    super();
  }

  logEvent(event: string, properties: EventProperties) {
    postToService(this.service, { event, properties, userId: this.userId });
  }

  /**
   * Sends nothing itself: the id only goes out with later events.
   */
  logLogin(user: Pick<CurrentUser, "id">) {
    this.userId = user.id;
  }

  logLogout() {
    this.userId = undefined;
  }
}

export class FirebaseController extends PostingAnalytics {
  constructor() {
    super("firebase");
  }
}

export class MixpanelController extends PostingAnalytics {
  /**
   * Posts the given id directly and neither reads nor changes the userId of an instance.
   */
  static identify(userId: string) {
    postToService("mixpanel/identify", { userId });
  }

  constructor() {
    super("mixpanel");
  }
}

const INIT_ATTEMPTS = 3;
const RETRY_MS = 100;
const LOG_DETAILS = { subtype: "pomaro", type: "analytics" };

export class PomaroController extends Analytics {
  constructor() {
    super();
    // Runs after super(), which sets the isDev that init reads. Nobody waits for it, so logEvent
    // may be called before it has finished.
    void this.init();
  }

  async init() {
    // The client is never initialised in development, which is why the other methods only log
    // there.
    if (this.isDev) return unionLogger.debug("[PomaroController] init");
    const { ENV: environment, EVENT_GATEWAY_DEV_URL, EVENT_GATEWAY_URL, POMARO_API_KEY } = ENV;
    if (!POMARO_API_KEY) return unionLogger.warn("[PomaroController] POMARO_API_KEY is not set", LOG_DETAILS);

    // Every environment other than prod uses the development gateway.
    const serverUrl = environment === "prod" ? EVENT_GATEWAY_URL : EVENT_GATEWAY_DEV_URL;
    const start = () => pomaro.init(POMARO_API_KEY, { logLevel: pomaro.LogLevel.None, serverUrl });
    const warn = (attempt: number, error: unknown) =>
      unionLogger.warn(`[PomaroController] init failed (${attempt}/${INIT_ATTEMPTS})`, {
        error,
        ...LOG_DETAILS,
      });
    // The constructor drops this promise, so an error left after the last attempt would otherwise
    // be an unhandled rejection.
    await withRetry(start, INIT_ATTEMPTS, RETRY_MS, warn).catch(() => {});
  }

  logEvent(eventName: string, eventProperties: EventProperties) {
    if (this.isDev) unionLogger.debug("[PomaroController] logEvent", { eventName, eventProperties });
    else pomaro.logEvent({ eventName, eventProperties });
  }

  logLogin(user: Pick<CurrentUser, "id">) {
    if (this.isDev) unionLogger.debug("[PomaroController] logLogin");
    else pomaro.setUserProfile("user_id", user.id);
  }

  logLogout() {
    if (this.isDev) unionLogger.debug("[PomaroController] logLogout");
    else pomaro.removeUserProfile("user_id");
  }
}
