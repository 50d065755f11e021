/*
 * Implements the adapter methods for services that differ only in name. Login and logout send
 * nothing: they change the user id that later events carry, which is undefined while nobody is
 * signed in.
 */
import type { CurrentUser } from "@/features/session/records";
import { postToService } from "@/platform/postToService";
import type { EventProperties } from "@/services/analytics/constants";
import { Analytics } from "./Analytics";

/** A target that takes one posted record an event. */
export abstract class PostingAnalytics extends Analytics {
  private userId: string | undefined;

  constructor(private readonly service: string) {
    super();
  }

  logEvent(event: string, properties: EventProperties) {
    postToService(this.service, { event, properties, userId: this.userId });
  }

  logLogin(user: Pick<CurrentUser, "id">) {
    this.userId = user.id;
  }

  logLogout() {
    this.userId = undefined;
  }
}
