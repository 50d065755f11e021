import { NetworkError } from "@/services/http/NetworkError";
import { useToast } from "./useToast";

const UNKNOWN_ERROR = "오류가 발생했어요";

/** Tells the reader about a failure, in the server's words when it has some. */
export function useApiErrorHandler() {
  const toast = useToast();
  return {
    handleErrorWithToast: (error: unknown) =>
      toast({ title: (error instanceof NetworkError && error.userMessage) || UNKNOWN_ERROR }),
  };
}
