import { NetworkError } from "@/services/http/NetworkError";
import { useToast } from "./useToast";

/** Shows a failure as a toast, with the server's message if there is one. */
export function useApiErrorHandler() {
  const toast = useToast();
  return {
    handleErrorWithToast(error: unknown) {
      toast({ title: (error instanceof NetworkError && error.userMessage) || "오류가 발생했어요" });
    },
  };
}
