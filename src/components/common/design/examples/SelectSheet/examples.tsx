/*
 * Implements the live SelectSheet demos: simple items, rich item content, chip multi-selection, a
 * disabled chip field and an externally controlled sheet. Each example component owns its
 * selection in useState, passes it to SelectSheet.Root and takes changes back through onChange.
 * Selected prints that same state above the field, so the effect of a choice is visible outside
 * the sheet. The language examples share one prebuilt set of items, while the model example
 * composes its own rows with ModelRow.
 */
import { type ReactNode, useState } from "react";
import { Pressable, View } from "react-native";
import { Caption, getFrameColors, LiveExample } from "@/components/common/design/examples/frame/parts";
import type { SelectOption } from "@/components/common/design/Select";
import { SelectSheet } from "@/components/common/design/SelectSheet";
import { Typo } from "@/components/common/design/Typo";
import { View as Box } from "@/components/common/design/View";
import { code } from "./code";

type Props = { isDark: boolean };

const LANGUAGES: SelectOption[] = [
  { label: "한국어", value: "ko" },
  { label: "English", value: "en" },
  { label: "日本語", value: "ja" },
  { label: "中文", value: "zh" },
];
/**
 * id becomes the option value and name its label. Badge texts serve as React keys in ModelRow, so
 * they must not repeat within one model.
 */
const MODELS = [
  { id: "m1", name: "Model Lite", description: "가벼운 대화에 최적화된 모델", badges: ["추천", "Fast"] },
  { id: "m2", name: "Model Pro", description: "복잡한 롤플레이에 적합한 고성능 모델", badges: ["고급"] },
  {
    id: "m3",
    name: "Model Experimental",
    description: "최신 실험 버전. 응답 속도가 느릴 수 있음",
    badges: ["실험"],
  },
];

/**
 * Created once and placed in four of the examples. React elements are immutable descriptions, so
 * the same array can be mounted in several sheets, with each mount getting its own instances.
 */
const items = LANGUAGES.map(({ value, label }) => (
  <SelectSheet.Item key={value} value={value} label={label}>
    <SelectSheet.ItemText>{label}</SelectSheet.ItemText>
    <SelectSheet.ItemIndicator />
  </SelectSheet.Item>
));

/**
 * Accepts a list so that single and multiple modes share it; single mode passes [option]. flatMap
 * drops an undefined choice because it maps to an empty array: [undefined] prints "(none)", while
 * two languages print "한국어, English".
 */
const Selected = ({ choices, isDark }: Props & { choices: (SelectOption | undefined)[] }) => (
  <Caption isDark={isDark}>
    {`Selected: ${choices.flatMap((choice) => choice?.label ?? []).join(", ") || "(none)"}`}
  </Caption>
);

const Column = ({ children }: { children: ReactNode }) => <View style={{ gap: 8 }}>{children}</View>;

export function PrefabExample({ isDark }: Props) {
  // Starts undefined, so the placeholder applies until the first choice.
  const [option, setOption] = useState<SelectOption>();
  return (
    <LiveExample
      title="1. Prefab Item (기본)"
      description="ItemText + ItemIndicator만으로 간단한 선택지를 렌더링"
      code={code.prefab}
      codeInset={12}
      isDark={isDark}
    >
      <Column>
        <Selected choices={[option]} isDark={isDark} />
        <SelectSheet.Root
          currentOption={option}
          placeholder="언어를 선택하세요"
          width={240}
          onChange={setOption}
        >
          <SelectSheet.Trigger />
          <SelectSheet.Content title="언어 선택" subtitle="표시 언어를 선택합니다">
            {items}
          </SelectSheet.Content>
        </SelectSheet.Root>
      </Column>
    </LiveExample>
  );
}

/**
 * Returns a fragment, so the circle and the text column become direct siblings of ItemIndicator
 * inside the item. The circle's radius of 20 is half its 40 size, and its letter is the first
 * character of the name: "Model Lite" gives "M". Spreading a model also passes id, which is not
 * used here.
 */
const ModelRow = ({ name, description, badges }: (typeof MODELS)[number]) => (
  <>
    <Box bg="muted" items="center" justify="center" style={{ width: 40, height: 40, borderRadius: 20 }}>
      <Typo size="sm" weight="bold" fontColor="mutedForeground">
        {name.charAt(0)}
      </Typo>
    </Box>
    <View style={{ flex: 1, gap: 4 }}>
      <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 6 }}>
        <Typo size="sm" weight="medium" fontColor="foreground">
          {name}
        </Typo>
        {badges.map((badge) => (
          <Box key={badge} bg="accent" rounded={4} ph={6} pv={2}>
            <Typo size="xs" weight="medium" fontColor="accentForeground">
              {badge}
            </Typo>
          </Box>
        ))}
      </View>
      <Typo size="xs" weight="regular" fontColor="mutedForeground">
        {description}
      </Typo>
    </View>
  </>
);

/**
 * Shows that an item's children are independent of its value and label. The row draws a
 * description and badges, yet the caption reads just the label of the stored option, which the
 * item declares as the model name.
 */
export function RichChildrenExample({ isDark }: Props) {
  const [option, setOption] = useState<SelectOption>();
  return (
    <LiveExample
      title="2. Rich Custom Item"
      description="children은 자유 — 아바타, 설명, 배지 등 복잡한 구조도 가능"
      code={code.rich}
      codeInset={12}
      isDark={isDark}
    >
      <Column>
        <Selected choices={[option]} isDark={isDark} />
        <SelectSheet.Root
          currentOption={option}
          placeholder="모델을 선택하세요"
          width={280}
          onChange={setOption}
        >
          <SelectSheet.Trigger />
          <SelectSheet.Content title="모델 선택" subtitle="대화에 사용할 AI 모델을 선택합니다">
            {MODELS.map((model) => (
              <SelectSheet.Item key={model.id} value={model.id} label={model.name}>
                <ModelRow {...model} />
                <SelectSheet.ItemIndicator />
              </SelectSheet.Item>
            ))}
          </SelectSheet.Content>
        </SelectSheet.Root>
      </Column>
    </LiveExample>
  );
}

export function ChipModeExample({ isDark }: Props) {
  // The type argument is needed because a bare empty array gives TypeScript no element type to
  // infer. setOptions is handed over directly as onChange, so the array it receives replaces the
  // previous selection as a whole.
  const [options, setOptions] = useState<SelectOption[]>([]);
  return (
    <LiveExample
      title="3. Chip Mode (멀티 선택)"
      description="mode='chip'일 때 Trigger에 Chip 리스트, Sheet에서 토글 선택 (자동 닫힘 없음)"
      code={code.chip}
      codeInset={12}
      isDark={isDark}
    >
      <Column>
        <Selected choices={options} isDark={isDark} />
        <SelectSheet.Root
          mode="chip"
          currentOptions={options}
          placeholder="언어를 여러 개 선택"
          width={320}
          onChange={setOptions}
        >
          <SelectSheet.Trigger />
          <SelectSheet.Content title="지원 언어">{items}</SelectSheet.Content>
        </SelectSheet.Root>
      </Column>
    </LiveExample>
  );
}

/**
 * Makes an unwanted change visible in two ways: a call to onChange would raise the counter, and a
 * changed list would alter the caption. The handler is therefore fully wired even though the field
 * is disabled.
 */
export function DisabledChipModeExample({ isDark }: Props) {
  // Starts with "한국어" and "English" so that there are chips to press; an empty selection would
  // leave nothing to test.
  const [options, setOptions] = useState(LANGUAGES.slice(0, 2));
  const [count, setCount] = useState(0);
  return (
    <LiveExample
      title="4. Disabled Chip Mode (X press 바이패스 방지)"
      description="disabled 시 Chip X 아이콘을 눌러도 선택값이 유지되어야 함 (onChange 미발화)"
      code={code.disabled}
      codeInset={12}
      isDark={isDark}
    >
      <Column>
        <Selected choices={options} isDark={isDark} />
        <Caption isDark={isDark}>{`onChange 호출 횟수: ${count} (0이어야 정상)`}</Caption>
        <SelectSheet.Root
          disabled
          mode="chip"
          currentOptions={options}
          width={320}
          onChange={(next) => {
            // Counts from the latest state rather than the rendered value, so several calls in one
            // batch are all included.
            setCount((known) => known + 1);
            // Stores the new list as well. Ignoring it would keep the chips in place regardless
            // and hide a change that got through.
            setOptions(next);
          }}
        >
          <SelectSheet.Trigger />
          <SelectSheet.Content title="지원 언어">{items}</SelectSheet.Content>
        </SelectSheet.Root>
      </Column>
    </LiveExample>
  );
}

/**
 * The outside button and the sheet share one open flag. The button flips it, and onOpenChange
 * writes to it as well, so when the sheet reports opening or closing the next button press starts
 * from the right state. Without that handler, the flag could not follow changes coming from the
 * sheet.
 */
export function ControlledExample({ isDark }: Props) {
  const [option, setOption] = useState<SelectOption>();
  // Kept apart from the selection: choosing an option goes through onChange and does not set this
  // flag here. Closing depends on what the sheet reports through onOpenChange.
  const [isOpen, setOpen] = useState(false);
  // Reuses the frame's toggle colours, so the button follows the theme along with the surrounding
  // example frame.
  const { toggle } = getFrameColors(isDark);
  return (
    <LiveExample
      title="5. Controlled isOpen"
      description="isOpen prop으로 외부에서 열림 상태를 제어 (controlled mode)"
      code={code.controlled}
      codeInset={12}
      isDark={isDark}
    >
      <Column>
        <Pressable
          accessibilityRole="button"
          onPress={() => setOpen(!isOpen)}
          style={({ pressed }) => ({
            alignSelf: "flex-start",
            paddingHorizontal: 16,
            paddingVertical: 10,
            borderRadius: 8,
            borderWidth: 1,
            backgroundColor: toggle.background,
            borderColor: toggle.border,
            opacity: pressed ? 0.7 : 1,
          })}
        >
          <Typo size="sm" weight="medium" leading="none" style={{ color: toggle.text }}>
            외부 버튼으로 Sheet 열기
          </Typo>
        </Pressable>
        <SelectSheet.Root
          currentOption={option}
          placeholder="언어를 선택하세요"
          width={240}
          isOpen={isOpen}
          onOpenChange={setOpen}
          onChange={setOption}
        >
          <SelectSheet.Trigger />
          <SelectSheet.Content title="언어 선택">{items}</SelectSheet.Content>
        </SelectSheet.Root>
      </Column>
    </LiveExample>
  );
}
