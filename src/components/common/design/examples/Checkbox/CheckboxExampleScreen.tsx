import {
  createExampleScreen,
  type ExampleContentProps,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { ExampleScroll } from "@/components/common/design/examples/frame/ExampleScroll";
import { Sections } from "@/components/common/design/examples/frame/Sections";
import { CheckboxGroupShowcase } from "./CheckboxGroupShowcase";
import { ChildrenShowcase, LongTextShowcase } from "./ContentShowcases";
import { CardVariantShowcase, CheckboxButtonShowcase, PlainVariantShowcase } from "./VariantShowcase";

const CheckboxExampleContent = (props: ExampleContentProps) => (
  <ExampleScroll {...props} toggleLook="filled">
    <Sections
      isDark={props.isDark}
      lineOpacity={1}
      sections={{
        "Card Variant (C1~C8)": <CardVariantShowcase isDark={props.isDark} />,
        "Plain Variant (P1~P8)": <PlainVariantShowcase isDark={props.isDark} />,
        "CheckboxButton atom (B1~B3)": <CheckboxButtonShowcase isDark={props.isDark} />,
        "Children Slot": <ChildrenShowcase isDark={props.isDark} />,
        "Long Text Wrap": <LongTextShowcase isDark={props.isDark} />,
        CheckboxGroup: <CheckboxGroupShowcase isDark={props.isDark} />,
      }}
    />
  </ExampleScroll>
);

export const CheckboxExampleScreen = createExampleScreen(CheckboxExampleContent);
