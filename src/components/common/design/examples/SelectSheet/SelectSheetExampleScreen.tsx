/*
 * Puts the SelectSheet example components into one list and wraps that list as a screen.
 */
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleList,
} from "@/components/common/design/examples/frame/createExampleScreen";
import {
  ChipModeExample,
  ControlledExample,
  DisabledChipModeExample,
  PrefabExample,
  RichChildrenExample,
} from "./examples";

/**
 * Array order should follow the numbers written in the example titles, which are not computed from
 * it.
 */
const EXAMPLES = [
  PrefabExample,
  RichChildrenExample,
  ChipModeExample,
  DisabledChipModeExample,
  ControlledExample,
];

const SelectSheetExampleContent = (props: ExampleContentProps) => (
  <ExampleList title="SelectSheet Component Examples" examples={EXAMPLES} {...props} />
);

export const SelectSheetExampleScreen = createExampleScreen(SelectSheetExampleContent, {
  showsToggle: false,
});
