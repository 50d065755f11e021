/**
 * Holds the texts per locale as nested groups, whose names joined by dots form a key.
 */
export const LOCALE_ENUM = { ko: "ko-KR", ja: "ja-JP" } as const;

export type Resources = { [group: string]: string | Resources };

/**
 * Puts the tab names at the depth that "apps.host.navigation.BottomTabNavigation.chat" expects,
 * once for both locales.
 */
const tabs = (texts: Resources): Resources => ({ host: { navigation: { BottomTabNavigation: texts } } });

export const resources: Record<string, Resources> = {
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
