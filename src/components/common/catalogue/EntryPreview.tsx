/*
 * Renders one entry inside its decorators and catches what it throws, offering another try. The
 * component is composed from the entry alone, and the arguments reach it through a context. That
 * way an edited argument renders the example again without creating a new component type, which
 * would lose its state.
 */
import { type ComponentType, createContext, Suspense, use, useMemo } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ErrorBoundary } from "@/components/common/errors/ErrorBoundary";
import type { Args, Entry, Preview } from "./records";

const ArgsContext = createContext<Args>({});

const styles = StyleSheet.create({ full: { flex: 1 }, padded: { padding: 20, gap: 16 } });

/** Created once per entry, so that changed args update the example instead of remounting it. */
function compose({ meta, story }: Entry, preview: Preview): ComponentType {
  const Example = meta.component ?? (() => null);
  // An entry with its own `render` decides what is drawn; otherwise its component gets the
  // arguments as props.
  const Story: ComponentType = () => {
    const args = use(ArgsContext);
    return story.render ? story.render(args) : <Example {...args} />;
  };
  // Each decorator wraps the result so far. Those of the entry file come first and end up inside,
  // the shared ones of the preview outside.
  return [...(meta.decorators ?? []), ...preview.decorators].reduce<ComponentType>(
    (Inner, decorate) => () => decorate(Inner),
    Story,
  );
}

type Props = { entry: Entry; preview: Preview; args: Args };

export function EntryPreview({ entry, preview, args }: Props) {
  // A new result here is a new component type to React and remounts the example, so `args` must
  // not become a dependency.
  const Story = useMemo(() => compose(entry, preview), [entry, preview]);
  const element = (
    <ErrorBoundary
      fallback={({ error, resetError }) => (
        <VStack gap={12} p={20} alignItems="flex-start">
          <Typo role="alert">{`그리지 못했어요: ${error.message}`}</Typo>
          <Button size="default" variant="outline" label="다시 그리기" onPress={resetError} />
        </VStack>
      )}
    >
      <Suspense>
        <ArgsContext value={args}>
          <Story />
        </ArgsContext>
      </Suspense>
    </ErrorBoundary>
  );
  return entry.meta.parameters?.layout === "fullscreen" ? (
    <View style={styles.full}>{element}</View>
  ) : (
    <ScrollView contentContainerStyle={styles.padded} keyboardShouldPersistTaps="handled">
      {element}
    </ScrollView>
  );
}
