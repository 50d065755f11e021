import { sendOnce } from "./sendOnce";
import type { ZorliApiService } from "./ZorliApiService";

type Write = {
  method?: "post" | "put" | "patch";
  url: string;
  data?: object;
  /** What stood on the button. The same write stays so when its price changes. */
  shownPrice?: number;
};

/** A single request through `sendOnce`: it is the same one as long as it says the same. */
export async function requestOnce<Result>(
  service: ZorliApiService,
  { method = "post", url, data, shownPrice }: Write,
): Promise<Result> {
  const name = [method, url, JSON.stringify(data)].join(" ").trim();
  const { result } = await sendOnce(name, (writeKey) =>
    service.request<Result>({
      method,
      url,
      data: shownPrice === undefined ? data : { ...data, shownPrice: String(shownPrice) },
      headers: { "Idempotency-Key": writeKey },
    }),
  );
  return result;
}
