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
