/*
 * Shows the input bar in its basic, state, length limit, clear button and focus forms, and ends
 * with a block of sample code. Editable samples go through a wrapper that owns their text, except
 * the counted ones, which keep it next to the counter. The screen props carry the colour flag, and
 * the content passes it to each section.
 */
import { useState } from "react";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { CodeBlock, FieldBlock, Sections } from "@/components/common/design/examples/frame/parts";
import { InputBar, type InputBarProps } from "@/components/common/design/InputBar";

type Props = { isDark: boolean };

/**
 * Gives a bar its own text, seeded once from start; start is taken out of the props so it does not
 * reach InputBar. Since the spread comes last, a caller that passes value or onChangeText takes
 * over from this state.
 */
function LiveBar({ start = "", ...props }: InputBarProps & { start?: string }) {
  const [text, setText] = useState(start);
  return <InputBar value={text} onChangeText={setText} {...props} />;
}

const BasicShowcase = ({ isDark }: Props) => (
  <>
    <FieldBlock title="Enabled (Empty)" isDark={isDark}>
      <LiveBar placeholder="검색어를 입력하세요" />
    </FieldBlock>
    <FieldBlock title="Filled" isDark={isDark}>
      <LiveBar placeholder="검색" start="검색어 입력됨" />
    </FieldBlock>
  </>
);

/**
 * Disabled bars use InputBar directly with a fixed value, as there is no typing to store. The
 * error bars stay editable.
 */
const StateShowcase = ({ isDark }: Props) => (
  <>
    <FieldBlock title="Enabled" isDark={isDark}>
      <LiveBar placeholder="검색" />
    </FieldBlock>
    <FieldBlock title="Disabled" isDark={isDark}>
      <InputBar state="disabled" placeholder="검색 불가" value="" />
    </FieldBlock>
    <FieldBlock title="Disabled with Value" isDark={isDark}>
      <InputBar state="disabled" placeholder="검색" value="비활성화된 입력" />
    </FieldBlock>
    <FieldBlock title="Error" isDark={isDark}>
      <LiveBar state="error" placeholder="검색" start="잘못된 입력" />
    </FieldBlock>
    <FieldBlock title="Error (Empty)" isDark={isDark}>
      <LiveBar state="error" placeholder="필수 입력 항목입니다" />
    </FieldBlock>
  </>
);

/**
 * Holds the text itself so that the note can show it against the limit: three letters typed with
 * most at 30 read "3/30". The same number sets the limit, the title and the placeholder, so they
 * cannot drift apart.
 */
function CountedBar({ most, isDark }: Props & { most: number }) {
  const [text, setText] = useState("");
  return (
    <FieldBlock title={`Max ${most} Characters`} note={`${text.length}/${most}`} isDark={isDark}>
      <InputBar placeholder={`최대 ${most}자`} maxTextLength={most} value={text} onChangeText={setText} />
    </FieldBlock>
  );
}

/**
 * Each limit is also the key, so the numbers in this list must differ. Every bar keeps separate
 * text.
 */
const MaxLengthShowcase = ({ isDark }: Props) =>
  [10, 30, 50].map((most) => <CountedBar key={most} most={most} isDark={isDark} />);

function ClearButtonShowcase({ isDark }: Props) {
  const [count, setCount] = useState(0);
  // The second block has no bar of its own; its note tells the reader to empty the bar above and
  // watch the clear button.
  return (
    <>
      <FieldBlock
        title="Clear Button (with onClear callback)"
        note={`Clear 버튼 클릭 횟수: ${count}`}
        isDark={isDark}
      >
        <LiveBar
          placeholder="텍스트를 입력하면 X 버튼이 나타납니다"
          start="클리어 버튼 테스트"
          onClear={() => setCount(count + 1)}
        />
      </FieldBlock>
      <FieldBlock
        title="Clear Button Behavior"
        note="텍스트가 없으면 X 버튼이 숨겨집니다. 위의 InputBar를 비워보세요."
        isDark={isDark}
      />
    </>
  );
}

/**
 * The bar reports focus changes up to this state, which feeds the note. Its text sits in LiveBar,
 * so these re-renders leave it as typed.
 */
function FocusShowcase({ isDark }: Props) {
  const [state, setState] = useState("blur");
  return (
    <>
      <FieldBlock title="Focus State Demo" note={`현재 상태: ${state}`} isDark={isDark}>
        <LiveBar
          placeholder="포커스하면 테두리가 변합니다"
          onFocus={() => setState("focus")}
          onBlur={() => setState("blur")}
        />
      </FieldBlock>
      <FieldBlock title="Error Focus State" note="포커스하면 빨간색 외곽선이 나타납니다" isDark={isDark}>
        <LiveBar state="error" placeholder="에러 상태에서 포커스" />
      </FieldBlock>
    </>
  );
}

/**
 * Text for display, not code that runs. It is a template literal, so a backtick or a dollar sign
 * with an opening brace inside it would need escaping. Nothing ties it to the real props, so it
 * has to be edited by hand when they change.
 */
const code = `
import { InputBar } from "@orvane/design-system";

// 기본 사용
const [text, setText] = useState("");
<InputBar value={text} onChangeText={setText} />

// 최대 글자 수
<InputBar value={text} onChangeText={setText} maxTextLength={50} />

// 에러
<InputBar state="error" value={text} onChangeText={setText} />

// 비활성화
<InputBar state="disabled" value={text} />

// 지우기 콜백
<InputBar value={text} onChangeText={setText} onClear={() => console.log("cleared")} />
`;

const InputBarExampleContent = (props: ExampleContentProps) => (
  <ExampleScroll {...props}>
    <Sections
      isDark={props.isDark}
      sections={{
        "Basic Usage": <BasicShowcase isDark={props.isDark} />,
        States: <StateShowcase isDark={props.isDark} />,
        "Max Length": <MaxLengthShowcase isDark={props.isDark} />,
        "Clear Button": <ClearButtonShowcase isDark={props.isDark} />,
        "Focus State": <FocusShowcase isDark={props.isDark} />,
        "Code Example": <CodeBlock code={code} isDark={props.isDark} />,
      }}
    />
  </ExampleScroll>
);

export const InputBarExampleScreen = createExampleScreen(InputBarExampleContent);
