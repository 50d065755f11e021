import { isAxiosError } from "axios";
import { isNetworkConnectionError } from "@/services/http/errors";
import { NetworkError } from "@/services/http/NetworkError";
import { ErrorType } from "./ErrorType";

function getStatusCode(error: unknown): number | undefined {
  if (isAxiosError(error)) return error.response?.status;
  if (error instanceof NetworkError) return error.metadata.statusCode;
  const [, digits] = /status code (\d+)/i.exec(error instanceof Error ? error.message : "") ?? [];
  return digits ? Number(digits) : undefined;
}

/** In a browser a screen's code comes over the network too. */
const isMissingCode = (error: unknown) => error instanceof Error && error.name === "AsyncRequireError";

export function classifyError(error: unknown): ErrorType {
  if (isNetworkConnectionError(error) || isMissingCode(error)) return ErrorType.NETWORK_ERROR;
  const status = getStatusCode(error) ?? 0;
  if (status === 404) return ErrorType.SERVER_ERROR_404;
  if (status >= 500 && status < 600) return ErrorType.SERVER_ERROR_500;
  if (status >= 400 && status < 500) return ErrorType.DEFAULT_ERROR;
  return error instanceof NetworkError ? ErrorType.NETWORK_ERROR : ErrorType.DEFAULT_ERROR;
}
