/*
 * Draws the tab samples described in `SAMPLES`, one section per key, and adds a usage text at the
 * end. Each sample is rendered by a component with its own state, which chooses between two forms
 * of `Tabs`: child items for a plain selector, or a `tabs` array whose entries also render a page.
 * The selection reported by `Tabs` is used for the caption; it is not passed back, so the tabs
 * keep their own state.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import {
  Caption,
  CodeBlock,
  Sections,
  SubSectionTitle,
} from "@/components/common/design/examples/frame/parts";
import { Tabs } from "@/components/common/design/Tabs";
import { TabsItem } from "@/components/common/design/TabsItem";
import { Typo } from "@/components/common/design/Typo";
import { SAMPLES, type Sample } from "./samples";

/**
 * Margin and minimum height add up to 156, which leaves at most 60 of the 216 in `styles.paged`
 * for the tab header before a card is cut short.
 */
const sceneCardStyles = StyleSheet.create({
  card: {
    minHeight: 140,
    marginTop: 16,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: "#262626",
    gap: 8,
  },
});

type SceneCardProps = { title: string; note?: string; isDark: boolean };

/**
 * The page shown in paged samples. Its colours are chosen at render time from `isDark`, and a
 * missing note leaves just the title.
 */
const SceneCard = ({ title, note, isDark }: SceneCardProps) => (
  <View style={[sceneCardStyles.card, { backgroundColor: isDark ? "#171717" : "#FAFAFA" }]}>
    <Typo size="base" weight="bold" style={{ color: isDark ? "#FAFAFA" : "#171717" }}>
      {title}
    </Typo>
    {note && (
      <Typo size="sm" weight="regular" style={{ color: isDark ? "#A3A3A3" : "#525252" }}>
        {note}
      </Typo>
    )}
  </View>
);

/**
 * Plain text for the code section; the handlers and scenes in it are not run.
 */
const code = `
import { Tabs, TabsItem } from "@orvane/design-system";

// 선택 모드: onValueChange는 알림용이라 생략 가능
<Tabs initialValue="a" onValueChange={(value) => console.log(value)}>
  <TabsItem value="a" label="Tab A" />
  <TabsItem value="b" label="Tab B" essentialIcon />
</Tabs>

<Tabs variant="pill" initialValue="a">
  <TabsItem value="a" label="전체" />
  <TabsItem value="b" label="메시지" badge={8} />
</Tabs>

// TabView 모드: scene 분리, lazy render, swipe
const tabs = [
  { key: "overview", label: "개요", renderComponent: () => <OverviewScene /> },
  { key: "messages", label: "메시지", badge: 8, renderComponent: () => <MessagesScene /> },
];

<Tabs tabs={tabs} initialValue="overview" lazy swipeEnabled />
`;

const styles = StyleSheet.create({
  sample: { gap: 12, marginBottom: 24 },
  // A pager needs a fixed height.
  paged: { height: 216 },
  clipped: { borderRadius: 12, overflow: "hidden" },
});

type Props = { sample: Sample; isDark: boolean };

/**
 * Renders one sample with its subtitle, its tabs and, if there is one, a caption. The presence of
 * `routes` decides the form: with it, the container gets the fixed pager height and `Tabs`
 * receives page renderers; without it, the items become children.
 */
function TabsSample({ sample, isDark }: Props) {
  const { title, start, variant, tabWidth, isNamed, note, width, isClipped, lazy, scrollEnabled } = sample;
  // Begins with the same `start` that `Tabs` gets as `initialValue`, so the caption is right
  // before the first press. It is a copy for display and does not control the tabs.
  const [value, setValue] = useState(start);
  // Samples that are not named pass no handler, so choosing a tab there does not re-render this
  // component.
  const shared = { variant, tabWidth, initialValue: start, onValueChange: isNamed ? setValue : undefined };
  // A named sample shows its selection, for example "current: home" at the start of the first one,
  // and this takes precedence over `note`.
  const caption = isNamed ? `current: ${value}` : note;
  return (
    <View style={styles.sample}>
      <SubSectionTitle title={title} isDark={isDark} />
      <View style={[{ width }, "routes" in sample && styles.paged, isClipped && styles.clipped]}>
        {"routes" in sample ? (
          <Tabs
            {...shared}
            lazy={lazy}
            scrollEnabled={scrollEnabled}
            tabs={sample.routes.map(({ page, note: pageNote, ...route }) => ({
              ...route,
              // The route's own note goes to the card, renamed to `pageNote` so that it does not
              // hide the sample's note used for the caption. `page` and `note` are taken out, and
              // the remaining fields, such as `key`, `label` and `badge`, describe the tab.
              renderComponent: () => <SceneCard title={page} note={pageNote} isDark={isDark} />,
            }))}
          />
        ) : (
          <Tabs {...shared}>
            {sample.items.map((item) => (
              <TabsItem key={item.value} {...item} />
            ))}
          </Tabs>
        )}
      </View>
      {caption && (
        <Caption weight="regular" isDark={isDark}>
          {caption}
        </Caption>
      )}
    </View>
  );
}

function TabsExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  // Sample titles serve as React keys, so they have to be unique within a section. Two equal ones
  // would confuse the state kept per sample.
  const sections = Object.entries(SAMPLES).map(([title, samples]) => [
    title,
    samples.map((sample) => <TabsSample key={sample.title} sample={sample} isDark={isDark} />),
  ]);
  return (
    <ExampleScroll {...props}>
      <Sections
        isDark={isDark}
        sections={{
          ...Object.fromEntries(sections),
          "Code Example": <CodeBlock code={code} isDark={isDark} />,
        }}
      />
    </ExampleScroll>
  );
}

export const TabsExampleScreen = createExampleScreen(TabsExampleContent);
