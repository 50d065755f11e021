/*
 * Checks which fonts the settings offer for various toggle payloads. Each row puts a toggle into
 * `useTogglesStore`, renders the hook and compares the list including its order.
 */
import { renderHook } from "@testing-library/react";
import { useTogglesStore } from "@/services/flags/flags";
import { useGetFontSettingPayload } from "./storyAppearance";

/**
 * Has to match `DEFAULT_FONTS` in content and order.
 */
const ALL = ["pretendard", "nanummyeongjo", "maruburi", "kopubbatang"];

test.each([
  [
    "only the faces that the app has",
    true,
    '{"availableFonts":["maruburi","comicsans","pretendard"]}',
    ["maruburi", "pretendard"],
  ],
  ["all for an offer without a list", true, "{}", ALL],
  ["all for what is no record", true, "null", ALL],
  ["all for what can't be read", true, "{availableFonts", ALL],
  ["all while the toggle is off", false, '{"availableFonts":["pretendard"]}', ALL],
])("offers %s", (_what, enabled, value, fonts) => {
  // Has to be the name that `FONT_SETTING` looks up. With another name the four fallback rows
  // would pass without testing their payloads.
  const name = "contents-fe-font-setting";
  const toggle = { name, enabled, feature_enabled: enabled, payload: { type: "json", value } };
  // Replaces the whole `toggles` record, so nothing is left from the row before.
  useTogglesStore.setState({ toggles: { [name]: toggle } });
  expect(renderHook(useGetFontSettingPayload).result.current.availableFonts).toEqual(fonts);
});
