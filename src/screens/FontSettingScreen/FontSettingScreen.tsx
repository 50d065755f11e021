import { chunk } from "es-toolkit/array/chunk";
import CircleQuestionMark from "lucide-react-native/icons/circle-question-mark";
import { ScrollView, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { NovelUIMarkdown } from "@/components/common/markdown/novel/NovelUIMarkdown";
import type { NovelFontId } from "@/components/common/markdown/novelFonts";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useGetFontSettingPayload, useNovelFontSettingStore } from "@/features/settings/novelFont";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { FontCard } from "./components/FontCard";
import { FontNotice } from "./components/FontNotice";
import { SAMPLE_MARKDOWN_TEXT } from "./sampleText";

const styles = StyleSheet.create({
  half: { flex: 1 },
  preview: { flex: 1 },
  text: { flexGrow: 1, paddingVertical: 10 },
});

/** The face in which this device shows stories. */
export default function FontSettingScreen() {
  const { serviceDetail, storyInfo } = useRootRoute<"FontSettingScreen">().params;
  const { novelFontFamily, setNovelFontFamily } = useNovelFontSettingStore();
  const { availableFonts } = useGetFontSettingPayload();
  const { show } = useCustomScreenTrueSheet();
  const { colors } = useColors();

  function choose(font: NovelFontId) {
    Analytics.logEvent("click_font_setting", {
      feature_name: "character",
      service_detail: serviceDetail,
      current_font: novelFontFamily,
      selected_font: font,
      character_id: storyInfo?.characterId,
      character_name: storyInfo?.characterName,
      character_category: storyInfo?.characterCategory,
      character_genre: storyInfo?.characterGenre,
      character_target: storyInfo?.characterTarget,
      creator_id: storyInfo?.creatorId,
      creator_name: storyInfo?.creatorName,
      prompt_category: storyInfo?.promptCategory,
      visibility: storyInfo?.visibility,
    });
    setNovelFontFamily(font);
  }

  return (
    <ScreenLayout>
      <TopNavigation
        back
        title="글꼴"
        RightElement={
          <ThemedIcon.Pressable
            role="button"
            aria-label="유의사항"
            hitSlop={10}
            width={24}
            color="lineGray1"
            onPress={() =>
              void show({
                Component: <FontNotice />,
                trueSheetProps: { detents: ["auto"], accessibilityLabel: "유의사항" },
              })
            }
          >
            <CircleQuestionMark />
          </ThemedIcon.Pressable>
        }
      />
      <VStack role="radiogroup" aria-label="글꼴" p={20} gap={8}>
        {chunk(availableFonts, 2).map((pair) => (
          <HStack key={pair[0]} gap={8}>
            {pair.map((font) => (
              <FontCard
                key={font}
                font={font}
                isChosen={font === novelFontFamily}
                onPress={() => choose(font)}
              />
            ))}
            {pair.length === 1 && <View style={styles.half} />}
          </HStack>
        ))}
      </VStack>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={[styles.preview, { backgroundColor: colors.primaryForeground }]}
        contentContainerStyle={styles.text}
      >
        <NovelUIMarkdown contents={SAMPLE_MARKDOWN_TEXT} novelFontId={novelFontFamily} allowFontScaling />
      </ScrollView>
    </ScreenLayout>
  );
}
