/*
 * Builds the badge example screen out of constant tables of badge props. BadgeExampleContent
 * receives isDark, fills a record of titled sections and hands it to Sections inside the scroll
 * frame. Rows go through Badges, which merges props shared by a row with those of each badge;
 * BadgeRow sits on top of it for the size and type grid. Nothing here holds state, so the output
 * depends on the incoming props alone.
 */
import Bell from "lucide-react-native/icons/bell";
import Heart from "lucide-react-native/icons/heart";
import { View } from "react-native";
import { Badge, type BadgeProps } from "@/components/common/design/Badge";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import {
  Caption,
  CodeBlock,
  ExampleRow,
  Sections,
  SubSectionTitle,
} from "@/components/common/design/examples/frame/parts";

/**
 * Order matters: the Size Comparison section takes the first three entries by position, so
 * "number" has to stay last.
 */
const SIZES = ["large", "medium", "small", "number"] as const;
const TYPES = ["primary", "secondary", "outline", "brand"] as const;
/**
 * Spread into badge props wherever both icons are wanted, so one edit changes all those samples.
 */
const ICONS = { leftIcon: Heart, rightIcon: Bell };

const NUMBERS: BadgeProps[] = [
  { label: 1, type: "primary" },
  { label: 99, type: "primary" },
  { label: "99+", type: "brand" },
  { label: "NEW", type: "secondary" },
];
/**
 * Each inner array becomes one row, drawn at medium size.
 */
const WITH_ICONS: BadgeProps[][] = [
  [
    { label: "Left Only", type: "primary", leftIcon: Heart },
    { label: "Right Only", type: "primary", rightIcon: Bell },
    { label: "Both", type: "primary", ...ICONS },
  ],
  [
    { label: "Secondary", type: "secondary", ...ICONS },
    { label: "Brand", type: "brand", ...ICONS },
  ],
];
/**
 * The labels double as React keys in the Long Labels section, so they must differ from each other.
 */
const LONG: BadgeProps[] = [
  { label: "짧은", type: "primary" },
  { label: "중간 길이 라벨", type: "secondary" },
  { label: "아주 긴 라벨 텍스트 예시입니다", type: "brand" },
];

const code = `
import { Badge } from "@orvane/design-system";
import { HeartStroke } from "@/assets/icons";

// 기본 사용
<Badge label="Label" />

// 사이즈
<Badge size="large" label="Label" />
<Badge size="number" label={8} />

// 타입
<Badge type="brand" label="Label" />

// 아이콘
<Badge label="Label" leftIcon={HeartStroke} rightIcon={HeartStroke} />
`;

/**
 * Shared props are spread first and the badge's own second, so a field set on the badge wins.
 * Index keys are enough because the lists keep their order between renders.
 */
const Badges = ({ badges, ...shared }: { badges: BadgeProps[] } & BadgeProps) => (
  <ExampleRow>
    {badges.map((badge, index) => (
      <Badge key={index} {...shared} {...badge} />
    ))}
  </ExampleRow>
);

/**
 * Draws one type across the sizes. The "number" size gets the label 8 and no icons, while the
 * other three get "Label" with both icons, so type "brand" gives four brand badges.
 */
const BadgeRow = ({ type, isDark }: { type: (typeof TYPES)[number]; isDark: boolean }) => (
  <Badges
    type={type}
    isDark={isDark}
    badges={SIZES.map((size) =>
      size === "number" ? { size, label: 8 } : { size, label: "Label", ...ICONS },
    )}
  />
);

function BadgeExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  // Each key is a section title and each value its content; a new section only needs a new entry
  // here.
  const sections = {
    "All Variants": (
      <>
        <SubSectionTitle title="Size × Type 조합" isDark={isDark} />
        {TYPES.map((type) => (
          <View key={type}>
            <Caption isDark={isDark}>{`type="${type}"`}</Caption>
            <BadgeRow type={type} isDark={isDark} />
          </View>
        ))}
      </>
    ),
    "Size Comparison": (
      <>
        <SubSectionTitle title="텍스트만 있는 Badge" isDark={isDark} />
        {SIZES.slice(0, 3).map((size) => (
          <View key={size}>
            <Caption isDark={isDark}>{`size="${size}"`}</Caption>
            <Badges size={size} isDark={isDark} badges={TYPES.map((type) => ({ type, label: type }))} />
          </View>
        ))}
      </>
    ),
    "Number Badges": (
      <>
        <SubSectionTitle title="알림 카운트용 Pill 형태" isDark={isDark} />
        <Badges size="number" isDark={isDark} badges={TYPES.map((type) => ({ type, label: 8 }))} />
        <Badges size="number" isDark={isDark} badges={NUMBERS} />
      </>
    ),
    "With Icons": (
      <>
        <SubSectionTitle title="SVG 아이콘 사용" isDark={isDark} />
        {WITH_ICONS.map((badges, index) => (
          <Badges key={index} size="medium" isDark={isDark} badges={badges} />
        ))}
      </>
    ),
    "Long Labels": (
      <>
        <SubSectionTitle title="텍스트 길이에 따른 자동 확장" isDark={isDark} />
        <View style={{ gap: 8, alignItems: "flex-start" }}>
          {LONG.map((badge) => (
            <Badge key={badge.label} size="medium" isDark={isDark} {...badge} />
          ))}
        </View>
      </>
    ),
    "Code Example": <CodeBlock code={code} isDark={isDark} />,
  };
  return (
    <ExampleScroll {...props}>
      <Sections sections={sections} isDark={isDark} />
    </ExampleScroll>
  );
}

export const BadgeExampleScreen = createExampleScreen(BadgeExampleContent, { showsToggle: false });
