/**
 * Maps an HTTP status code to a badge colour.
 */
const COLORS = { success: "#34C759", redirect: "#FF9500", error: "#FF3B30", pending: "#999999" };

/**
 * No code yet means pending; 204 is success, 404 is error, and remaining codes below 400, such as
 * 304, get the redirect colour.
 */
export function getStatusColor(statusCode?: number): string {
  if (statusCode === undefined) return COLORS.pending;
  if (statusCode >= 200 && statusCode < 300) return COLORS.success;
  return statusCode >= 400 ? COLORS.error : COLORS.redirect;
}
