import Heart from "lucide-react-native/icons/heart";
import { useColorScheme, View } from "react-native";
import { CodeBlock } from "@/components/common/design/examples/frame/CodeBlock";
import type { ExampleScreenProps } from "@/components/common/design/examples/frame/createExampleScreen";
import { ExampleRow } from "@/components/common/design/examples/frame/ExampleRow";
import { ExampleScroll } from "@/components/common/design/examples/frame/ExampleScroll";
import { getFrameColors } from "@/components/common/design/examples/frame/getFrameColors";
import { Sections } from "@/components/common/design/examples/frame/Sections";
import { SubSectionTitle } from "@/components/common/design/examples/frame/SubSectionTitle";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import { Typo } from "@/components/common/design/Typo";
import { useTheme } from "@/components/common/design/theme/ThemeContext";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { IconCard } from "./IconCard";
import { BASIC_ICONS, ICON_CATEGORIES } from "./icons";
import { ICON_COLORS, ICON_SIZES } from "./lists";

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

const TOTAL = Object.values(ICON_CATEGORIES).flatMap((icons) => Object.keys(icons)).length;

type Icons = Record<string, IconComponent>;
type GridProps = { icons: Icons; isDark: boolean; color?: ColorToken };

const Grid = ({ icons, ...card }: GridProps) => (
  <ExampleRow>
    {Object.entries(icons).map(([name, icon]) => (
      <IconCard key={name} name={name} icon={icon} {...card} />
    ))}
  </ExampleRow>
);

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

function ThemedIconExampleContent({ showThemeToggle, iconColor }: ContentProps) {
  const { isDark, toggleTheme } = useTheme();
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

export function ThemedIconExampleScreen({ theme, showThemeToggle = false, iconColor }: Props) {
  const scheme = useColorScheme();
  return (
    <ThemeProvider defaultMode={theme ?? (scheme === "dark" ? "dark" : "light")}>
      <ThemedIconExampleContent showThemeToggle={showThemeToggle} iconColor={iconColor} />
    </ThemeProvider>
  );
}
