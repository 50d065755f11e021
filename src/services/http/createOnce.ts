import { toCreation } from "./creations";
import { requestOnce } from "./requestOnce";
import type { Unanswered } from "./sendOnce";
import type { ZorliApiService } from "./ZorliApiService";

/** So long after a lost answer a press for the same means the same one. Later it may be wanted once more. */
const LASTS_MS = 10 * 60 * 1000;

/** Has something made that costs nothing. What is wanted twice is made twice, unless the first answer was lost. */
export const createOnce = <Result>(
  service: ZorliApiService,
  url: string,
  data: object,
  unanswered?: Unanswered,
): Promise<Result> =>
  requestOnce<Result>(service, { url, data, to: toCreation(url), lastsMs: LASTS_MS, unanswered });
