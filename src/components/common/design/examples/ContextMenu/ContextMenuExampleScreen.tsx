import { Fragment } from "react";
import {
  createExampleScreen,
  type ExampleContentProps,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { Divider } from "@/components/common/design/examples/frame/Divider";
import { ExampleScroll } from "@/components/common/design/examples/frame/ExampleScroll";
import { SectionTitle } from "@/components/common/design/examples/frame/SectionTitle";
import { CloseOnPressExample, ControlledStateExample, PositionExample } from "./StatefulExamples";
import {
  BasicExample,
  ComplexRowLayoutExample,
  CustomContentStyleExample,
  DisabledItemsExample,
  IconTriggerExample,
} from "./StaticExamples";

const EXAMPLES = {
  BasicExample,
  IconTriggerExample,
  CustomContentStyleExample,
  DisabledItemsExample,
  ControlledStateExample,
  CloseOnPressExample,
  PositionExample,
  ComplexRowLayoutExample,
};

const ContextMenuExampleContent = (props: ExampleContentProps) => (
  <ExampleScroll {...props}>
    <SectionTitle title="ContextMenu Component Examples" isDark={props.isDark} />
    {Object.entries(EXAMPLES).map(([name, Example], index) => (
      <Fragment key={name}>
        {index > 0 && <Divider isDark={props.isDark} />}
        <Example isDark={props.isDark} />
      </Fragment>
    ))}
  </ExampleScroll>
);

export const ContextMenuExampleScreen = createExampleScreen(ContextMenuExampleContent, {
  showsToggle: false,
});
