/*
 * Builds the ThemedIcon example page: basic icons, colour and size variants, a code sample and
 * every categorised icon. The exported screen chooses a starting mode and mounts the
 * ThemeProvider, and the content below it reads the current mode and toggle from that theme. The
 * mode then travels down as isDark through the grids to each IconCard, along with the optional
 * colour chosen in the story.
 */
import Heart from "lucide-react-native/icons/heart";
import { StyleSheet, useColorScheme, View } from "react-native";
import {
  type ExampleScreenProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import {
  CodeBlock,
  ExampleRow,
  getFrameColors,
  Sections,
  SubSectionTitle,
} from "@/components/common/design/examples/frame/parts";
import { type IconComponent, ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { useTheme } from "@/components/common/design/theme/ThemeContext";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { BASIC_ICONS, ICON_CATEGORIES } from "./icons";

type IconCardProps = {
  name: string;
  icon: IconComponent;
  isDark: boolean;
  color?: ColorToken;
  size?: number;
};

/**
 * The largest sample size, 48, still fits the 64 tile with 8 to spare on each side.
 */
const styles = StyleSheet.create({
  card: { width: 71, alignSelf: "flex-start", alignItems: "center", gap: 4 },
  tile: { width: 64, height: 64, alignItems: "center", justifyContent: "center", borderRadius: 10 },
});

/**
 * An omitted color is passed on as undefined, leaving the choice to ThemedIcon. The caption gets
 * an invisible break point before each inner capital, so "mutedForeground" can wrap before
 * "Foreground", while "16px" has none and stays unchanged.
 */
function IconCard({ name, icon, isDark, color, size = 24 }: IconCardProps) {
  const { code, description } = getFrameColors(isDark);
  return (
    <View style={styles.card}>
      <View style={[styles.tile, { backgroundColor: code.background }]}>
        <ThemedIcon icon={icon} size={size} color={color} />
      </View>
      <Typo size="2xs" textAlign="center" style={{ color: description }}>
        {name.replace(/([a-z])([A-Z])/g, "$1\u200B$2")}
      </Typo>
    </View>
  );
}

/**
 * Feeds both the story's colour select and the "Color Variants" section, so a token added here
 * appears in both. Tokens are used as React keys there and must not repeat.
 */
export const ICON_COLORS: ColorToken[] = [
  "foreground",
  "primary",
  "primaryForeground",
  "secondary",
  "secondaryForeground",
  "mutedForeground",
  "destructive",
  "brand",
  "brandForeground",
  "blue",
  "green",
  "yellow",
  "violet",
  "mint",
];

const ICON_SIZES = [16, 20, 24, 32, 40, 48];

/**
 * Shown as text by CodeBlock and never executed, so changes to ThemedIcon's props must be copied
 * here by hand.
 */
const code = `
import { ThemedIcon } from "@orvane/design-system";
import { IconHeartFill } from "@orvane/design-system/assets/svg";

// 기본 사용 (foreground 색상)
<ThemedIcon icon={IconHeartFill} />

// 시맨틱 컬러 토큰
<ThemedIcon icon={IconHeartFill} color="destructive" />
<ThemedIcon icon={IconHeartFill} color="primary" />
<ThemedIcon icon={IconHeartFill} color="brand" />

// 크기
<ThemedIcon icon={IconHeartFill} size={32} />

// 직접 지정한 색상
<ThemedIcon icon={IconHeartFill} colorValue="#FF0000" />
`;

/**
 * Adds up the entries of each category, currently 10 + 12 + 9 + 6 + 8 + 15 = 60. An icon listed in
 * two categories would be counted twice. BASIC_ICONS is not included.
 */
const TOTAL = Object.values(ICON_CATEGORIES).flatMap((icons) => Object.keys(icons)).length;

type Icons = Record<string, IconComponent>;
type GridProps = { icons: Icons; isDark: boolean; color?: ColorToken };

/**
 * Everything except icons is passed unchanged to each card, so one colour and mode apply to the
 * whole grid. No size is passed, which leaves cards at 24.
 */
const Grid = ({ icons, ...card }: GridProps) => (
  <ExampleRow>
    {Object.entries(icons).map(([name, icon]) => (
      <IconCard key={name} name={name} icon={icon} {...card} />
    ))}
  </ExampleRow>
);

/**
 * The count is nested inside the title text so that it flows on the same line in a smaller size.
 * The space after the name is part of the string because JSX drops whitespace around line breaks.
 */
const CategorySection = ({ name, ...grid }: GridProps & { name: string }) => {
  const { subTitle, description } = getFrameColors(grid.isDark);
  return (
    <View>
      <Typo size="sm" weight="semibold" style={{ color: subTitle }}>
        {`${name} `}
        <Typo size="xs" style={{ color: description }}>{`(${Object.keys(grid.icons).length})`}</Typo>
      </Typo>
      <Grid {...grid} />
    </View>
  );
};

type ContentProps = { showThemeToggle: boolean; iconColor?: ColorToken };

/**
 * Must be rendered under ThemeProvider, since the mode and toggle come from useTheme. The chosen
 * iconColor reaches only "Basic Usage" and "All Icons"; the colour variants use their own tokens
 * and the size variants stay on "destructive".
 */
function ThemedIconExampleContent({ showThemeToggle, iconColor }: ContentProps) {
  const { isDark, toggleTheme } = useTheme();
  // Choosing "brand" gives "선택된 색상: brand"; with no choice the subtitle describes the default
  // colour instead.
  const basic = iconColor ? `선택된 색상: ${iconColor}` : "기본 아이콘 (foreground 색상 자동 적용)";
  return (
    <ExampleScroll isDark={isDark} showThemeToggle={showThemeToggle} onToggleTheme={toggleTheme}>
      <Sections
        isDark={isDark}
        sections={{
          "Basic Usage": (
            <>
              <SubSectionTitle title={basic} isDark={isDark} />
              <Grid icons={BASIC_ICONS} color={iconColor} isDark={isDark} />
            </>
          ),
          "Color Variants": (
            <>
              <SubSectionTitle title="시맨틱 컬러 토큰으로 색상 지정" isDark={isDark} />
              <ExampleRow>
                {ICON_COLORS.map((color) => (
                  <IconCard key={color} name={color} icon={Heart} color={color} size={28} isDark={isDark} />
                ))}
              </ExampleRow>
            </>
          ),
          "Size Variants": (
            <>
              <SubSectionTitle title="size prop으로 크기 조절" isDark={isDark} />
              <ExampleRow>
                {ICON_SIZES.map((size) => (
                  <IconCard
                    key={size}
                    name={`${size}px`}
                    icon={Heart}
                    color="destructive"
                    size={size}
                    isDark={isDark}
                  />
                ))}
              </ExampleRow>
            </>
          ),
          "Code Example": <CodeBlock code={code} isDark={isDark} />,
          "All Icons": (
            <>
              <SubSectionTitle title={`전체 ${TOTAL}개 아이콘 (카테고리별)`} isDark={isDark} />
              {Object.entries(ICON_CATEGORIES).map(([name, icons]) => (
                <CategorySection key={name} name={name} icons={icons} color={iconColor} isDark={isDark} />
              ))}
            </>
          ),
        }}
      />
    </ExampleScroll>
  );
}

type Props = ExampleScreenProps & { iconColor?: ColorToken };

/**
 * An explicit theme wins over the device setting, so "dark" holds even on a light device. Without
 * one, anything other than a "dark" scheme, including null, becomes "light". The content is a
 * separate component because useTheme has to run below the provider mounted here.
 */
export function ThemedIconExampleScreen({ theme, showThemeToggle = false, iconColor }: Props) {
  const scheme = useColorScheme();
  return (
    <ThemeProvider defaultMode={theme ?? (scheme === "dark" ? "dark" : "light")}>
      <ThemedIconExampleContent showThemeToggle={showThemeToggle} iconColor={iconColor} />
    </ThemeProvider>
  );
}
