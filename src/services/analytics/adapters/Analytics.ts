import type { CurrentUser } from "@/features/session/records";
import { ENV } from "@/platform/env";
import type { EventProperties } from "@/services/analytics/constants";

/** What the controller and its targets have in common. */
export abstract class Analytics {
  protected readonly isDev = ENV.IS_DEV;

  abstract logEvent(eventName: string, properties: EventProperties): void;
  abstract logLogin(user: CurrentUser): void;
  abstract logLogout(): void;
}
