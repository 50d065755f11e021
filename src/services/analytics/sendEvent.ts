import { ENV } from "@/platform/env";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { EventProperties } from "./Analytics";

const isProduction = ENV.SLUG.split("-")[1] === "prod";

/** Tells our own event service, in production only. Nobody waits for it, and a failure is lost. */
export function sendEvent(body: { event: string; properties: EventProperties }) {
  if (isProduction) ApiInstance.Event.post("/characters", body).catch(() => {});
}
