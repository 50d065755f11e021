import Sparkles from "lucide-react-native/icons/sparkles";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { createTabConfig } from "@/components/common/design/TabBar";
import { TabBarStandalone } from "@/components/common/design/TabBarStandalone";
import { Tabs } from "@/components/common/design/Tabs";
import { TabsItem } from "@/components/common/design/TabsItem";
import { TabView } from "@/components/common/design/TabView";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CommonImage } from "@/components/common/images/CommonImage";
import { Image } from "@/components/common/images/Image";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { SkeletonWrapper } from "@/components/common/images/Skeleton";
import { CustomRefreshFlatList } from "@/components/common/lists/CustomRefreshFlatList";
import { Tabs as AppTabs } from "@/components/common/tabs/Tabs";
import { wait } from "@/lib/async";
import { ENV } from "@/platform/env";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { Example } from "./Example";
import { ImpressionExamples } from "./ImpressionExamples";

const tabExamplesStyles = StyleSheet.create({
  pager: { height: 200 },
  wide: { width: 900, height: 48, justifyContent: "center" },
});

const GENRES = ["로맨스", "판타지", "무협", "일상", "스릴러", "역사"];

function Page({ name }: { name: string }) {
  return (
    <ScrollView>
      <Typo p={12}>{name} 이야기</Typo>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} testID={`${name}-shelf`}>
        <View style={tabExamplesStyles.wide}>
          <Typo ph={12}>옆으로 넘기는 책장</Typo>
        </View>
      </ScrollView>
      {GENRES.map((genre) => (
        <Typo key={genre} p={12}>
          {name} 속의 {genre}
        </Typo>
      ))}
    </ScrollView>
  );
}

const toTab = (name: string) => ({ key: name, title: name, renderComponent: () => <Page name={name} /> });
const TABS = GENRES.slice(0, 4).map(toTab);
const ICON_TABS = GENRES.map((name, index) => ({
  ...toTab(name),
  leftIcon: index === 0 && (
    <ThemedIcon width={16}>
      <Sparkles />
    </ThemedIcon>
  ),
  badge: index === 1 ? 0 : undefined,
  error: index === 2,
}));

const config = createTabConfig(
  [
    { key: "all", title: "전체" },
    { key: "new", title: "신작", essential: true },
  ],
  { all: () => <Page name="전체" />, new: () => <Page name="신작" /> },
);

function TabExamples() {
  const [count, setCount] = useState(TABS.length);
  const [index, setIndex] = useState(0);
  const [chosen, setChosen] = useState("a");
  const tabs = TABS.slice(0, count).map((tab, index) => ({ ...tab, hasUpdate: index === 1 }));
  return (
    <>
      <Example title="Tabs (app)" column>
        <View style={tabExamplesStyles.pager}>
          <AppTabs tabs={tabs} showTabSeparator onIndexChange={setIndex} />
        </View>
        <Button
          label="탭 줄이기"
          size="small"
          variant="outline"
          onPress={() => setCount(count > 1 ? count - 1 : TABS.length)}
        />
      </Example>
      <Example title="TabBarStandalone" column>
        <TabBarStandalone tabs={config.routes} currentIndex={index} onIndexChange={setIndex} />
      </Example>
      <Example title="TabView" column>
        <View style={tabExamplesStyles.pager}>
          <TabView {...config} compact />
        </View>
      </Example>
      <Example title="Tabs, pill" column>
        <View style={tabExamplesStyles.pager}>
          <Tabs tabs={ICON_TABS} variant="pill" lazy />
        </View>
      </Example>
      <Example title="Tabs, selector" column>
        <Tabs onValueChange={setChosen}>
          <TabsItem value="a" label="단축어" essentialIcon />
          <TabsItem value="b" label="내 정보" error />
          <TabsItem value="c" label="메모" />
        </Tabs>
        <Typo size="sm">{chosen}</Typo>
      </Example>
    </>
  );
}

const cover = (id: string, shape: "square" | "portrait") => `${ENV.IMAGE_URL}/stories/${id}/${shape}.webp`;
const CASTLE = cover("winter-duke", "portrait");
const COVERS = [
  { portraitImage: { w600: CASTLE } },
  { profileImage: { w600: cover("moon-embroidery", "square") } },
  {},
];

function Pictures() {
  const { colors } = useColors();
  const { navigate } = useRootNavigation();
  const [count, setCount] = useState(0);
  return (
    <>
      <Example title="CommonImage" column>
        <Button label="그림 하나 더" size="default" variant="outline" onPress={() => setCount(count + 1)} />
        {Array.from({ length: count }, (_, index) => (
          <CommonImage
            key={`picture-${index + 1}`}
            uri={CASTLE}
            width={160}
            borderRadius={12}
            borderWidth={1}
            accessibilityLabel={`성 ${index + 1}`}
            onPress={() => navigate("ImageViewerScreen", { imageUrl: CASTLE })}
          />
        ))}
      </Example>
      <Example title="PortraitThumbnail, Image, SkeletonWrapper">
        {COVERS.map((images) => (
          <View
            key={Object.keys(images).join() || "none"}
            style={{
              width: 96,
              height: 128,
              borderRadius: 12,
              borderWidth: 1,
              borderColor: colors.border,
              overflow: "hidden",
            }}
          >
            <PortraitThumbnail {...images} width={96} height={128} />
          </View>
        ))}
        <Image uri={CASTLE} width={48} height={48} borderRadius={24} borderWidth={1} />
        <Image width={48} height={48} borderRadius={24} borderWidth={1} />
        <SkeletonWrapper isLoading layout={[{ width: 96, height: 48, borderRadius: 12 }]} />
      </Example>
    </>
  );
}

const ROWS = Array.from({ length: 30 }, (_, index) => `${index + 1}번째 소식`);
const refreshExampleStyles = StyleSheet.create({ list: { height: 240 } });

function RefreshExample() {
  const [count, setCount] = useState(0);
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await wait(800);
    setCount((before) => before + 1);
    setRefreshing(false);
  };
  return (
    <Example title="CustomRefreshFlatList" column>
      <Typo size="sm">{count}번 새로 고쳤어요</Typo>
      <View style={refreshExampleStyles.list}>
        <CustomRefreshFlatList
          data={ROWS}
          keyExtractor={(name) => name}
          renderItem={({ item }) => <Typo p={12}>{item}</Typo>}
          refreshControl={{ refreshing: isRefreshing, onRefresh: () => void refresh() }}
        />
      </View>
    </Example>
  );
}

export default function VisualsSection() {
  return (
    <>
      <TabExamples />
      <Pictures />
      <ImpressionExamples />
      <RefreshExample />
    </>
  );
}
