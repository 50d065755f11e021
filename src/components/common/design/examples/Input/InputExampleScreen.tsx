/*
 * Shows the text input in its basic, state, length limit, clear button and focus forms, one titled
 * section for each. The input is controlled, so every editable sample needs state behind it: most
 * get it from a small wrapper, while samples whose text is shared or counted hold it in the
 * showcase. The colour flag comes in with the screen props and is handed down to each block.
 */
import { useState } from "react";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { FieldBlock, Sections } from "@/components/common/design/examples/frame/parts";
import { Input, type InputProps } from "@/components/common/design/Input";

type Props = { isDark: boolean };

/**
 * The placeholder comes before the spread, so a caller can replace it.
 */
const Field = (props: InputProps) => <Input placeholder="Placeholder" {...props} />;

/**
 * Holds the text for samples that nobody else needs to read. Here start just seeds the state, so
 * changing it later has no effect. The spread comes last: passing value or onChangeText would cut
 * the field off from this state.
 */
function LiveField({ start = "", ...props }: InputProps & { start?: string }) {
  const [text, setText] = useState(start);
  return <Field label="Label" value={text} onChangeText={setText} {...props} />;
}

function BasicShowcase({ isDark }: Props) {
  const [empty, setEmpty] = useState("");
  const [filled, setFilled] = useState("입력된 텍스트");
  // Two states feed four fields. Both blank fields share one text and both filled fields share the
  // other, so typing in "Enabled (Empty)" also shows up in "With Label".
  const blank = { value: empty, onChangeText: setEmpty };
  const full = { value: filled, onChangeText: setFilled };
  const fields: Record<string, InputProps> = {
    "Enabled (Empty)": blank,
    Filled: full,
    "With Label": { ...blank, label: "Label" },
    "With Label (Filled)": { ...full, label: "Label" },
  };
  // The title doubles as accessibility label, because two of the four fields have no visible label
  // of their own.
  return Object.entries(fields).map(([title, props]) => (
    <FieldBlock key={title} title={title} isDark={isDark}>
      <Field accessibilityLabel={title} {...props} />
    </FieldBlock>
  ));
}

/**
 * The disabled samples pass a fixed value with no change handler, while the others go through
 * LiveField so they can be edited.
 */
const StateShowcase = ({ isDark }: Props) => (
  <>
    <FieldBlock title="Enabled" isDark={isDark}>
      <LiveField />
    </FieldBlock>
    <FieldBlock title="Disabled" isDark={isDark}>
      <Field label="Label" state="disabled" value="" />
    </FieldBlock>
    <FieldBlock title="Disabled with Value" isDark={isDark}>
      <Field label="Label" state="disabled" value="비활성화된 입력" />
    </FieldBlock>
    <FieldBlock title="Error" isDark={isDark}>
      <LiveField state="error" start="잘못된 입력" />
    </FieldBlock>
    <FieldBlock title="Error (Empty)" isDark={isDark}>
      <LiveField state="error" />
    </FieldBlock>
  </>
);

/**
 * Keeps the text here rather than in LiveField because the counter in the note needs its length.
 * With most at 10 and "hello" typed, the note reads "5/10". The length counts UTF-16 units, so
 * many emoji add two.
 */
function CountedField({ most, isDark }: Props & { most: number }) {
  const [text, setText] = useState("");
  const title = `Max ${most} Characters`;
  return (
    <FieldBlock title={title} note={`${text.length}/${most}`} isDark={isDark}>
      <Field accessibilityLabel={title} label="Label" maxLength={most} value={text} onChangeText={setText} />
    </FieldBlock>
  );
}

const MaxLengthShowcase = ({ isDark }: Props) => (
  <>
    <CountedField most={10} isDark={isDark} />
    <CountedField most={30} isDark={isDark} />
  </>
);

/**
 * The count lives above the field, so a clear re-renders the note while LiveField keeps its own
 * text.
 */
function ClearButtonShowcase({ isDark }: Props) {
  const [count, setCount] = useState(0);
  return (
    <>
      <FieldBlock title="With Clear Button (Default)" note={`Clear 횟수: ${count}`} isDark={isDark}>
        <LiveField start="클리어 버튼 테스트" onClear={() => setCount(count + 1)} />
      </FieldBlock>
      <FieldBlock title="Without Clear Button (clearable=false)" isDark={isDark}>
        <LiveField start="클리어 버튼 없음" clearable={false} />
      </FieldBlock>
    </>
  );
}

/**
 * Focus and blur events write their own name into the state, and the note prints it; it starts as
 * "blur" before any event arrives.
 */
function FocusShowcase({ isDark }: Props) {
  const [state, setState] = useState("blur");
  return (
    <>
      <FieldBlock title="Focus State Demo" note={`현재 상태: ${state}`} isDark={isDark}>
        <LiveField onFocus={() => setState("focus")} onBlur={() => setState("blur")} />
      </FieldBlock>
      <FieldBlock title="Error + Focus State" note="포커스하면 빨간색 외곽선이 나타납니다" isDark={isDark}>
        <LiveField state="error" />
      </FieldBlock>
    </>
  );
}

const InputExampleContent = (props: ExampleContentProps) => (
  <ExampleScroll {...props}>
    <Sections
      isDark={props.isDark}
      sections={{
        "Basic Usage": <BasicShowcase isDark={props.isDark} />,
        States: <StateShowcase isDark={props.isDark} />,
        "Max Length": <MaxLengthShowcase isDark={props.isDark} />,
        "Clear Button": <ClearButtonShowcase isDark={props.isDark} />,
        "Focus State": <FocusShowcase isDark={props.isDark} />,
      }}
    />
  </ExampleScroll>
);

export const InputExampleScreen = createExampleScreen(InputExampleContent);
