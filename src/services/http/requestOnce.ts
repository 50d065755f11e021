import { sendOnce } from "./sendOnce";
import type { ZorliApiService } from "./ZorliApiService";

type Request = { url: string; data?: object; lastsMs?: number };

/** A single request through `sendOnce`. */
export const requestOnce = <Result>(
  service: ZorliApiService,
  { url, data, lastsMs }: Request,
): Promise<Result> =>
  sendOnce({ to: `post ${url}`, as: JSON.stringify([data]), lastsMs }, (writeKey) =>
    service.post<Result>(url, data, { headers: { "Idempotency-Key": writeKey } }),
  );
