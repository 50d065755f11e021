/*
 * Works out which arguments of an entry can be edited and which values it is shown with. Names are
 * collected from the argument types and from the values of file and example, each once.
 */
import type { Args, ArgType, Control, Entry, Preview } from "./records";

export type NamedControl = Control & Pick<ArgType, "options" | "description"> & { name: string };

/** The properties that can be edited, with their editors. */
export function getControls({ meta, story }: Entry, { parameters }: Preview): NamedControl[] {
  const { color, date } = parameters.controls.matchers;
  const argTypes: Record<string, ArgType | undefined> = meta.argTypes ?? {};
  const byName = (name: string) =>
    (color.test(name) && ("color" as const)) || (date.test(name) && ("date" as const));

  return [...new Set(Object.keys({ ...argTypes, ...meta.args, ...story.args }))].flatMap((name) => {
    const { control, options, description, action } = argTypes[name] ?? {};
    // Callbacks are logged, not edited. A `control` of false also ends here, since `??` looks at
    // the name only if no control is given.
    const chosen = action ? false : (control ?? byName(name));
    if (!chosen) return [];
    // A bare "number" becomes { type: "number" }, while an object also brings its `min` and `max`.
    return [{ name, options, description, ...(typeof chosen === "string" ? { type: chosen } : chosen) }];
  });
}

/** A named property counts even when the example gives it no value. */
export const getArgs = ({ meta, story }: Entry, changed: Args = {}): Args => ({
  ...meta.args,
  ...story.args,
  ...changed,
});
