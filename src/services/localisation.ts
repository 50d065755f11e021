/*
 * Finds interface texts by dotted key in nested tables and fills in their placeholders. A lookup
 * tries the requested locale, then Korean, then returns the key itself.
 */
import { ENV } from "@/platform/env";

const LOCALE_ENUM = { ko: "ko-KR", ja: "ja-JP" } as const;

type Resources = { [group: string]: string | Resources };

const tabs = (texts: Resources): Resources => ({ host: { navigation: { BottomTabNavigation: texts } } });

const resources: Record<string, Resources> = {
  [LOCALE_ENUM.ko]: {
    common: { title: "Hello World" },
    setting: { title: "세팅" },
    apps: tabs({ home: "홈", chat: "채팅", character: "캐릭터 챗", my: "MY" }),
  },
  [LOCALE_ENUM.ja]: {
    common: { title: "Hello World" },
    setting: { title: "세팅" },
    apps: tabs({ home: "ホーム", chat: "チャード", my: "MY" }),
  },
};

function lookUp(locale: string, path: string[]): string | undefined {
  let node: string | Resources | undefined = resources[locale];
  // Once a name is missing, the node stays undefined for the rest of the path, so a key that is
  // too deep doesn't throw.
  for (const name of path) node = typeof node === "object" ? node[name] : undefined;
  // A key that stops at a group, such as "setting", counts as missing.
  return typeof node === "string" ? node : undefined;
}

/** The text of "group.key", in Korean if the locale has none. `{{name}}` is replaced without escaping. */
export function translate(key: string, values: Record<string, string> = {}, locale = ENV.LOCALE_SERVICE) {
  const path = key.split(".");
  const text = lookUp(locale, path) ?? lookUp(LOCALE_ENUM.ko, path) ?? key;
  // A placeholder without a value stays visible as written.
  return text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) => values[name] ?? placeholder);
}
