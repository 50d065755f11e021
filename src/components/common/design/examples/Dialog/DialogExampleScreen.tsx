/*
 * Shows the dialog examples on one screen, using two ways to open a dialog. Most buttons send a
 * request to `showDialog`, wait for the answer and report it in a system alert; the custom example
 * renders a Dialog itself and controls it with local state. The sections are built on each render
 * from the request tables, and a DialogHost is mounted beside the scrolling content.
 */
import { useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { Dialog } from "@/components/common/design/dialog/Dialog";
import { DialogHost } from "@/components/common/design/dialog/DialogHost";
import { DialogInfoBox } from "@/components/common/design/dialog/DialogView";
import { type DialogOptions, getDialogRef, showDialog } from "@/components/common/design/dialog/showDialog";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
  shareHost,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { CodeBlock, Sections, SubSectionTitle } from "@/components/common/design/examples/frame/parts";
import { systemAlert } from "@/platform/systemUi";

/**
 * Colours are fixed rather than themed, so the button looks the same on a light and a dark page.
 */
const demoButtonStyles = StyleSheet.create({
  button: {
    alignSelf: "flex-start",
    marginBottom: 8,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: "#3D9EFF",
  },
  pressed: { opacity: 0.7 },
  label: { color: "#FFFFFF", fontSize: 14, fontWeight: "600" },
});

/**
 * The style is a function because Pressable passes in the pressed state, which saves keeping that
 * state here.
 */
const DemoButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [demoButtonStyles.button, pressed && demoButtonStyles.pressed]}
  >
    <Text style={demoButtonStyles.label}>{label}</Text>
  </Pressable>
);

/**
 * The checkbox is fully controlled: the tick changes only when the owner passes a new `checked`.
 */
type Props = { label: string; checked: boolean; onToggle: () => void };

const customCheckboxStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  pressed: { opacity: 0.7 },
  box: {
    width: 16,
    height: 16,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    borderWidth: 1,
    borderColor: "rgba(255, 255, 255, 0.2)",
    backgroundColor: "#0A0A0A",
  },
  checked: { borderColor: "#FAFAFA", backgroundColor: "#FAFAFA" },
  mark: { color: "#171717", fontSize: 10, fontWeight: "700" },
  label: { color: "#FAFAFA", fontSize: 14, fontWeight: "500" },
});

/** A checkbox for dark backgrounds. */
const CustomCheckbox = ({ label, checked, onToggle }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={checked}
    onPress={onToggle}
    style={({ pressed }) => [customCheckboxStyles.row, pressed && customCheckboxStyles.pressed]}
  >
    <View style={[customCheckboxStyles.box, checked && customCheckboxStyles.checked]}>
      {checked && <Text style={customCheckboxStyles.mark}>✓</Text>}
    </View>
    <Text style={customCheckboxStyles.label}>{label}</Text>
  </Pressable>
);

/**
 * Each key serves as button text and React key, and its value is passed unchanged to `showDialog`.
 * The notice has no `secondaryLabel`, as there is nothing to decline, and only the terms request
 * sets a size.
 */
const REQUESTS: Record<string, DialogOptions> = {
  "삭제 확인 열기": {
    title: "삭제 확인",
    description: "정말 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다.",
    primaryLabel: "삭제",
    secondaryLabel: "취소",
  },
  "알림 열기": { title: "알림", description: "저장이 완료되었습니다.", primaryLabel: "확인" },
  "약관 열기": {
    title: "Terms of Service",
    description:
      "By continuing, you agree to our Terms of Service and Privacy Policy. Please read them carefully before proceeding.",
    primaryLabel: "Accept",
    secondaryLabel: "Decline",
    size: "medium",
  },
};
/**
 * `as const` keeps the literal types, which lets each entry be used as the `size` of a request; a
 * plain array would widen them to string.
 */
const SIZES = ["small", "medium"] as const;

/**
 * Display text only: it isn't run, so it must be updated by hand when the `showDialog` options
 * change.
 */
const code = `
import { showDialog } from "@orvane/design-system";

// 답을 기다리기
const result = await showDialog({
  title: "삭제 확인",
  description: "정말 삭제하시겠습니까?",
  primaryLabel: "삭제",
  secondaryLabel: "취소",
});

if (result === "primary") remove();
`;

const styles = StyleSheet.create({
  box: {
    width: "100%",
    minHeight: 100,
    marginVertical: 8,
    padding: 24,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 8,
    borderColor: "rgba(255, 255, 255, 0.2)",
    // Keeps the light text readable in the light theme.
    backgroundColor: "#262626",
  },
  main: { marginBottom: 8, color: "#FAFAFA", fontSize: 16, fontWeight: "600" },
  second: { color: "#B0B0B0", fontSize: 14, textAlign: "center" },
  info: { fontSize: 14, fontWeight: "500" },
});

/**
 * Made once when the module loads, so each render gives DialogHost the same ref. One made during
 * render would have React detach the old ref and attach a new one every time.
 */
const host = shareHost(getDialogRef());

/**
 * Callers start this with `void`, as a press handler has no use for the promise.
 */
async function ask(request: DialogOptions) {
  // The alert waits for this answer, so it can name the choice: pressing the primary button
  // reports "User selected: primary".
  const answer = await showDialog(request);
  systemAlert("Result", `User selected: ${answer}`);
}

/** `showDialog` can't disable a button, so this dialog keeps its own state. */
function CustomContent() {
  // Visibility and agreement are separate, and closing changes only this one. After ticking,
  // cancelling and reopening, the box is still ticked and the confirm button enabled.
  const [isOpen, setOpen] = useState(false);
  const [isAgreed, setAgreed] = useState(false);
  // Shared by both buttons and by the dialog's own close request, so no route leaves `isOpen`
  // true.
  const close = () => setOpen(false);
  return (
    <>
      <DemoButton label="직접 만든 내용 열기" onPress={() => setOpen(true)} />
      <Dialog
        visible={isOpen}
        onClose={close}
        title="Custom Content"
        primaryButton={{ label: "확인", disabled: !isAgreed, onPress: close }}
        secondaryButton={{ label: "취소", onPress: close }}
      >
        <View style={styles.box}>
          <Text style={styles.main}>자유로운 영역</Text>
          <Text style={styles.second}>children 으로 무엇이든 넣을 수 있어요.</Text>
          <View style={{ marginTop: 12 }}>
            <CustomCheckbox label="확인했어요" checked={isAgreed} onToggle={() => setAgreed(!isAgreed)} />
          </View>
        </View>
      </Dialog>
    </>
  );
}

/**
 * The whole props object goes on to ExampleScroll, while `isDark` is also read here for the parts
 * that take colours from it.
 */
function DialogExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  // Each key is a section's name and each value its content, so adding an entry adds a section.
  // CustomContent is a component of its own, which keeps its state changes from rendering the
  // other sections again.
  const sections = {
    Basic: Object.entries(REQUESTS).map(([label, request]) => (
      <DemoButton key={label} label={label} onPress={() => void ask(request)} />
    )),
    Sizes: SIZES.map((size) => (
      <DemoButton
        key={size}
        label={size}
        onPress={() =>
          void ask({
            size,
            title: size,
            description: `size="${size}"`,
            primaryLabel: "확인",
            secondaryLabel: "취소",
          })
        }
      />
    )),
    "Custom Content": <CustomContent />,
    "Info Box": (
      <>
        <SubSectionTitle title="DialogInfoBox" isDark={isDark} />
        <DialogInfoBox>
          <Text style={[styles.info, { color: isDark ? "#FAFAFA" : "#171717" }]}>남은 페빗 1,200</Text>
        </DialogInfoBox>
      </>
    ),
    "Code Example": <CodeBlock code={code} isDark={isDark} />,
  };
  // The host is a sibling of the scroll view and not a child, so it isn't part of the content that
  // scrolls.
  return (
    <>
      <ExampleScroll {...props}>
        <Sections sections={sections} isDark={isDark} />
      </ExampleScroll>
      <DialogHost ref={host} />
    </>
  );
}

/**
 * Created at module level, as a component made during render would be a new type each time and
 * lose its state.
 */
export const DialogExampleScreen = createExampleScreen(DialogExampleContent, { showsToggle: false });
