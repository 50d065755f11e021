/*
 * Renders the toast showcase: the groups in DEMOS become titled sections of buttons, followed by a
 * code sample. Pressing a button hands its demo to the function that useDemo returns, which calls
 * showToast at once or after a delay. The ToastHost mounted beside the page takes its ref from
 * getToastRef by way of shareHost. Pending delays live in a ref, so that leaving the screen can
 * cancel them.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import {
  createExampleScreen,
  type ExampleContentProps,
  type ExampleScreenProps,
  ExampleScroll,
  shareHost,
} from "@/components/common/design/examples/frame/createExampleScreen";
import {
  CodeBlock,
  getFrameColors,
  Sections,
  SubSectionTitle,
} from "@/components/common/design/examples/frame/parts";
import { Typo } from "@/components/common/design/Typo";
import { getToastRef, showToast } from "@/components/common/design/toast/showToast";
import { ToastHost } from "@/components/common/design/toast/ToastHost";
import { DEMOS, type Demo } from "./demos";

/**
 * Shown as text and not run, so the compiler does not check it against the toast API; a change
 * there has to be repeated here by hand.
 */
const code = `
import { getToastRef, hideToast, showToast, ToastHost } from "@orvane/design-system";

// 1. 앱 루트에 호스트 추가
<SafeAreaProvider>
  <App />
  <ToastHost ref={getToastRef()} />
</SafeAreaProvider>

// Type 1: Text Only (기본값)
showToast({ title: "이미지가 저장되었습니다" });
showToast({ variant: "error", title: "업로드에 실패했습니다" });
showToast({ title: "하단에 표시됩니다", position: "bottom" });

// Type 2: Button (자동 추론)
showToast({
  title: "변경사항이 저장되었습니다",
  actionLabel: "실행 취소",
  onActionPress: () => { /* 되돌리기 */ },
});
showToast({
  title: "요청에 실패했습니다",
  variant: "error",
  actionLabel: "다시 시도",
  onActionPress: () => { /* 다시 시도 */ },
});

// Type 3: Close (명시적 선언)
showToast({
  type: "close",
  variant: "error",
  title: "대화 모드를 일시적으로 사용할 수 없습니다",
});

// 여러 개는 12px 간격으로 쌓임
showToast({ type: "close", variant: "error", title: "세션이 만료되었습니다" });
showToast({ type: "close", variant: "error", title: "네트워크 연결이 불안정합니다" });

// Advanced (기본값: Type 1/2 1800ms, Type 3 null)
showToast({ title: "5초 후 자동으로 닫힙니다", timeout: 5000 });
showToast({ title: "수동으로만 닫을 수 있습니다", timeout: null });
showToast({
  title: "닫을 때 알림이 표시됩니다",
  onClose: () => console.log("Toast closed!"),
});
hideToast();
`;

const styles = StyleSheet.create({
  group: { marginBottom: 24 },
  buttons: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  description: { marginBottom: 12, fontSize: 13, lineHeight: 18 },
  end: { height: 40 },
});

/**
 * Made once at module load, so that renders pass the same ref; with a new one on each render React
 * would detach and reattach the host.
 */
const host = shareHost(getToastRef());

/** Cancels pending toasts on unmount. */
function useDemo() {
  // A ref keeps one Set across renders, and adding a timer to it causes no render.
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    // This is the Set itself, not a snapshot, so the cleanup also reaches timers added after
    // mount. Clearing one that has already fired does nothing.
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);

  return ({ toasts }: Demo) => {
    // Takes `after` off, so showToast receives the toast's own options alone.
    for (const { after, ...toast } of toasts) {
      // A missing or zero delay shows the toast at once. Delays count from the press, not from the
      // previous toast: with none, 100 and 200, the toasts come at 0, 100 and 200 ms.
      if (after) timers.current.add(setTimeout(() => showToast(toast), after));
      else showToast(toast);
    }
  };
}

function ToastExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  const run = useDemo();
  // Builds [title, content] pairs that Object.fromEntries turns back into a record below. Group
  // titles and demo labels serve as React keys, so they must be unique among their siblings.
  const sections = Object.entries(DEMOS).map(([section, groups]) => [
    section,
    groups.map(({ title, description, demos }) => (
      <View key={title} style={styles.group}>
        <SubSectionTitle title={title} isDark={isDark} />
        {description && (
          <Typo style={[styles.description, { color: getFrameColors(isDark).description }]}>
            {description}
          </Typo>
        )}
        <View style={styles.buttons}>
          {demos.map((demo) => (
            <Button
              key={demo.label}
              size="small"
              label={demo.label}
              variant={demo.variant}
              onPress={() => run(demo)}
            />
          ))}
        </View>
      </View>
    )),
  ]);
  // The host is a sibling of the scroll view, so it doesn't scroll away with the page. The code
  // sample is spread in after the demos and therefore comes last.
  return (
    <>
      <ExampleScroll {...props}>
        <Sections
          isDark={isDark}
          sections={{
            ...Object.fromEntries(sections),
            "Code Examples": <CodeBlock code={code} isDark={isDark} />,
          }}
        />
        <View style={styles.end} />
      </ExampleScroll>
      <ToastHost ref={host} />
    </>
  );
}

const Screen = createExampleScreen(ToastExampleContent);

/**
 * The provider wraps the whole screen, so that components inside can read the safe area insets.
 */
export const ToastExampleScreen = (props: ExampleScreenProps) => (
  <SafeAreaProvider>
    <Screen {...props} />
  </SafeAreaProvider>
);
