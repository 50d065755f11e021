import { isObject } from "@/lib/value";
import { isHttpResponse } from "./errors";

/** Gives the caller the inner `data`. A replayed answer arrives unwrapped already and passes. */
export function responseSuccessHandler(value: unknown): unknown {
  if (!isHttpResponse(value)) return value;
  const body = value.data;
  return isObject(body) && body !== null && "data" in body ? body.data : undefined;
}
