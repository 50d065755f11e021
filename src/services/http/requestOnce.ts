import { sendOnce } from "./sendOnce";
import type { ZorliApiService } from "./ZorliApiService";

/** A single request through `sendOnce`. */
export const requestOnce = <Result>(
  service: ZorliApiService,
  { url, data }: { url: string; data?: object },
): Promise<Result> =>
  sendOnce({ to: `post ${url}`, as: JSON.stringify([data]) }, (writeKey) =>
    service.post<Result>(url, data, { headers: { "Idempotency-Key": writeKey } }),
  );
