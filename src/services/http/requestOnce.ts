import { sendOnce } from "./sendOnce";
import type { ZorliApiService } from "./ZorliApiService";

type Request = {
  method?: "post" | "patch";
  url: string;
  data?: object;
  /** What is written to, where the address doesn't tell. */
  to?: string;
  /** What its writer saw there. Whoever has seen what came of a write means another one. */
  seen?: unknown;
  /** What stood on the button. The same write stays so when its price changes. */
  shownPrice?: number;
  /** While only the answer is missing, what was ordered may be made and paid for: it hasn't failed. */
  isOrder?: boolean;
};

/** A single request through `sendOnce`. */
export async function requestOnce<Result>(
  service: ZorliApiService,
  { method = "post", url, data, to = `${method} ${url}`, seen, shownPrice, isOrder }: Request,
): Promise<Result> {
  const { result } = await sendOnce(
    { to, as: JSON.stringify([data, seen]) },
    (writeKey) =>
      service.request<Result>({
        method,
        url,
        data: shownPrice === undefined ? data : { ...data, shownPrice: String(shownPrice) },
        headers: { "Idempotency-Key": writeKey },
      }),
    isOrder ? () => true : undefined,
  );
  return result;
}
