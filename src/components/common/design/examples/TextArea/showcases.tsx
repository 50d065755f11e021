/*
 * Showcases that assemble TextArea.Container, Header, Input and Footer in different arrangements
 * for the example screen. The pieces from parts sit inside each container and pick up its state
 * through context, so the showcases pass them little beyond layout values. Area factors out the
 * arrangement shared by the state and focus demos. Local state exists only where a demo reacts to
 * the user: the removable tag and the focus note.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { FieldBlock } from "@/components/common/design/examples/frame/parts";
import { TextArea } from "@/components/common/design/TextArea";
import type { TextAreaContainerProps } from "@/components/common/design/textArea/TextAreaContainer";
import type { TextAreaInputProps } from "@/components/common/design/textArea/TextAreaInput";
import {
  CounterLabel,
  ImageButton,
  ItemTag,
  Label,
  PlaceholderIcon,
  RegisterButton,
  SubmitButton,
  VerticalDivider,
} from "./parts";

type Props = { isDark: boolean };

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: 8 } });

/**
 * Groups several pieces into one flex child, so a header or footer with justify "between" spreads
 * whole groups apart and not the single icons.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * Once the tag is removed the whole header goes with it, so no empty header row is left above the
 * input. There is no way back to a positive count until the component is mounted again.
 */
export function FigmaDesignShowcase() {
  // Starts at 100 and drops to 0 on removal. The header test is written as count > 0 so that it
  // yields false at zero; a bare count would yield the number 0, which React Native would try to
  // render outside a text element.
  const [count, setCount] = useState(100);
  return (
    <TextArea.Container value="Unse... cough! Oh, you're a minor (( ;˚Д˚))))) Oh dear,,,,,,">
      {count > 0 && (
        <TextArea.Header justify="start">
          <ItemTag count={count} onRemove={() => setCount(0)} />
        </TextArea.Header>
      )}
      <TextArea.Input placeholder="메시지를 입력하세요..." minHeight={60} />
      <TextArea.Footer justify="end">
        <View style={[styles.row, { gap: 12 }]}>
          <ImageButton />
          <VerticalDivider height={20} />
          <RegisterButton />
        </View>
      </TextArea.Footer>
    </TextArea.Container>
  );
}

/**
 * The two blocks differ only in value: the first container gets none, so its placeholder can show,
 * while the second gets fixed text.
 */
export const BasicShowcase = ({ isDark }: Props) => (
  <>
    <FieldBlock title="Enabled (Empty)" isDark={isDark}>
      <TextArea.Container>
        <TextArea.Input placeholder="내용을 입력하세요..." />
      </TextArea.Container>
    </FieldBlock>
    <FieldBlock title="Filled" isDark={isDark}>
      <TextArea.Container value="입력된 텍스트가 있습니다.">
        <TextArea.Input placeholder="내용을 입력하세요..." />
      </TextArea.Container>
    </FieldBlock>
  </>
);

/**
 * Both header and footer hold exactly two rows, which "between" pushes to opposite edges. The
 * limit of 280 is set on the container alone and reaches CounterLabel through context.
 */
export const WithHeaderFooterShowcase = ({ isDark }: Props) => (
  <FieldBlock title="Header + Footer (justify=between)" isDark={isDark}>
    <TextArea.Container maxLength={280}>
      <TextArea.Header justify="between">
        <Row>
          <PlaceholderIcon />
          <Label>Label</Label>
        </Row>
        <Row>
          <PlaceholderIcon />
          <VerticalDivider />
          <PlaceholderIcon />
        </Row>
      </TextArea.Header>
      <TextArea.Input placeholder="메시지를 입력하세요..." minHeight={80} />
      <TextArea.Footer justify="between">
        <Row>
          <PlaceholderIcon />
          <PlaceholderIcon />
          <PlaceholderIcon />
          <CounterLabel />
        </Row>
        <Row>
          <PlaceholderIcon />
          <SubmitButton />
        </Row>
      </TextArea.Footer>
    </TextArea.Container>
  </FieldBlock>
);

/**
 * The state and value keys go to the container, while input is spread onto TextArea.Input. Keeping
 * input nested stops its props from mixing with the container's in Area's rest spread.
 */
type AreaProps = Pick<TextAreaContainerProps, "state" | "value"> & {
  header: ReactNode;
  input: TextAreaInputProps;
};

/** A text area with a label, counter and button. */
const Area = ({ header, input, ...container }: AreaProps) => (
  <TextArea.Container {...container}>
    {header}
    <TextArea.Input {...input} />
    <TextArea.Footer justify="between">
      <CounterLabel />
      <SubmitButton />
    </TextArea.Footer>
  </TextArea.Container>
);

/**
 * Each key serves as both the block title and the React key, so it must be unique. Enabled is
 * empty on purpose of the spread: it adds no props and leaves the container on its defaults.
 */
const STATES: Record<string, Pick<TextAreaContainerProps, "state" | "value">> = {
  Enabled: {},
  Disabled: { state: "disabled", value: "비활성화된 텍스트" },
  Error: { state: "error", value: "잘못된 입력입니다." },
};

/**
 * Entries keep the order in which STATES lists them, so adding a state there is enough to get
 * another block here.
 */
export const StateShowcase = ({ isDark }: Props) =>
  Object.entries(STATES).map(([title, container]) => (
    <FieldBlock key={title} title={title} isDark={isDark}>
      <Area
        {...container}
        input={{ placeholder: "입력하세요..." }}
        header={
          <TextArea.Header justify="between">
            <Label>Label</Label>
            <PlaceholderIcon />
          </TextArea.Header>
        }
      />
    </FieldBlock>
  ));

/**
 * One element used by both areas in FocusShowcase. Sharing it works because a React element is
 * only a description: each use mounts its own Label, which reads the colours of the container
 * around it.
 */
const header = (
  <TextArea.Header>
    <Label>Label</Label>
  </TextArea.Header>
);

/**
 * Only the first area reports its focus; the second shows the error state and leaves the note
 * untouched.
 */
export function FocusShowcase({ isDark }: Props) {
  // Matches a field that is not focused on mount. Focusing the input changes the note to "현재 상태:
  // focus", and leaving it brings back "blur".
  const [status, setStatus] = useState("blur");
  return (
    <>
      <FieldBlock title="Focus State Demo" note={`현재 상태: ${status}`} isDark={isDark}>
        <Area
          header={header}
          input={{
            placeholder: "포커스하면 테두리가 변합니다",
            // Reaches the real input because Area spreads the input object onto TextArea.Input.
            onFocus: () => setStatus("focus"),
            onBlur: () => setStatus("blur"),
          }}
        />
      </FieldBlock>
      <FieldBlock title="Error Focus State" note="포커스하면 빨간색 외곽선이 나타납니다" isDark={isDark}>
        <Area state="error" header={header} input={{ placeholder: "에러 상태에서 포커스" }} />
      </FieldBlock>
    </>
  );
}

/**
 * Shows that header and footer are each optional and that CounterLabel works in either. With 5
 * characters typed, the header example has no limit and would read "5", while the footer example,
 * limited to 100, would read "5/100". The last two blocks vary only how the footer aligns its
 * children.
 */
export const CustomCompositionShowcase = ({ isDark }: Props) => (
  <>
    <FieldBlock title="Input Only" isDark={isDark}>
      <TextArea.Container>
        <TextArea.Input placeholder="심플한 텍스트 입력..." minHeight={100} />
      </TextArea.Container>
    </FieldBlock>
    <FieldBlock title="With Header Only" isDark={isDark}>
      <TextArea.Container>
        <TextArea.Header justify="between">
          <Label>메시지</Label>
          <CounterLabel />
        </TextArea.Header>
        <TextArea.Input placeholder="헤더만 있는 텍스트 영역..." />
      </TextArea.Container>
    </FieldBlock>
    <FieldBlock title="With Footer Only" isDark={isDark}>
      <TextArea.Container maxLength={100}>
        <TextArea.Input placeholder="푸터만 있는 텍스트 영역..." />
        <TextArea.Footer justify="between">
          <CounterLabel />
          <SubmitButton />
        </TextArea.Footer>
      </TextArea.Container>
    </FieldBlock>
    <FieldBlock title="Footer (justify=center)" isDark={isDark}>
      <TextArea.Container>
        <TextArea.Input placeholder="중앙 정렬 푸터..." />
        <TextArea.Footer justify="center" gap={16}>
          <PlaceholderIcon />
          <PlaceholderIcon />
          <PlaceholderIcon />
        </TextArea.Footer>
      </TextArea.Container>
    </FieldBlock>
    <FieldBlock title="Footer (justify=end)" isDark={isDark}>
      <TextArea.Container>
        <TextArea.Input placeholder="오른쪽 정렬 푸터..." />
        <TextArea.Footer justify="end">
          <SubmitButton />
        </TextArea.Footer>
      </TextArea.Container>
    </FieldBlock>
  </>
);
