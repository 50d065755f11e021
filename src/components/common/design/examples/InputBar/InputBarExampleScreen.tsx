import { CodeBlock } from "@/components/common/design/examples/frame/CodeBlock";
import {
  createExampleScreen,
  type ExampleContentProps,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { ExampleScroll } from "@/components/common/design/examples/frame/ExampleScroll";
import { Sections } from "@/components/common/design/examples/frame/Sections";
import {
  BasicShowcase,
  ClearButtonShowcase,
  FocusShowcase,
  MaxLengthShowcase,
  StateShowcase,
} from "./showcases";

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
