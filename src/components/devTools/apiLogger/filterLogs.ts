import type { ApiLogEntry } from "@/services/http/useApiLoggerStore";

/** "get /co" finds GET /costs. */
export function filterLogs(logs: ApiLogEntry[], keyword: string): ApiLogEntry[] {
  const wanted = keyword.trim().toLowerCase();
  return logs.filter(({ method, endpoint }) => `${method} ${endpoint}`.toLowerCase().includes(wanted));
}
