/*
 * Builds the checkbox example screen: fixed samples of each look first, then samples that respond
 * to presses. The fixed part is driven by CASES and BOXES, whose positions give the numbers in the
 * captions. The interactive showcases keep their own useState, so ticking a box in one leaves the
 * others alone. CheckboxExampleContent gathers them as titled sections and passes isDark down to
 * each.
 */
import { useState } from "react";
import { View } from "react-native";
import {
  Checkbox,
  CheckboxButton,
  CheckboxGroup,
  CheckboxItem,
  type CheckboxProps,
} from "@/components/common/design/Checkbox";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { Sections, SubSectionTitle } from "@/components/common/design/examples/frame/parts";
import { Typo } from "@/components/common/design/Typo";

/**
 * The text serves as caption and as React key, so it must be unique within its group; the other
 * fields go straight to Checkbox.
 */
type Case = { text: string } & Pick<CheckboxProps, "checked" | "disabled" | "destructive">;

/** Grouped by heading, numbered through. */
const CASES: Record<string, Case[]> = {
  "Default (enabled, non-destructive)": [
    { text: "unchecked" },
    { text: "checked", checked: true },
    { text: "intermediate", checked: "intermediate" },
  ],
  Disabled: [
    { text: "disabled + unchecked", disabled: true },
    { text: "disabled + checked", disabled: true, checked: true },
    { text: "disabled + intermediate", disabled: true, checked: "intermediate" },
  ],
  "Destructive (error)": [
    { text: "destructive + unchecked", destructive: true },
    { text: "destructive + checked", destructive: true, checked: true },
  ],
};

/**
 * The order sets the numbers in the captions: B1 is unchecked, B2 intermediate, B3 checked.
 */
const BOXES: CheckboxProps["checked"][] = [false, "intermediate", true];

const getLabelColor = (isDark: boolean) => (isDark ? "#A0A0A0" : "#737373");

const CaseLabel = ({ label, isDark }: { label: string; isDark: boolean }) => (
  <Typo size="xs" weight="regular" style={{ color: getLabelColor(isDark) }}>
    {label}
  </Typo>
);

type Props = { isDark: boolean };

/**
 * Draws every case under its group heading, with a caption made from the tag, a running number and
 * the text. The number carries on across groups: "disabled + checked" is at index 4 of the flat
 * list, so with tag "C" it reads "C5 · disabled + checked".
 */
function VariantShowcase({
  isDark,
  tag,
  variant,
}: Props & { tag: string; variant?: CheckboxProps["variant"] }) {
  // flat() copies references, not objects, so the indexOf below finds each case by identity.
  // Cloning the cases on the way would give -1 and number them all 0.
  const all = Object.values(CASES).flat();
  return Object.entries(CASES).map(([title, cases]) => (
    <View key={title} style={{ marginBottom: 20 }}>
      <SubSectionTitle title={title} isDark={isDark} />
      {cases.map((each) => {
        // Takes the caption text out so that only real Checkbox props are spread below.
        const { text, ...props } = each;
        return (
          <View key={text} style={{ gap: 6, marginBottom: 12 }}>
            <CaseLabel label={`${tag}${all.indexOf(each) + 1} · ${text}`} isDark={isDark} />
            <Checkbox variant={variant} label="Label" description="Description" {...props} />
          </View>
        );
      })}
    </View>
  ));
}

const CardVariantShowcase = (props: Props) => <VariantShowcase {...props} tag="C" variant="card" />;
/**
 * No variant is passed here, so the look is left to Checkbox itself.
 */
const PlainVariantShowcase = (props: Props) => <VariantShowcase {...props} tag="P" />;

/**
 * "intermediate" has to be tested first: it is a non-empty string and would otherwise count as
 * truthy and read "checked". Both false and undefined give "unchecked".
 */
const toText = (checked: CheckboxProps["checked"]) =>
  checked === "intermediate" ? checked : checked ? "checked" : "unchecked";

function CheckboxButtonShowcase({ isDark }: Props) {
  // A plain function called during render, not a component. Only the enabled row is numbered, so
  // the middle box reads "B2 · intermediate" there and just "intermediate" in the disabled row.
  // String(checked) turns the mixed boolean and string values into distinct keys.
  const row = (disabled: boolean) => (
    <View style={{ flexDirection: "row", gap: 12, marginBottom: 20 }}>
      {BOXES.map((checked, index) => (
        <View key={String(checked)} style={{ flex: 1, alignItems: "center", gap: 6 }}>
          <CheckboxButton checked={checked} disabled={disabled} />
          <CaseLabel label={`${disabled ? "" : `B${index + 1} · `}${toText(checked)}`} isDark={isDark} />
        </View>
      ))}
    </View>
  );
  return (
    <>
      {row(false)}
      <SubSectionTitle title="Disabled (opacity 50%)" isDark={isDark} />
      {row(true)}
    </>
  );
}

const LONG_LABEL = "아주 긴 라벨이 줄바꿈되는지 확인하기 위한 체크박스 예시 케이스입니다";
const LONG_DESCRIPTION =
  "설명 텍스트는 여러 줄에 걸쳐 표시될 수 있으며, 작은 글자와 paragraph leading(line height 1.5)으로 그려집니다. 컨텐츠는 부모의 너비에 맞춰 함께 줄어들기 때문에 좁은 화면에서도 넘치지 않습니다. 디자인 시안의 고정 width는 참고용일 뿐이며, Checkbox는 언제나 parent의 width를 따라갑니다.";

/**
 * Returns a style object, so it can be handed to Typo as it is.
 */
const getInk = (isDark: boolean) => ({ color: isDark ? "#FAFAFA" : "#09090B" });

/**
 * Shows content passed as children in place of the label prop, which is why each Checkbox is given
 * an accessibilityLabel. The explicit {" "} keeps the space before the nested bold word, since JSX
 * drops whitespace around a line break.
 */
function ChildrenShowcase({ isDark }: Props) {
  // Two separate states, one starting off and one on, so the samples first appear in different
  // states and toggle independently.
  const [isPlainOn, setPlainOn] = useState(false);
  const [isCardOn, setCardOn] = useState(true);
  const ink = getInk(isDark);
  return (
    <View style={{ gap: 8 }}>
      <CaseLabel label="Plain · children 으로 커스텀 라벨 렌더" isDark={isDark} />
      <Checkbox accessibilityLabel="커스텀 라벨" checked={isPlainOn} onCheckedChange={setPlainOn}>
        <Typo size="sm" weight="medium" style={ink}>
          커스텀{" "}
          <Typo size="sm" weight="bold" style={ink}>
            라벨
          </Typo>
        </Typo>
      </Checkbox>
      <CaseLabel label="Card · children 슬롯" isDark={isDark} />
      <Checkbox
        variant="card"
        accessibilityLabel="Custom Content"
        checked={isCardOn}
        onCheckedChange={setCardOn}
      >
        <Typo size="sm" weight="medium" style={ink}>
          Custom Content
        </Typo>
        <Typo size="xs" weight="regular" style={{ color: getLabelColor(isDark) }}>
          children 으로 자유롭게 구성 가능
        </Typo>
      </Checkbox>
    </View>
  );
}

/**
 * Controlled sample with text long enough to wrap; the state lives here so that the box can be
 * toggled while wrapped.
 */
function LongTextShowcase({ isDark }: Props) {
  const [isOn, setOn] = useState(false);
  return (
    <View style={{ gap: 8 }}>
      <CaseLabel label="Card · 긴 라벨 + 긴 설명 줄바꿈" isDark={isDark} />
      <Checkbox
        variant="card"
        label={LONG_LABEL}
        description={LONG_DESCRIPTION}
        checked={isOn}
        onCheckedChange={setOn}
      />
    </View>
  );
}

const OPTIONS = { a: "옵션 A", b: "옵션 B", c: "옵션 C" };
/**
 * The keys of OPTIONS, so a new option is picked up by the select-all count without another edit.
 */
const ALL = Object.keys(OPTIONS);

/**
 * Each object is passed whole as a CheckboxItem's item; "option1" must keep its value because the
 * group names it in defaultItems.
 */
const CARDS = [
  { value: "option1", label: "옵션 1", description: "첫 번째 카드 옵션" },
  { value: "option2", label: "옵션 2", description: "두 번째 카드 옵션" },
  { value: "option3", label: "옵션 3", description: "비활성화된 옵션", disabled: true },
];
/**
 * Gives items such as { value: "2", label: "Item 2" }.
 */
const ROW = ["1", "2", "3"].map((value) => ({ value, label: `Item ${value}` }));

/**
 * A parent box over three child boxes, all derived from one array of selected keys. The parent has
 * no state of its own, so it cannot drift from the children.
 */
function SelectAll() {
  // Holds keys in the order they were ticked. Updates build a new array by spread or filter, which
  // matters because ALL itself can be the current state and must not be mutated.
  const [selected, setSelected] = useState(["a"]);
  // False when nothing is selected, otherwise "intermediate"; the full-length test comes before
  // it. Lengths of 0, 1 and 3 give the parent false, "intermediate" and true. Comparing lengths is
  // enough only while selected holds no duplicates.
  const some = selected.length > 0 && "intermediate";
  return (
    <View style={{ gap: 12 }}>
      <Checkbox
        label="전체 선택"
        checked={selected.length === ALL.length || some}
        onCheckedChange={(isOn) => setSelected(isOn ? ALL : [])}
      />
      <View style={{ gap: 12, paddingLeft: 24 }}>
        {Object.entries(OPTIONS).map(([key, label]) => (
          <Checkbox
            key={key}
            label={label}
            checked={selected.includes(key)}
            onCheckedChange={(isOn) =>
              setSelected(isOn ? [...selected, key] : selected.filter((each) => each !== key))
            }
          />
        ))}
      </View>
    </View>
  );
}

/**
 * SelectAll manages its selection by hand, while the two CheckboxGroup samples are given no
 * selection state from here, only a starting item in the card one.
 */
const CheckboxGroupShowcase = ({ isDark }: { isDark: boolean }) => (
  <View style={{ gap: 24 }}>
    <View>
      <SubSectionTitle title="전체 선택 (Plain + intermediate)" isDark={isDark} />
      <SelectAll />
    </View>
    <View>
      <SubSectionTitle title="CheckboxGroup (Card itemVariant)" isDark={isDark} />
      <CheckboxGroup itemVariant="card" defaultItems={["option1"]}>
        {CARDS.map((item) => (
          <CheckboxItem key={item.value} item={item} />
        ))}
      </CheckboxGroup>
    </View>
    <View>
      <SubSectionTitle title="CheckboxGroup (Row · Plain)" isDark={isDark} />
      <CheckboxGroup row gap={16} itemVariant="plain">
        {ROW.map((item) => (
          <CheckboxItem key={item.value} item={item} />
        ))}
      </CheckboxGroup>
    </View>
  </View>
);

/**
 * The ranges in the titles are typed by hand: CASES has 3 + 3 + 2 = 8 entries and BOXES has 3.
 * Adding a case means updating C1~C8 and P1~P8 as well.
 */
const CheckboxExampleContent = (props: ExampleContentProps) => (
  <ExampleScroll {...props} toggleLook="filled">
    <Sections
      isDark={props.isDark}
      lineOpacity={1}
      sections={{
        "Card Variant (C1~C8)": <CardVariantShowcase isDark={props.isDark} />,
        "Plain Variant (P1~P8)": <PlainVariantShowcase isDark={props.isDark} />,
        "CheckboxButton atom (B1~B3)": <CheckboxButtonShowcase isDark={props.isDark} />,
        "Children Slot": <ChildrenShowcase isDark={props.isDark} />,
        "Long Text Wrap": <LongTextShowcase isDark={props.isDark} />,
        CheckboxGroup: <CheckboxGroupShowcase isDark={props.isDark} />,
      }}
    />
  </ExampleScroll>
);

/**
 * Created once at module load, so the component keeps its identity between renders.
 */
export const CheckboxExampleScreen = createExampleScreen(CheckboxExampleContent);
