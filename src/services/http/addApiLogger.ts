/*
 * Hooks a request and a response interceptor into a service, so that a request becomes a log entry
 * once its outcome is known. The request side stores a note under the config object; the response
 * side finds it again through the config of the answer or error and hands it to addApiLog. Both
 * sides pass on what they received.
 */
import { isAxiosError } from "axios";
import { uuid } from "@/lib/uuid";
import { isHttpResponse } from "./errors";
import { NetworkError } from "./NetworkError";
import { type ApiLogEntry, addApiLog, useApiLoggerStore } from "./useApiLoggerStore";
import type { ZorliApiService } from "./ZorliApiService";

type Note = Omit<ApiLogEntry, "id" | "responseData" | "statusCode">;

/** Records a service's requests while the developers' API logger is on; outcomes stay as they are. */
export function addApiLogger(service: ZorliApiService) {
  const notes = new WeakMap<object, Note>();
  const record = (request: object | undefined, responseData: unknown, statusCode?: number) => {
    const note = request && notes.get(request);
    if (!note || !useApiLoggerStore.getState().isEnabled) return;
    // If an error interceptor answers with the result of a retry, that answer passes here twice;
    // with its note gone, the second pass logs nothing.
    notes.delete(request);
    addApiLog({ ...note, id: uuid(), responseData, statusCode });
  };

  const { request, response } = service.interceptors();
  request.use((config) => {
    if (useApiLoggerStore.getState().isEnabled) {
      const endpoint = config.url ?? "";
      notes.set(config, {
        endpoint,
        fullUrl: `${config.baseURL ?? ""}${endpoint}`,
        method: (config.method ?? "get").toUpperCase(),
        params: config.params ?? config.data,
        timestamp: Date.now(),
      });
    }
    return config;
  });
  response.use(
    (answer) => {
      if (isHttpResponse(answer)) record(answer.config, answer.data, answer.status);
      return answer;
    },
    (failure: unknown) => {
      // The config that leads to the note sits on the axios error, so a NetworkError is unwrapped
      // first.
      const cause = failure instanceof NetworkError ? failure.getFailure() : failure;
      if (isAxiosError(cause))
        record(cause.config, cause.response?.data ?? cause.message, cause.response?.status);
      throw failure;
    },
  );
}
