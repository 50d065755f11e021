/*
 * Builds the TextArea example page by wrapping a content component with the shared screen factory.
 * The content hands isDark down to the showcases that draw field blocks, and the showcases supply
 * the live text areas. Below them a code sample is shown as plain text.
 */
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { CodeBlock, Sections } from "@/components/common/design/examples/frame/parts";
import {
  BasicShowcase,
  CustomCompositionShowcase,
  FigmaDesignShowcase,
  FocusShowcase,
  StateShowcase,
  WithHeaderFooterShowcase,
} from "./showcases";

/**
 * Text for display only; none of it runs. The inner backticks and dollar signs are escaped because
 * an unescaped backtick would end this template, and an unescaped placeholder would be evaluated
 * when the module loads.
 */
const code = `
import { Button, TextArea, useTextAreaContext } from "@orvane/design-system";

// 글자 수 라벨
function CounterLabel() {
  const { textLength, maxLength, colors } = useTextAreaContext();
  return (
    <Typo style={{ color: colors.mutedForeground }}>
      {maxLength ? \`\${textLength}/\${maxLength}\` : textLength}
    </Typo>
  );
}

// 전송 버튼
function SubmitButton({ onSubmit }) {
  const { isDisabled, value } = useTextAreaContext();
  return (
    <Button
      label="전송"
      size="small"
      variant="primary"
      disabled={isDisabled}
      onPress={() => onSubmit(value)}
    />
  );
}

// 사용 예시
<TextArea.Container value={text} onChangeText={setText} maxLength={280}>
  <TextArea.Header justify="between">
    <Label>Title</Label>
    <Icon />
  </TextArea.Header>
  <TextArea.Input placeholder="메시지..." />
  <TextArea.Footer justify="between">
    <CounterLabel />
    <SubmitButton onSubmit={submit} />
  </TextArea.Footer>
</TextArea.Container>
`;

/**
 * Sections are keyed by title. FigmaDesignShowcase takes no isDark because it renders its
 * container directly, without a FieldBlock that would need it.
 */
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
