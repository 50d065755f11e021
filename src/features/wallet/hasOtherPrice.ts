import { PRICE_HAS_CHANGED } from "@/lib/PRICE_HAS_CHANGED";
import { NetworkError } from "@/services/http/NetworkError";

/** Whether something wasn't sold because it costs something else than its reader was shown. */
export const hasOtherPrice = (error: unknown): error is NetworkError =>
  error instanceof NetworkError && error.metadata.response?.code === PRICE_HAS_CHANGED;
