/*
 * Builds the chip example screen from short lists of variants, sizes and states.
 * ChipExampleContent assembles a record of titled sections, using withTitle to put a subtitle
 * above each sample block, and passes it to Sections. Chips draws any row of chip props, and
 * ChipGrid combines the lists into the complete grid. There is no state, and presses run an empty
 * handler.
 */
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import ArrowRight from "lucide-react-native/icons/arrow-right";
import { View } from "react-native";
import { Chip, type ChipProps } from "@/components/common/design/Chip";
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
import { Typo } from "@/components/common/design/Typo";

const VARIANTS = ["primary", "outline", "brand"] as const;
const SIZES = ["default", "small"] as const;
const STATES = ["default", "disabled", "loading"] as const;
/**
 * The same variants as VARIANTS with brand moved before outline; it sets the left-to-right order
 * in the size and no-icon sections.
 */
const COMPARED = ["primary", "brand", "outline"] as const;

/**
 * Named after the prop so that the samples can use the onPress shorthand.
 */
const onPress = () => {};
const ICONS = { leftIcon: ArrowLeft, rightIcon: ArrowRight };

/**
 * Index keys suffice because the rows are never reordered.
 */
const Chips = ({ chips }: { chips: ChipProps[] }) => (
  <ExampleRow>
    {chips.map((chip, index) => (
      <Chip key={index} {...chip} />
    ))}
  </ExampleRow>
);

/**
 * Returns an array of keyed views, one per variant. With 3 variants, 2 sizes and 3 states it draws
 * 18 chips, each with both icons.
 */
const ChipGrid = ({ isDark }: { isDark: boolean }) =>
  VARIANTS.map((variant) => (
    <View key={variant}>
      <Caption isDark={isDark}>{`variant="${variant}"`}</Caption>
      {SIZES.map((size) => (
        <View key={size}>
          <Typo size="2xs" weight="regular" style={{ color: isDark ? "#737373" : "#A3A3A3" }}>
            {`size="${size}"`}
          </Typo>
          <Chips
            chips={STATES.map((state) => ({ label: "Text 0", variant, size, state, onPress, ...ICONS }))}
          />
        </View>
      ))}
    </View>
  ));

/**
 * Displayed as text by CodeBlock and not compiled, so it has to be kept in step with the Chip
 * props by hand.
 */
const code = `
import { Chip } from "@orvane/design-system";
import { ArrowLeft, ArrowRight } from "@/assets/icons";

// 기본 사용
<Chip label="Text" onPress={onPress} />

// 변형
<Chip label="Text" variant="primary" />
<Chip label="Text" variant="outline" />
<Chip label="Text" variant="brand" />

// 사이즈
<Chip label="Text" size="default" />
<Chip label="Text" size="small" />

// 비활성화, 로딩
<Chip label="Text" state="disabled" />
<Chip label="Text" state="loading" />

// 라벨에 숫자 포함
<Chip label="Category 12" />

// 아이콘
<Chip label="Text" leftIcon={ArrowLeft} rightIcon={ArrowRight} onPress={onPress} />
`;

/**
 * The key is the caption and the value the base props for a row. Only the default entry has a
 * press handler, and the loading one has no icons either.
 */
const COMPARISONS: Record<string, ChipProps> = {
  "Default State": { label: "Text 5", state: "default", onPress, ...ICONS },
  "Disabled State": { label: "Text 5", state: "disabled", ...ICONS },
  "Loading State": { label: "Text", state: "loading" },
};

function ChipExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  // An inner function so that it can close over isDark; it is called for its elements and not
  // mounted as a component.
  const withTitle = (title: string, content: React.ReactNode) => (
    <>
      <SubSectionTitle title={title} isDark={isDark} />
      {content}
    </>
  );
  // In Variant Comparison, variant and size come after the spread and so override the base chip:
  // "Disabled State" becomes three disabled chips, one per variant. The 36px and 28px in the size
  // captions are typed text, not read from Chip, so a change of chip height needs an edit here
  // too.
  const sections = {
    "All Variants": withTitle("Variant × Size × State 조합 (with icons)", <ChipGrid isDark={isDark} />),
    "Variant Comparison": withTitle(
      "동일 상태에서 변형 비교",
      Object.entries(COMPARISONS).map(([caption, chip]) => (
        <View key={caption}>
          <Caption isDark={isDark}>{caption}</Caption>
          <Chips chips={VARIANTS.map((variant) => ({ ...chip, variant, size: "default" }))} />
        </View>
      )),
    ),
    "Size Comparison": withTitle(
      "Default vs Small",
      SIZES.map((size) => (
        <View key={size}>
          <Caption
            isDark={isDark}
          >{`size="${size}" (height: ${size === "default" ? "36px" : "28px"})`}</Caption>
          <Chips chips={COMPARED.map((variant) => ({ label: "Text 0", variant, size, onPress, ...ICONS }))} />
        </View>
      )),
    ),
    "Without Icons": withTitle(
      "아이콘 없이 텍스트만",
      <Chips chips={COMPARED.map((variant) => ({ label: "Label", variant, size: "default", onPress }))} />,
    ),
    "With Number in Label": withTitle(
      "라벨에 숫자 포함",
      <Chips
        chips={[
          { label: "Category 12", variant: "primary", onPress },
          { label: "Tags 5", variant: "brand", onPress },
          { label: "Items 99", variant: "outline", onPress },
        ]}
      />,
    ),
    "Interactive Demo": withTitle(
      "터치하면 pressed 상태 확인",
      <Chips
        chips={[
          { label: "Press Me", variant: "primary", onPress, ...ICONS },
          { label: "Brand", variant: "brand", onPress, ...ICONS },
        ]}
      />,
    ),
    "Code Example": <CodeBlock code={code} isDark={isDark} />,
  };
  return (
    <ExampleScroll {...props}>
      <Sections sections={sections} isDark={isDark} />
    </ExampleScroll>
  );
}

/**
 * Built once when the module loads, with the showsToggle option turned off.
 */
export const ChipExampleScreen = createExampleScreen(ChipExampleContent, { showsToggle: false });
