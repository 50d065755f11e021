/*
 * Builds the TextField example page from two kinds of demo. Fields that need no state are
 * described as data in FIXED and rendered by FixedShowcase, while fields with a live counter or
 * clear button own their text in small stateful components. The migration section reuses those
 * components beside captions that relate them to the legacy fields. Everything is put together in
 * one content component, which the shared factory wraps into the exported screen.
 */
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { Caption, FieldBlock, Sections } from "@/components/common/design/examples/frame/parts";
import { TextArea } from "@/components/common/design/TextArea";
import { TextField, type TextFieldProps } from "@/components/common/design/TextField";
import { Typo } from "@/components/common/design/Typo";
import { useTextAreaContext } from "@/components/common/design/textArea/TextAreaContainer";
import { View } from "@/components/common/design/View";

type Props = { isDark: boolean };

/**
 * Used by both disabled examples, the TextField in FIXED and the TextArea in the migration
 * section.
 */
const SAMPLE_EMAIL = "jiu@reader.example";

/** Fields with fixed values, by title. */
const FIXED = {
  "Basic Usage": {
    Empty: { label: "Label", placeholder: "내용을 입력하세요" },
    "With Initial Value": { label: "닉네임", placeholder: "닉네임을 입력하세요", value: "Character" },
    "With Description": {
      label: "이름",
      description: "작품 내에서 나를 어떻게 부를지 입력해 주세요",
      placeholder: "이름을 입력하세요",
    },
  },
  "Essential (Required)": {
    "Essential (Default Icon)": {
      label: "제목",
      essential: true,
      placeholder: "기억의 이름을 입력해주세요",
      maxLength: 50,
    },
    "Essential with Description": {
      label: "채팅방 제목",
      essential: true,
      description: "채팅방 제목을 입력해 주세요",
      placeholder: "방 제목을 입력해 주세요",
      maxLength: 32,
    },
  },
  States: {
    Enabled: { label: "이름", placeholder: "입력하세요" },
    Disabled: { label: "계정", state: "disabled", value: SAMPLE_EMAIL },
    Error: {
      label: "닉네임",
      state: "error",
      errorMessage: "이름에는 특수문자를 사용할 수 없습니다",
      value: "@@invalid!!",
    },
    "Error with Essential": {
      label: "이름",
      essential: true,
      state: "error",
      errorMessage: "필수 입력 항목입니다",
      placeholder: "이름을 입력하세요",
    },
  },
  "Right Adornment": {
    "Right Adornment (Button)": {
      label: "Label",
      placeholder: "입력하세요",
      rightAdornment: <Button label="Action" size="small" variant="outline" />,
    },
  },
} satisfies Record<string, Record<string, TextFieldProps>>;

/**
 * Renders one group of FIXED, using each inner key as title and React key. Because FIXED is
 * checked with satisfies and not annotated, its literal keys survive, and a name that is not one
 * of its groups fails to compile.
 */
const FixedShowcase = ({ isDark, name }: Props & { name: keyof typeof FIXED }) =>
  Object.entries(FIXED[name]).map(([title, field]) => (
    <FieldBlock key={title} title={title} isDark={isDark}>
      <TextField {...field} />
    </FieldBlock>
  ));

/**
 * Keeps the text and the counter in step by deriving both from one state value. The caller's props
 * are spread first, so value, onChangeText and bottomAdornment passed in from outside are
 * overridden. The limit is required here, though a plain TextField can go without one, because the
 * counter prints it.
 */
function CountedField({ maxLength, ...field }: TextFieldProps & { maxLength: number }) {
  // The counter uses the string's length, which counts UTF-16 units: "이름" with a limit of 12 shows
  // "2/12", but a single emoji usually counts as 2 or more.
  const [text, setText] = useState("");
  return (
    <TextField
      {...field}
      value={text}
      onChangeText={setText}
      maxLength={maxLength}
      bottomAdornment={
        <View row flex justify="end">
          <Typo size="xs" weight="semibold" fontColor="mutedForeground">
            {`${text.length}/${maxLength}`}
          </Typo>
        </View>
      }
    />
  );
}

/**
 * Each CountedField holds its own text, so typing in one block does not affect the other. The two
 * differ in limit, 500 against 12, and in minimum height.
 */
const MaxLengthShowcase = ({ isDark }: Props) => (
  <>
    <FieldBlock title="With Counter (bottomAdornment)" isDark={isDark}>
      <CountedField
        label="자기소개"
        description="작품 내에 반영될 나의 정보를 입력해 주세요"
        placeholder="정보를 입력하세요"
        maxLength={500}
        minHeight={100}
      />
    </FieldBlock>
    <FieldBlock title="Short Field with Counter" isDark={isDark}>
      <CountedField label="이름" placeholder="이름을 입력하세요" maxLength={12} minHeight={40} />
    </FieldBlock>
  </>
);

/**
 * Takes no props: it learns from context whether there is text and clears it by sending an empty
 * string through onTextChange. It must therefore sit inside a TextArea.Container, and it renders
 * nothing while the area is empty.
 */
function TextAreaClearButton() {
  const { hasText, onTextChange } = useTextAreaContext();
  return hasText ? (
    <Button label="Clear" size="small" variant="plain" onPress={() => onTextChange("")} />
  ) : null;
}

/**
 * Puts the button beside the input in one row, not in a footer. The button is its own component
 * because the context can only be read below the container that this component renders.
 */
function TextAreaWithClearButton() {
  // Owned here and passed to the container as value, so the displayed text follows this state.
  const [text, setText] = useState("");
  return (
    <TextArea.Container value={text} onChangeText={setText} maxLength={32}>
      <View row items="center" gap={8} style={{ paddingRight: 8 }}>
        <View flex>
          <TextArea.Input placeholder="대화 이름" minHeight={40} />
        </View>
        <TextAreaClearButton />
      </View>
    </TextArea.Container>
  );
}

/**
 * Drops whatever it is given. It goes with the disabled area, whose value is a constant, so there
 * is no state to update.
 */
const nothing = () => {};

/**
 * The first block reuses CountedField and the second TextAreaWithClearButton, so changes to those
 * components show up here as well as in their other uses.
 */
const MigrationComparisonShowcase = ({ isDark }: Props) => (
  <>
    <FieldBlock title="DS4 TextField (label + description + counter)" isDark={isDark}>
      <View gap={4} mb={12}>
        <Caption weight="regular" isDark={isDark}>
          Legacy: TextField label + caption + maxLength 카운터 자동 표시
        </Caption>
        <Caption weight="regular" isDark={isDark}>
          DS4: TextField label + description + bottomAdornment 카운터
        </Caption>
      </View>
      <CountedField
        label="캐릭터 설정"
        description="캐릭터의 설정을 입력하세요"
        placeholder="설정을 입력하세요"
        maxLength={300}
        minHeight={120}
      />
    </FieldBlock>
    <FieldBlock title="DS4 TextArea (InputField 대체 — clearButton)" isDark={isDark}>
      <View mb={12}>
        <Caption weight="regular" isDark={isDark}>
          Legacy InputField의 clearButton을 TextArea로 대체하는 패턴
        </Caption>
      </View>
      <TextAreaWithClearButton />
    </FieldBlock>
    <FieldBlock title="DS4 TextArea (InputField 대체 — disabled)" isDark={isDark}>
      <TextArea.Container state="disabled" value={SAMPLE_EMAIL} onChangeText={nothing}>
        <TextArea.Input placeholder="이메일" minHeight={40} />
      </TextArea.Container>
    </FieldBlock>
  </>
);

/**
 * Sections are written out instead of mapped from FIXED because "MaxLength + Counter" is stateful
 * and stands between two of its groups. A new group in FIXED appears only after it is given an
 * entry here.
 */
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
