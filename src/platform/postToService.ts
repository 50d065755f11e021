import { ENV } from "./env";

/** Hands a record to one of the outside services. Nobody waits for them, and their failures stay theirs. */
export function postToService(service: string, record: object) {
  fetch(`${ENV.ANALYTICS_URL}/${service}`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(record),
    keepalive: true,
  }).catch(() => {});
}
