/*
 * Turns the `argTypes` that carry an action into callbacks that write each call as a line of text
 * into React state. `withActions` builds the args to render an example with, and its loggers fill
 * `calls`.
 */
import { useState } from "react";
import type { Args, ArgType, Entry } from "./records";

const MAX_CALLS = 50;

/** An event of the system holds half the app: its kind says enough. */
function describe(value: unknown): string {
  if (typeof value !== "object" || value === null) return String(value);
  if ("nativeEvent" in value) return "event";
  try {
    // Throws on cycles and on nested bigints; the plain string is used then.
    return JSON.stringify(value);
  } catch {
    return String(value);
  }
}

/** Logs the calls of an example's callbacks, the newest first. */
export function useActionLog() {
  const [calls, setCalls] = useState<{ id: number; text: string }[]>([]);

  const withActions = ({ meta }: Entry, args: Args): Args => {
    const argTypes: Record<string, ArgType | undefined> = meta.argTypes ?? {};
    const callbacks = Object.entries(argTypes).flatMap(([name, argType]) => {
      const action = argType?.action;
      if (!action) return [];
      // The id counts up from the newest entry, so it stays unique after old calls are cut off.
      const log = (...given: unknown[]) =>
        setCalls((known) =>
          [
            { id: (known[0]?.id ?? 0) + 1, text: `${action}(${given.map(describe).join(", ")})` },
            ...known,
          ].slice(0, MAX_CALLS),
        );
      return [[name, log]];
    });
    // Loggers are spread last, so they replace args of the same name.
    return { ...args, ...Object.fromEntries(callbacks) };
  };
  return { calls, withActions };
}
