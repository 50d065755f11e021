import { isAxiosError } from "axios";
import { create } from "zustand";
import { uuid } from "@/lib/uuid";
import { isHttpResponse, NetworkError } from "./errors";
import type { ZorliApiService } from "./ZorliApiService";

export type ApiLogEntry = {
  id: string;
  endpoint: string;
  fullUrl: string;
  method: string;
  params: unknown;
  responseData: unknown;
  statusCode?: number;
  timestamp: number;
};

type ApiLoggerState = {
  isEnabled: boolean;
  logs: ApiLogEntry[];
  setIsEnabled: (isEnabled: boolean) => void;
  cleanLogs: () => void;
};

const MOST_LOGS = 200;

/** The developers' record of requests, newest first. */
export const useApiLoggerStore = create<ApiLoggerState>()((set) => ({
  isEnabled: false,
  logs: [],
  setIsEnabled: (isEnabled) => set({ isEnabled }),
  cleanLogs: () => set({ logs: [] }),
}));

export const addApiLog = (entry: ApiLogEntry) =>
  useApiLoggerStore.setState(({ logs }) => ({ logs: [entry, ...logs].slice(0, MOST_LOGS) }));

type Note = Omit<ApiLogEntry, "id" | "responseData" | "statusCode">;

/** Records a service's requests while the developers' API logger is on; outcomes stay as they are. */
export function addApiLogger(service: ZorliApiService) {
  const notes = new WeakMap<object, Note>();
  const record = (request: object | undefined, responseData: unknown, statusCode?: number) => {
    const note = request && notes.get(request);
    if (!note || !useApiLoggerStore.getState().isEnabled) return;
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
      const cause = failure instanceof NetworkError ? failure.getFailure() : failure;
      if (isAxiosError(cause))
        record(cause.config, cause.response?.data ?? cause.message, cause.response?.status);
      throw failure;
    },
  );
}
