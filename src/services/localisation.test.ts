/*
 * Checks that `translate` falls back to Korean for a missing key and for an unknown locale.
 */
import { translate } from "./localisation";

const TABS = "apps.host.navigation.BottomTabNavigation";

test.each([
  [`${TABS}.chat`, "ja-JP", "チャード"],
  [`${TABS}.character`, "ja-JP", "캐릭터 챗"],
  ["setting.title", "fr-FR", "세팅"],
])("%s in %s is %s", (key, locale, text) => {
  expect(translate(key, {}, locale)).toBe(text);
});
