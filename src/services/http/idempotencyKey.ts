import type { InternalAxiosRequestConfig } from "axios";
import { uuid } from "@/lib/uuid";

const HEADER = "Idempotency-Key";
const READING_METHODS = ["get", "head", "options"];

/** A write that is sent again keeps its key, so the server does it once. */
export function addIdempotencyKey(request: InternalAxiosRequestConfig) {
  const isWrite = !READING_METHODS.includes(request.method?.toLowerCase() ?? "get");
  if (isWrite && !request.headers.has(HEADER)) request.headers.set(HEADER, uuid());
}
