/*
 * Shows a row of buttons, one for each entry of `sections`, and draws the chosen section below
 * them. The path picks the first section; after that the choice lives in state, and pressing a
 * button does not change the path. Sections are drawn inside Suspense, so one that loads late
 * leaves its place blank instead of holding back the screen.
 */
import { Suspense, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { getPagePath } from "@/platform/pagePath";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { sections } from "./sections";

const styles = StyleSheet.create({ content: { padding: 20, gap: 16 } });

/** The common components, to look at and to try. In a browser at /catalogue, or at /catalogue/<section>. */
export default function ComponentCatalogueScreen() {
  const { canGoBack } = useRootNavigation();
  // The leading slash makes the first part blank: "/catalogue/home" splits into "", "catalogue"
  // and "home", so index 2 is the section's name. The function form reads the path only on the
  // first render.
  const [current, setCurrent] = useState(() => getPagePath().split("/")[2] ?? "");
  // A name that is not in `sections` finds nothing, in which case the title falls back to the
  // general one and no section is drawn.
  const section = sections[current];

  return (
    <ScreenLayout>
      <TopNavigation title={section?.title ?? "컴포넌트"} back={canGoBack()} />
      <HStack ph={20} gap={8} flexWrap="wrap">
        {Object.entries(sections).map(([name, { title }]) => (
          <Pressable
            key={name}
            accessibilityRole="button"
            ph={12}
            pv={8}
            rounded="rounded-md"
            bg={name === current ? "primary" : "secondary"}
            onPress={() => setCurrent(name)}
          >
            <Typo size="sm" leading="none" fontColor={name === current ? "primaryForeground" : "primary"}>
              {title}
            </Typo>
          </Pressable>
        ))}
      </HStack>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Suspense>{section && <section.Component />}</Suspense>
      </ScrollView>
    </ScreenLayout>
  );
}
