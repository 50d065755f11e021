import { CodeBlock } from "@/components/common/design/examples/frame/CodeBlock";
import {
  createExampleScreen,
  type ExampleContentProps,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { ExampleScroll } from "@/components/common/design/examples/frame/ExampleScroll";
import { Sections } from "@/components/common/design/examples/frame/Sections";
import { code } from "./code";
import {
  BasicShowcase,
  CustomCompositionShowcase,
  FigmaDesignShowcase,
  FocusShowcase,
  StateShowcase,
  WithHeaderFooterShowcase,
} from "./showcases";

const TextAreaExampleContent = (props: ExampleContentProps) => (
  <ExampleScroll {...props}>
    <Sections
      isDark={props.isDark}
      sections={{
        "Figma Design": <FigmaDesignShowcase />,
        "Basic Usage": <BasicShowcase isDark={props.isDark} />,
        "With Header & Footer": <WithHeaderFooterShowcase isDark={props.isDark} />,
        States: <StateShowcase isDark={props.isDark} />,
        "Focus State": <FocusShowcase isDark={props.isDark} />,
        "Custom Composition": <CustomCompositionShowcase isDark={props.isDark} />,
        "Code Example": <CodeBlock isSmall code={code} isDark={props.isDark} />,
      }}
    />
  </ExampleScroll>
);

export const TextAreaExampleScreen = createExampleScreen(TextAreaExampleContent);
