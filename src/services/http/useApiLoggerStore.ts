/*
 * Holds a log of requests in memory, which `addApiLog` fills from outside React and components
 * read through the hook.
 */
import { create } from "zustand";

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

/**
 * Puts the entry first and cuts at the end: with 200 held, the oldest drops out. The new array
 * lets subscribers notice.
 */
export const addApiLog = (entry: ApiLogEntry) =>
  useApiLoggerStore.setState(({ logs }) => ({ logs: [entry, ...logs].slice(0, MOST_LOGS) }));
