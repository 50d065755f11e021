import {
  createExampleScreen,
  type ExampleContentProps,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { ExampleList } from "@/components/common/design/examples/frame/ExampleList";
import { CloseOnPressExample, ControlledStateExample, PositionExample } from "./StatefulExamples";
import {
  BasicExample,
  ComplexRowLayoutExample,
  CustomContentStyleExample,
  DisabledItemsExample,
  IconTriggerExample,
} from "./StaticExamples";

const EXAMPLES = [
  BasicExample,
  IconTriggerExample,
  CustomContentStyleExample,
  DisabledItemsExample,
  ControlledStateExample,
  CloseOnPressExample,
  PositionExample,
  ComplexRowLayoutExample,
];

const ContextMenuExampleContent = (props: ExampleContentProps) => (
  <ExampleList title="ContextMenu Component Examples" examples={EXAMPLES} {...props} />
);

export const ContextMenuExampleScreen = createExampleScreen(ContextMenuExampleContent, {
  showsToggle: false,
});
