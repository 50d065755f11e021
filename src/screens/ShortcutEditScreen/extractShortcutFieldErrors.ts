/*
 * Turns a failed request into messages for single form fields. Errors of another kind, and
 * responses that aren't a list, give an empty array.
 */
import { isObject } from "@/lib/value";
import { NetworkError } from "@/services/http/errors";

const FIELDS = ["name", "description", "prompt"] as const;

export type ShortcutField = (typeof FIELDS)[number];
export type ShortcutFieldError = { field: ShortcutField; message: string };

function readFieldError(entry: unknown): ShortcutFieldError[] {
  // Null and non-objects become an empty record, so one odd entry is dropped without losing the
  // others.
  const { property, message } = isObject(entry) ? ((entry ?? {}) as Record<string, unknown>) : {};
  const field = FIELDS.find((name) => name === property);
  return field && typeof message === "string" ? [{ field, message }] : [];
}

/** What the server says about single fields of a refused shortcut. */
export function extractShortcutFieldErrors(error: unknown): ShortcutFieldError[] {
  if (!(error instanceof NetworkError)) return [];
  const data: unknown = error.metadata.response?.data;
  return Array.isArray(data) ? data.flatMap(readFieldError) : [];
}
