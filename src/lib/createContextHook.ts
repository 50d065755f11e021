import { type Context, useContext } from "react";

/** The accessor of a context; outside its provider it fails with `message`. */
export function createContextHook<Value>(
  context: Context<Value>,
  message = `${context.displayName ?? "This context"} must be used within its provider`,
) {
  return (): NonNullable<Value> => {
    const value = useContext(context);
    if (value === null || value === undefined) throw new Error(message);
    return value;
  };
}
