import { ENV } from "@/platform/env";
import { LOCALE_ENUM, type Resources, resources } from "./resources";

function lookUp(locale: string, path: string[]): string | undefined {
  let node: string | Resources | undefined = resources[locale];
  for (const name of path) node = typeof node === "object" ? node[name] : undefined;
  return typeof node === "string" ? node : undefined;
}

/** The text under "group.key", in Korean where the app's locale has none. `{{name}}` is filled unescaped. */
export function translate(key: string, values: Record<string, string> = {}, locale = ENV.LOCALE_SERVICE) {
  const path = key.split(".");
  const text = lookUp(locale, path) ?? lookUp(LOCALE_ENUM.ko, path) ?? key;
  return text.replace(/\{\{(\w+)\}\}/g, (whole, name: string) => values[name] ?? whole);
}
