/*
 * Keeps a bounded list of API calls in a zustand store and fills it from a service's interceptors.
 * A request leaves a pending log under its config object, and the response or error with that same
 * config completes it into an entry. The store's switch is read both when sending and when
 * recording.
 */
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
  /**
   * Taken when the request is sent, whereas the order of the logs follows the outcomes: a slow
   * request can stand above one that began later.
   */
  timestamp: number;
};

type ApiLoggerState = {
  isEnabled: boolean;
  logs: ApiLogEntry[];
  setIsEnabled: (isEnabled: boolean) => void;
  cleanLogs: () => void;
};

const MAX_LOGS = 200;

/** Requests for the developers' API logger, newest first. */
export const useApiLoggerStore = create<ApiLoggerState>()((set) => ({
  isEnabled: false,
  logs: [],
  setIsEnabled: (isEnabled) => set({ isEnabled }),
  cleanLogs: () => set({ logs: [] }),
}));

/**
 * With 200 entries held, the next one goes in front and the oldest drops out.
 */
export const addApiLog = (entry: ApiLogEntry) =>
  useApiLoggerStore.setState(({ logs }) => ({ logs: [entry, ...logs].slice(0, MAX_LOGS) }));

type PendingLog = Omit<ApiLogEntry, "id" | "responseData" | "statusCode">;

/** Logs a service's requests while the API logger is enabled. */
export function addApiLogger(service: ZorliApiService) {
  const pending = new WeakMap<object, PendingLog>();
  const record = (request: object | undefined, responseData: unknown, statusCode?: number) => {
    const log = request && pending.get(request);
    // A request sent while logging was off has no pending log; one answered after it was switched
    // off is left out too.
    if (!log || !useApiLoggerStore.getState().isEnabled) return;
    pending.delete(request);
    addApiLog({ ...log, id: uuid(), responseData, statusCode });
  };

  const { request, response } = service.interceptors();
  request.use((config) => {
    if (useApiLoggerStore.getState().isEnabled) {
      const endpoint = config.url ?? "";
      pending.set(config, {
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
    (value) => {
      if (isHttpResponse(value)) record(value.config, value.data, value.status);
      return value;
    },
    (error: unknown) => {
      const cause = error instanceof NetworkError ? error.getCause() : error;
      // The service's own CanceledError for a changed account has no config, so it leaves no
      // entry.
      if (isAxiosError(cause))
        record(cause.config, cause.response?.data ?? cause.message, cause.response?.status);
      throw error;
    },
  );
}
