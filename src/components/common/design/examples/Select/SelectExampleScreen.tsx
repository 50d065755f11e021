/*
 * Assembles the Select demo screen from a table of examples. Each table entry pairs a title,
 * description and code snippet with a draw function that returns the live demo for the current
 * theme. LIST converts the entries into components once at module load, wrapping the drawn demo in
 * LiveExample, and ExampleList receives those components. Selection state lives in LiveSelect and
 * LiveChipSelect, so the table itself stays plain data plus stateless functions.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleList,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { Caption, getFrameColors, LiveExample } from "@/components/common/design/examples/frame/parts";
import { Typo } from "@/components/common/design/Typo";
import { code } from "./code";
import {
  ICON_OPTIONS,
  LANGUAGES,
  LAST_DISABLED,
  LiveChipSelect,
  LiveSelect,
  OPTIONS,
  PROMPTS,
  SETTINGS,
  TAGS,
} from "./LiveSelect";

const FIRST_TWO = OPTIONS.slice(0, 2);

/**
 * Heading and optional remark placed above a demo field, passed as children to the live selects.
 * The title colour comes from getFrameColors for the theme in use.
 */
function Notes({ title, note, isDark }: { title: string; note?: string; isDark: boolean }) {
  return (
    <>
      <Typo size="xs" weight="bold" style={{ color: getFrameColors(isDark).title }}>
        {title}
      </Typo>
      {note && (
        <Caption weight="regular" isDark={isDark}>
          {note}
        </Caption>
      )}
    </>
  );
}

/**
 * draw is a plain function called during rendering, not a component. A hook used directly inside
 * it would belong to the SelectExample that calls it, so stateful parts are better kept in child
 * components.
 */
type Example = { title: string; description: string; code: string; draw: (isDark: boolean) => ReactNode };

/**
 * The numbers are part of the title text and are not derived from position, so moving an entry
 * does not renumber it. Each code value is a separate string that must be kept in step with its
 * draw function by hand.
 */
const EXAMPLES: Example[] = [
  {
    title: "0. Initial Value Label Test",
    description: "currentOption/currentOptions로 초기 라벨이 바로 표시되는지 확인",
    code: code.initial,
    // The starting values must match the notes: LANGUAGES[0] is labelled "한국어", and the first two
    // TAGS are "태그 1" and "태그 2".
    draw: (isDark) => (
      <>
        <LiveSelect options={LANGUAGES} start={LANGUAGES[0]} width={200} isDark={isDark}>
          <Notes
            title="Single Select (currentOption)"
            note={'✅ currentOption.label로 즉시 "한국어" 표시'}
            isDark={isDark}
          />
        </LiveSelect>
        <LiveChipSelect options={TAGS} start={TAGS.slice(0, 2)} width={300} isDark={isDark}>
          <Notes
            title="Multiple Select (currentOptions)"
            note={'✅ currentOptions로 Chip에 "태그 1", "태그 2" 즉시 표시'}
            isDark={isDark}
          />
        </LiveChipSelect>
      </>
    ),
  },
  {
    title: "1. Basic Single Select",
    description: "가장 기본적인 단일 선택 Select",
    code: code.basic,
    // No start is given, so the placeholder and the "(none)" caption show first. The list ends
    // with a disabled fourth option.
    draw: (isDark) => (
      <LiveSelect
        isNamed
        options={LAST_DISABLED}
        placeholder="Select an option"
        width={200}
        isDark={isDark}
      />
    ),
  },
  {
    title: "2. With Icon",
    description: "아이콘이 포함된 옵션 - Select.ItemIcon 사용",
    code: code.icon,
    // slice(0, 3) leaves out heart_outline; the helper-pattern example further down uses the full
    // list of four.
    draw: (isDark) => (
      <LiveSelect
        isNamed
        options={ICON_OPTIONS.slice(0, 3)}
        start={ICON_OPTIONS[0]}
        width={180}
        isDark={isDark}
      />
    ),
  },
  {
    title: "3. Multiple Select",
    description: "멀티 선택 - Chip으로 선택 항목 표시",
    code: code.multiple,
    // Starts with "Setting 1" and "Setting 2" chosen, leaving two more of the four to add.
    draw: (isDark) => (
      <LiveChipSelect
        isNamed
        options={SETTINGS}
        start={SETTINGS.slice(0, 2)}
        placeholder="Select tags"
        width={350}
        isDark={isDark}
      />
    ),
  },
  {
    title: "4. Trigger Sizes",
    description: "Default: 40px, Small: 32px",
    code: code.sizes,
    // The default-size field has no start, so it shows a placeholder, while the small one starts
    // on an option with an icon.
    draw: (isDark) => (
      <>
        <LiveSelect
          options={PROMPTS}
          size="default"
          placeholder="1:1 Role-Playing Prompt"
          width={280}
          isDark={isDark}
        >
          <Notes
            title="Default (height: 40px)"
            note="배경: bgInput30, border: input, font-weight: medium"
            isDark={isDark}
          />
        </LiveSelect>
        <LiveSelect
          options={ICON_OPTIONS.slice(0, 2)}
          start={ICON_OPTIONS[0]}
          size="small"
          width={150}
          isDark={isDark}
        >
          <Notes
            title="Small (height: 32px) with Icon"
            note="선택된 옵션의 아이콘 표시, left icon color: lineGray2"
            isDark={isDark}
          />
        </LiveSelect>
      </>
    ),
  },
  {
    title: "6. Disabled State",
    description: "비활성화된 Select - 클릭 불가 & disabled chip 삭제 바이패스 방지",
    code: code.disabled,
    // The chip demo turns on both the caption and the call counter. If a press on a chip's X
    // reached onChange while disabled, the count would leave 0 and the new selection would show in
    // the caption.
    draw: (isDark) => (
      <>
        <LiveSelect
          disabled
          options={OPTIONS.slice(0, 1)}
          start={OPTIONS[0]}
          placeholder="Disabled Select"
          width={200}
          isDark={isDark}
        >
          <Notes title="Single Disabled" isDark={isDark} />
        </LiveSelect>
        <LiveChipSelect
          disabled
          isNamed
          isCounted
          options={TAGS.slice(0, 2)}
          start={TAGS.slice(0, 2)}
          width={300}
          isDark={isDark}
        >
          <Notes
            title="Chip Mode Disabled (X press 바이패스 방지)"
            note="Chip의 X 아이콘을 눌러도 선택값이 유지되어야 함 (onChange 미발화)"
            isDark={isDark}
          />
        </LiveChipSelect>
      </>
    ),
  },
  {
    title: "7. Error State",
    description: "error=true일 때 border를 destructive 색상으로 표시",
    code: code.error,
    // Same options and error flag twice, without and with a value. OPTIONS[1] is the very object
    // held at FIRST_TWO[1], so the starting option belongs to the list.
    draw: (isDark) => (
      <>
        <LiveSelect error options={FIRST_TWO} placeholder="Select an option" width={200} isDark={isDark}>
          <Notes title="Enabled + Error (placeholder)" isDark={isDark} />
        </LiveSelect>
        <LiveSelect error options={FIRST_TWO} start={OPTIONS[1]} width={200} isDark={isDark}>
          <Notes title="Filled + Error (with value)" isDark={isDark} />
        </LiveSelect>
      </>
    ),
  },
  {
    title: "8. With Options Array (Helper Pattern)",
    description: "options 배열을 사용한 헬퍼 패턴",
    code: code.list,
    // Passes the whole array to LiveSelect, whose renderSelectItems is the live form of the helper
    // shown in the snippet.
    draw: (isDark) => (
      <LiveSelect isNamed options={ICON_OPTIONS} placeholder="Select icon" width={200} isDark={isDark} />
    ),
  },
];

/**
 * Builds one component per example outside of rendering. Creating these functions during a render
 * would give React a new component type each time, remounting the demos and losing their
 * selections. draw is split off so that title, description and code alone are spread into
 * LiveExample.
 */
const LIST = EXAMPLES.map(
  ({ draw, ...example }) =>
    function SelectExample({ isDark }: { isDark: boolean }) {
      return (
        <LiveExample {...example} codeInset={12} isDark={isDark}>
          <View style={{ gap: 24 }}>{draw(isDark)}</View>
        </LiveExample>
      );
    },
);

const SelectExampleContent = (props: ExampleContentProps) => (
  <ExampleList title="Select Component Examples" examples={LIST} {...props} />
);

export const SelectExampleScreen = createExampleScreen(SelectExampleContent, { showsToggle: false });
