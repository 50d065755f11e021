/*
 * Helpers for showing API logs: a keyword filter, a colour per status code and a splitter that
 * turns a value into lines of JSON.
 */
import type { ApiLogEntry } from "@/services/http/apiLogger";

/**
 * Trims and lowercases the keyword, so "GET " finds all GET requests and a blank one keeps all
 * logs.
 */
export function filterLogs(logs: ApiLogEntry[], keyword: string): ApiLogEntry[] {
  const query = keyword.trim().toLowerCase();
  return logs.filter(({ method, endpoint }) => `${method} ${endpoint}`.toLowerCase().includes(query));
}

const COLORS = { success: "#34C759", redirect: "#FF9500", error: "#FF3B30", pending: "#999999" };

/**
 * 201 gives success, 500 error, 302 redirect, and undefined pending.
 */
export function getStatusColor(statusCode?: number): string {
  if (statusCode === undefined) return COLORS.pending;
  if (statusCode >= 200 && statusCode < 300) return COLORS.success;
  return statusCode >= 400 ? COLORS.error : COLORS.redirect;
}

/** Shortens base64 texts of uploaded pictures. */
const MAX_TEXT_LENGTH = 100_000;

/**
 * Runs during serialization, so long texts are cut before they reach the output.
 */
const shorten = (_key: string, value: unknown) =>
  typeof value === "string" && value.length > MAX_TEXT_LENGTH
    ? `${value.slice(0, MAX_TEXT_LENGTH)}… (${value.length.toLocaleString()}자)`
    : value;

/**
 * { a: 1 } gives three lines: "{", the indented "a", and "}". A value that cannot be serialized
 * gives its String form.
 */
export function toJsonLines(value: unknown): string[] {
  try {
    return (JSON.stringify(value, shorten, 2) ?? String(value)).split("\n");
  } catch {
    return [String(value)];
  }
}
