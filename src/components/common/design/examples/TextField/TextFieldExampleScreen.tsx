import {
  createExampleScreen,
  type ExampleContentProps,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { ExampleScroll } from "@/components/common/design/examples/frame/ExampleScroll";
import { Sections } from "@/components/common/design/examples/frame/Sections";
import { FixedShowcase, MaxLengthShowcase, MigrationComparisonShowcase } from "./showcases";

const TextFieldExampleContent = (props: ExampleContentProps) => (
  <ExampleScroll {...props}>
    <Sections
      isDark={props.isDark}
      sections={{
        "Basic Usage": <FixedShowcase name="Basic Usage" isDark={props.isDark} />,
        "Essential (Required)": <FixedShowcase name="Essential (Required)" isDark={props.isDark} />,
        States: <FixedShowcase name="States" isDark={props.isDark} />,
        "MaxLength + Counter": <MaxLengthShowcase isDark={props.isDark} />,
        "Right Adornment": <FixedShowcase name="Right Adornment" isDark={props.isDark} />,
        "Migration Reference (Legacy vs DS4)": <MigrationComparisonShowcase isDark={props.isDark} />,
      }}
    />
  </ExampleScroll>
);

export const TextFieldExampleScreen = createExampleScreen(TextFieldExampleContent);
