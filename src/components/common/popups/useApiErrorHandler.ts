import { isCancel } from "axios";
import { isNetworkConnectionError } from "@/services/http/errors";
import { NetworkError } from "@/services/http/NetworkError";
import { useToast } from "./useToast";

const UNKNOWN_ERROR = "오류가 발생했어요";

/** Whose session has ended is told so, and asked to sign in. */
const isOfEndedSession = (error: unknown) =>
  isCancel(error) || (error instanceof NetworkError && error.metadata.statusCode === 401);

/** Tells the reader about a failure, in the server's words when it has some. A lost line may have words of its own. */
export function useApiErrorHandler(lostLine = UNKNOWN_ERROR) {
  const toast = useToast();
  return {
    handleErrorWithToast(error: unknown) {
      if (isOfEndedSession(error)) return;
      const unknown = isNetworkConnectionError(error) ? lostLine : UNKNOWN_ERROR;
      toast({ title: (error instanceof NetworkError && error.userMessage) || unknown });
    },
  };
}
