import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { CodeBlock } from "@/components/common/design/examples/frame/CodeBlock";
import {
  createExampleScreen,
  type ExampleContentProps,
  type ExampleScreenProps,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { ExampleScroll } from "@/components/common/design/examples/frame/ExampleScroll";
import { getFrameColors } from "@/components/common/design/examples/frame/getFrameColors";
import { Sections } from "@/components/common/design/examples/frame/Sections";
import { SubSectionTitle } from "@/components/common/design/examples/frame/SubSectionTitle";
import { shareHost } from "@/components/common/design/examples/frame/shareHost";
import { Typo } from "@/components/common/design/Typo";
import { getToastRef, showToast } from "@/components/common/design/toast/showToast";
import { ToastHost } from "@/components/common/design/toast/ToastHost";
import { code } from "./code";
import { DEMOS, type Demo } from "./demos";

const styles = StyleSheet.create({
  group: { marginBottom: 24 },
  buttons: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  description: { marginBottom: 12, fontSize: 13, lineHeight: 18 },
  end: { height: 40 },
});

const host = shareHost(getToastRef());

/** Toasts to come are dropped with the screen: in the app those that wait for a press would stay. */
function useDemo() {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);

  return ({ toasts }: Demo) => {
    for (const { after, ...toast } of toasts) {
      if (after) timers.current.add(setTimeout(() => showToast(toast), after));
      else showToast(toast);
    }
  };
}

function ToastExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  const run = useDemo();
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

export const ToastExampleScreen = (props: ExampleScreenProps) => (
  <SafeAreaProvider>
    <Screen {...props} />
  </SafeAreaProvider>
);
