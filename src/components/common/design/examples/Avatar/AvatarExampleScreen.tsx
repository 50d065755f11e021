/*
 * Shows `Avatar` in its sizes, shapes, types and special cases on one scrolling screen. Most cases
 * are data: `GROUPS` maps a section's name to titled rows of avatar props, and `Row` draws each
 * row. `AvatarExampleContent` puts these sections between the size table and the code sample, and
 * passes `isDark` on to the titles, labels and code block.
 */
import { StyleSheet, View } from "react-native";
import { Avatar, type AvatarProps } from "@/components/common/design/Avatar";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import {
  CodeBlock,
  getFrameColors,
  Sections,
  SubSectionTitle,
} from "@/components/common/design/examples/frame/parts";
import { Typo } from "@/components/common/design/Typo";
import { DEFAULT_ONBOARDING_IMAGE_URL } from "@/services/links/images";

/**
 * `alignSelf` keeps the chip as wide as its text instead of stretching it across the label column.
 */
const sizeLabelStyles = StyleSheet.create({
  chip: {
    alignSelf: "flex-start",
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    borderWidth: StyleSheet.hairlineWidth,
  },
});

/**
 * Borrows the code block's background and border, so the chip follows the theme along with it.
 */
function SizeLabel({ label, isDark }: { label: string; isDark: boolean }) {
  const { code, description } = getFrameColors(isDark);
  return (
    <View style={[sizeLabelStyles.chip, { backgroundColor: code.background, borderColor: code.border }]}>
      <Typo size="2xs" weight="medium" style={{ color: description }}>
        {label}
      </Typo>
    </View>
  );
}

/**
 * Only displayed, never run or type-checked, so a change to the props of `Avatar` has to be copied
 * here by hand.
 */
const code = `
import { Avatar } from "@orvane/design-system";

// 기본 사용 (이미지)
<Avatar size="md" shape="Circle" source={{ uri }} />

// Fallback (Square, Rectangle은 로고 표시)
<Avatar type="Fallback" size="lg" shape="Square" />
<Avatar type="Fallback" size="lg" shape="Rectangle" />

// 2:3 비율
<Avatar size="4xl" shape="Rectangle" source={{ uri }} />

// 타비오 오리지널 마커 (Square, Rectangle만 가능)
<Avatar size="4xl" shape="Square" source={{ uri }} badge />
<Avatar size="4xl" shape="Rectangle" source={{ uri }} badge />

// 이미지 블러 (이미지가 있는 Rectangle만 가능)
<Avatar size="4xl" shape="Rectangle" source={{ uri }} imageBlur />

// 사이즈: xs(24) sm(32) md(40) lg(48) xl(56) 2xl(64) 4xl(96) 6xl(128) 99xl(192)
`;

/**
 * The order here is the order on screen. `as const` makes the entries a union of literals, from
 * which `some` takes the type of its sizes.
 */
const SIZES = ["xs", "sm", "md", "lg", "xl", "2xl", "4xl", "6xl", "99xl"] as const;
const SHAPES = ["Circle", "Square", "Rectangle"] as const;
const SAMPLE = { uri: DEFAULT_ONBOARDING_IMAGE_URL };
/**
 * `.example` is a reserved domain that does not resolve, so loading this image fails and the error
 * case can be seen.
 */
const MISSING = { uri: "https://missing.example/avatar.jpg" };

/**
 * `beside` sets the bottom margin back to 0, because the `sized` line around it already adds 20.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12, marginBottom: 20 },
  sized: { flexDirection: "row", alignItems: "center", marginBottom: 20 },
  label: { width: 44 },
  beside: { flex: 1, marginBottom: 0 },
});

/**
 * The index serves as key because a row can repeat a shape or size; the rows are fixed when the
 * module loads, so positions never shift.
 */
const Row = ({ avatars }: { avatars: AvatarProps[] }) => (
  <View style={styles.row}>
    {avatars.map((avatar, index) => (
      <Avatar key={index} {...avatar} />
    ))}
  </View>
);

type Group = { title: string; rows: AvatarProps[][] };

/**
 * One avatar for each of the nine sizes. The given props are spread last, so a `source` or `size`
 * among them would replace the default.
 */
const allSizes = (props: AvatarProps) => SIZES.map((size) => ({ size, source: SAMPLE, ...props }));
/**
 * Unlike `allSizes` it adds no image, so rows that need one pass `source` themselves.
 */
const some = (sizes: readonly (typeof SIZES)[number][], props: AvatarProps) =>
  sizes.map((size) => ({ size, ...props }));
/**
 * Also paired with `SHAPES` by index: Circle gets "md", Square "lg" and Rectangle "xl". A fourth
 * shape would find no size here, so the two lists have to keep the same length.
 */
const MIDDLE = ["md", "lg", "xl"] as const;

/**
 * Sections appear in the order of these keys. Titles serve as React keys, so they have to differ
 * within a section. The fallback group shows how rows can vary by shape: three sizes for Circle
 * and four each for Square and Rectangle, 11 avatars in all.
 */
const GROUPS: Record<string, Group[]> = {
  "Shape Variants": SHAPES.map((shape) => ({ title: shape, rows: [allSizes({ shape })] })),
  "Type Variants": [
    {
      title: "Image Type (1px border 적용)",
      rows: SHAPES.map((shape) => some(MIDDLE, { type: "Image", shape, source: SAMPLE })),
    },
    {
      title: "Fallback Type (Circle: 빈 원, Square/Rectangle: Tavio_Logo)",
      rows: SHAPES.map((shape) =>
        some(shape === "Circle" ? MIDDLE : [...MIDDLE, "2xl"], { type: "Fallback", shape }),
      ),
    },
    {
      title: "Without Source (Auto Fallback)",
      rows: [SHAPES.map((shape, index) => ({ shape, size: MIDDLE[index] }))],
    },
  ],
  "Badge (타비오 오리지널 마커)": [
    {
      title: "Square + badge (4xl · 6xl · 99xl 에서만 렌더, 그 외 미렌더)",
      rows: [allSizes({ shape: "Square", badge: true })],
    },
    {
      title: "Rectangle + badge (4xl · 6xl · 99xl 에서만 렌더, 그 외 미렌더)",
      rows: [allSizes({ shape: "Rectangle", badge: true })],
    },
    {
      title: "Circle + badge (무시됨)",
      rows: [some(["md", "xl", "4xl"], { shape: "Circle", source: SAMPLE, badge: true })],
    },
    {
      title: "Fallback + badge",
      rows: [
        [
          { type: "Fallback", size: "lg", shape: "Square", badge: true },
          { type: "Fallback", size: "4xl", shape: "Rectangle", badge: true },
          { type: "Fallback", size: "6xl", shape: "Rectangle", badge: true },
        ],
      ],
    },
  ],
  "Image Blur Overlay": [
    {
      title: "Rectangle + Image + imageBlur",
      rows: [allSizes({ shape: "Rectangle", imageBlur: true })],
    },
    {
      title: "Rectangle + imageBlur + badge (조합)",
      rows: [
        some(["4xl", "6xl", "99xl"], { shape: "Rectangle", source: SAMPLE, imageBlur: true, badge: true }),
      ],
    },
    {
      title: "Circle/Square + imageBlur (무시됨 — 렌더링 없음)",
      rows: [
        [{ shape: "Circle" }, { shape: "Square" }].map(
          (props) => ({ ...props, size: "xl", source: SAMPLE, imageBlur: true }) as AvatarProps,
        ),
      ],
    },
  ],
  "Error Handling": [
    {
      title: "Error Handling (Invalid URL → Fallback)",
      rows: [
        SHAPES.map((shape, index) => ({
          shape,
          size: MIDDLE[index],
          source: MISSING,
          fallbackOnError: true,
        })),
      ],
    },
  ],
};

/**
 * One line per size with the three shapes side by side, 9 * 3 = 27 avatars, so shapes of the same
 * size can be compared directly.
 */
const SizeVariants = ({ isDark }: { isDark: boolean }) => (
  <>
    <SubSectionTitle title="Circle / Square / Rectangle" isDark={isDark} />
    {SIZES.map((size) => (
      <View key={size} style={styles.sized}>
        <View style={styles.label}>
          <SizeLabel label={size} isDark={isDark} />
        </View>
        <View style={[styles.row, styles.beside]}>
          {SHAPES.map((shape) => (
            <Avatar key={shape} size={size} shape={shape} source={SAMPLE} />
          ))}
        </View>
      </View>
    ))}
  </>
);

function AvatarExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  // Turns each section into a pair of name and elements, which `Object.fromEntries` below makes an
  // object again. This happens during render because the titles need `isDark`.
  const groups = Object.entries(GROUPS).map(([section, rows]) => [
    section,
    rows.map(({ title, rows: lines }) => (
      <View key={title}>
        <SubSectionTitle title={title} isDark={isDark} />
        {lines.map((avatars, index) => (
          <Row key={index} avatars={avatars} />
        ))}
      </View>
    )),
  ]);
  // Property order sets the order on screen. A key in `GROUPS` named like one of the two fixed
  // sections would collide with it: the later entry wins.
  const sections = {
    "Size Variants": <SizeVariants isDark={isDark} />,
    ...Object.fromEntries(groups),
    "Code Example": <CodeBlock code={code} isDark={isDark} />,
  };
  return (
    <ExampleScroll {...props}>
      <Sections sections={sections} isDark={isDark} />
    </ExampleScroll>
  );
}

export const AvatarExampleScreen = createExampleScreen(AvatarExampleContent);
