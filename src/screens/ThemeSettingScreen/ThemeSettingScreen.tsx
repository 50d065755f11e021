/*
 * Lets the user pick the app theme and the episode layout from two radio groups. Both choices live
 * outside the screen, the theme in the theme context and the layout in the user profile store, so
 * rows are marked from those sources and not from local state. A press only hands the new value
 * over, and the check mark moves once the source has changed. The visit and the theme presses are
 * logged here.
 */
import CircleCheck from "lucide-react-native/icons/circle-check";
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { ThemeName, useThemeContext } from "@/components/common/theme/ThemeProvider";
import { useUpdateBubbleTheme } from "@/features/settings/storyAppearance";
import { type EpisodeChatBubbleTheme, getEpisodeChatBubbleThemeName } from "@/features/storyChat/preferences";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Props = { title: string; isChosen: boolean; onPress: () => void };

const rowStyles = StyleSheet.create({
  row: { height: 40, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});

/**
 * The check icon is mounted only for the chosen row, and aria-checked gives screen readers the
 * same fact. The parent must keep a single row chosen within its radiogroup.
 */
const ChoiceRow = ({ title, isChosen, onPress }: Props) => (
  <Pressable role="radio" aria-checked={isChosen} aria-label={title} onPress={onPress} style={rowStyles.row}>
    <Typo size="sm" weight="medium">
      {title}
    </Typo>
    {isChosen && (
      <ThemedIcon color="brandStroke" width={24}>
        <CircleCheck />
      </ThemedIcon>
    )}
  </Pressable>
);

/**
 * The order here is the order of the rows. Each entry is also used to look up its title in
 * ThemeName.
 */
const THEMES = ["system", "light", "dark"] as const;
/**
 * These are the two names that the layout selector below can return, so one of the two rows is
 * marked at any time.
 */
const LAYOUTS: EpisodeChatBubbleTheme[] = ["novel", "chat"];

/**
 * Shared by both theme events; the press event spreads it into a new object before adding the
 * type.
 */
const event = { feature_name: "theme", service_detail: "set" };

const styles = StyleSheet.create({
  label: { marginTop: 28, marginBottom: 12, gap: 12, paddingHorizontal: 12 },
  rows: { paddingHorizontal: 12 },
  divider: { marginTop: 8 },
});

/** Theme of the app on this device, and the layout of stories for this account. */
export default function ThemeSettingScreen() {
  const navigation = useRootNavigation();
  const { themePreference, onPressUpdateTheme } = useThemeContext();
  const { updateBubbleTheme } = useUpdateBubbleTheme();
  // The profile stores a boolean, which is turned into a name from LAYOUTS. Without a profile or a
  // uiSetting the result is "novel", so that row is marked until a profile with the flag on
  // arrives.
  const layout = useUserProfileStore(({ userProfile }) =>
    userProfile?.uiSetting?.isEpisodeBubbleEnabled ? "chat" : "novel",
  );
  // The void operator keeps the effect from returning the result of logEvent, since React accepts
  // only a cleanup function or undefined.
  useEffect(() => void Analytics.logEvent("view_theme_set_page", event), []);

  return (
    <ScreenLayout>
      <NavigationHeader variant="modal" title="테마" onBackPress={navigation.goBack} />
      <ScrollView>
        <View style={styles.label}>
          <Typo size="lg" weight="semibold" accessibilityRole="header">
            시스템
          </Typo>
        </View>
        <View role="radiogroup" aria-label="시스템" style={styles.rows}>
          {THEMES.map((theme) => (
            <ChoiceRow
              key={theme}
              title={ThemeName[theme]}
              isChosen={theme === themePreference}
              onPress={() => {
                // Logged on every press, even when the theme pressed is the one already in use.
                Analytics.logEvent("done_theme_modify", { ...event, type: theme });
                onPressUpdateTheme(theme);
              }}
            />
          ))}
        </View>
        <View style={styles.divider}>
          <Divider />
        </View>
        <View style={styles.label}>
          <Typo size="lg" weight="semibold" accessibilityRole="header">
            작품
          </Typo>
          <Typo size="sm" weight="semibold" fontColor="lineGray2">
            에피소드
          </Typo>
        </View>
        <View role="radiogroup" aria-label="에피소드" style={styles.rows}>
          {LAYOUTS.map((theme) => (
            <ChoiceRow
              key={theme}
              title={getEpisodeChatBubbleThemeName(theme)}
              isChosen={theme === layout}
              onPress={() => updateBubbleTheme(theme)}
            />
          ))}
        </View>
      </ScrollView>
    </ScreenLayout>
  );
}
