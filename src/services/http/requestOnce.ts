import { sendOnce } from "./sendOnce";
import type { ZorliApiService } from "./ZorliApiService";

type Request = { url: string; data?: object; to?: string; lastsMs?: number };

/** A single request through `sendOnce`. */
export const requestOnce = <Result>(
  service: ZorliApiService,
  { url, data, to = `post ${url}`, lastsMs }: Request,
): Promise<Result> =>
  sendOnce({ to, as: JSON.stringify([data]), lastsMs }, (writeKey) =>
    service.post<Result>(url, data, { headers: { "Idempotency-Key": writeKey } }),
  );
