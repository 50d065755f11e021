import { type Context, useContext } from "react";

/** Creates a hook that reads a context and throws `message` outside its provider. */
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
