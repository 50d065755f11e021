/*
 * Finds logs by a case-insensitive substring of method and endpoint.
 */
import type { ApiLogEntry } from "@/services/http/useApiLoggerStore";

/**
 * The two are joined by a space, so " get /costs" matches "GET /costs/1". A blank keyword becomes
 * an empty query and keeps all logs.
 */
export function filterLogs(logs: ApiLogEntry[], keyword: string): ApiLogEntry[] {
  const query = keyword.trim().toLowerCase();
  return logs.filter(({ method, endpoint }) => `${method} ${endpoint}`.toLowerCase().includes(query));
}
