/*
 * Posts through `sendOnce`, which supplies the key for the header. The body as JSON tells one
 * write from another, so the same body after a lost answer goes out under the same key.
 */
import { sendOnce, type Unanswered } from "./sendOnce";
import type { ZorliApiService } from "./ZorliApiService";

/**
 * Without `to`, posts to one `url` share a place, and the later closes the earlier.
 */
type Request = { url: string; data?: object; to?: string; lastsMs?: number; unanswered?: Unanswered };

/** A single request through `sendOnce`. */
export const requestOnce = <Result>(
  service: ZorliApiService,
  { url, data, to = `post ${url}`, lastsMs, unanswered }: Request,
): Promise<Result> =>
  sendOnce({ to, as: JSON.stringify([data]), lastsMs, unanswered }, (writeKey, insteadOf) =>
    service.post<Result>(url, data, {
      headers: { "Idempotency-Key": writeKey, "Given-Up-Keys": insteadOf.join(" ") || undefined },
    }),
  );
