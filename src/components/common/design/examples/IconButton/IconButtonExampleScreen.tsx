/*
 * Draws a demo page for the icon button: a size by variant grid, a row of buttons per state, and a
 * wrapping run of icons. The sections map over the constant lists at the top, so a new list entry
 * brings its own cells or buttons. The exported screen settles the colour mode and sets up the
 * theme provider; the content sits in a separate component below it because the theme hook has to
 * run inside that provider.
 */
import Bell from "lucide-react-native/icons/bell";
import Heart from "lucide-react-native/icons/heart";
import Search from "lucide-react-native/icons/search";
import Settings from "lucide-react-native/icons/settings";
import Share from "lucide-react-native/icons/share-2";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useColorScheme, View } from "react-native";
import {
  type ExampleScreenProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { IconButton, type IconButtonProps } from "@/components/common/design/IconButton";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { useTheme } from "@/components/common/design/theme/ThemeContext";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";

const VARIANTS = ["primary", "secondary", "outline", "plain", "plain2"] as const;
const SIZES = ["large", "medium", "small"] as const;
/**
 * The key becomes the printed label and the value is spread onto each button as props, so an entry
 * holds just what differs from an enabled button.
 */
const STATES = { enabled: {}, disabled: { disabled: true }, loading: { loading: true } };
const ICONS = [Heart, Search, Settings, Bell, Share];
/**
 * Nine entries: the five icons with no variant set, then four that each name one.
 */
const MIXED: IconButtonProps[] = [
  ...ICONS.map((icon) => ({ icon })),
  { icon: Heart, variant: "secondary" },
  { icon: Search, variant: "outline" },
  { icon: Settings, variant: "plain" },
  { icon: Bell, variant: "plain2" },
];

/**
 * Labels and grid buttons share this width, which is what keeps the columns lined up under their
 * variant names.
 */
const CELL = 56;

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  cell: { width: CELL, alignItems: "center" },
  atStart: { alignItems: "flex-start" },
  states: { gap: 20 },
  wrapped: { flexWrap: "wrap" },
  line: { height: 1, marginVertical: 32, backgroundColor: "#E5E5E5", opacity: 0.3 },
});

const nothing = () => {};

const SectionTitle = ({ title }: { title: string }) => (
  <Typo role="heading" size="lg" weight="bold" mb={16}>
    {title}
  </Typo>
);

const Label = ({ text }: { text: string }) => (
  <Typo size="2xs" weight="medium" fontColor="lineGray2">
    {text}
  </Typo>
);

const Cell = ({ children }: { children?: ReactNode }) => <View style={styles.cell}>{children}</View>;

/**
 * The empty first cell fills the corner above the size labels, so the variant names start over the
 * second column.
 */
const GridSection = () => (
  <View style={styles.rows}>
    <View style={styles.row}>
      <Cell />
      {VARIANTS.map((variant) => (
        <Cell key={variant}>
          <Label text={variant} />
        </Cell>
      ))}
    </View>
    {SIZES.map((size) => (
      <View key={size} style={styles.row}>
        <View style={[styles.cell, styles.atStart]}>
          <Label text={size} />
        </View>
        {VARIANTS.map((variant) => (
          <Cell key={variant}>
            <IconButton icon={Heart} size={size} variant={variant} onPress={nothing} />
          </Cell>
        ))}
      </View>
    ))}
  </View>
);

const StatesSection = () => (
  <View style={styles.states}>
    {Object.entries(STATES).map(([state, props]) => (
      <View key={state} style={styles.rows}>
        <Label text={state} />
        <View style={styles.row}>
          {VARIANTS.map((variant) => (
            <IconButton key={variant} icon={Heart} variant={variant} onPress={nothing} {...props} />
          ))}
        </View>
      </View>
    ))}
  </View>
);

/**
 * Icons repeat in the list, so the index serves as key; that holds because the list is constant
 * and keeps its order.
 */
const IconsSection = () => (
  <View style={[styles.row, styles.wrapped]}>
    {MIXED.map((props, index) => (
      <IconButton key={index} onPress={nothing} {...props} />
    ))}
  </View>
);

function IconButtonExampleContent({ showThemeToggle }: { showThemeToggle: boolean }) {
  const { isDark, toggleTheme } = useTheme();
  // The frame is given false for its toggle whatever the caller asked, since the Pressable below
  // is the one that follows showThemeToggle.
  return (
    <ExampleScroll isDark={isDark} showThemeToggle={false} onToggleTheme={toggleTheme}>
      {showThemeToggle && (
        <Pressable accessibilityRole="button" mb={24} onPress={toggleTheme}>
          <Typo size="sm" weight="medium">
            {isDark ? "🌙 Dark" : "☀️ Light"}
          </Typo>
        </Pressable>
      )}
      <SectionTitle title="Size × Variant" />
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <GridSection />
      </ScrollView>
      <View style={styles.line} />
      <SectionTitle title="States" />
      <StatesSection />
      <View style={styles.line} />
      <SectionTitle title="Icons" />
      <IconsSection />
    </ExampleScroll>
  );
}

export function IconButtonExampleScreen({ theme, showThemeToggle = true }: ExampleScreenProps) {
  const scheme = useColorScheme();
  // An explicit theme wins over the device setting. Without one, "dark" gives dark and anything
  // else, including no reported scheme, gives light.
  const mode = theme ?? (scheme === "dark" ? "dark" : "light");
  // The key remounts the provider when the mode changes, so it starts again from the new default
  // and drops any toggle made by hand.
  return (
    <ThemeProvider key={mode} defaultMode={mode}>
      <IconButtonExampleContent showThemeToggle={showThemeToggle} />
    </ThemeProvider>
  );
}
