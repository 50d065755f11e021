/*
 * Lets the user pick the font for novel-style stories and shows the result in a sample below. The
 * chosen font lives in a settings store: a card press logs the choice and writes it there, and the
 * new value comes back to mark the card and redraw the preview. A help button opens a sheet with
 * notices.
 */
import { chunk } from "es-toolkit/array/chunk";
import CircleQuestionMark from "lucide-react-native/icons/circle-question-mark";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { RadioButton } from "@/components/common/forms/RadioButton";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { NovelUIMarkdown } from "@/components/common/markdown/novel/NovelUIMarkdown";
import {
  NOVEL_FONT_CONFIGS,
  type NovelFontId,
  resolveNovelFontFamily,
} from "@/components/common/markdown/novelFonts";
import { BulletList } from "@/components/common/popups/BulletList";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useGetFontSettingPayload, useNovelFontSettingStore } from "@/features/settings/storyAppearance";
import { getFaceStyle } from "@/platform/fonts";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const NOTICES = [
  "설정한 글꼴은 [소설형 UI]를 적용한 스토리 채팅방 내에서 확인할 수 있습니다.",
  "일부 브라우저에서는 지원이 불가합니다.",
];

/**
 * Content of the sheet behind the question mark button; it is passed to show as an element, so it
 * takes no props.
 */
const FontNotice = () => (
  <VStack bgColor="popover" ph={20} pt={40} pb={20} gap={16}>
    <Typo size="lg" weight="semibold" accessibilityRole="header">
      유의사항
    </Typo>
    <BulletList bullets={NOTICES} bulletSize="sm" bulletWeight="medium" bulletColor="primary" />
  </VStack>
);

type Props = { font: NovelFontId; isChosen: boolean; onPress: () => void };

/**
 * The fixed line height, 16 × 1.1 = 17.6, gives each name the same line box even though the cards
 * use different faces.
 */
const cardStyles = StyleSheet.create({
  card: { flex: 1, padding: 16, borderRadius: 12, borderWidth: 1, gap: 16 },
  name: { fontSize: 16, lineHeight: 17.6 },
});

/**
 * The whole card can be pressed, but it is kept out of the accessibility tree and the tab order so
 * that the radio button inside is the single control announced. Both call the same onPress. The
 * name is drawn in the medium weight of its own font and so serves as a small sample.
 */
function FontCard({ font, isChosen, onPress }: Props) {
  const { colors } = useColors();
  const { displayName } = NOVEL_FONT_CONFIGS[font];
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[cardStyles.card, { borderColor: colors[isChosen ? "brand" : "border"] }]}
    >
      <RadioButton
        selected={isChosen}
        onPress={onPress}
        borderColor={{ selected: "brand", unselected: "border" }}
        dotColor="brandStroke"
        accessibilityLabel={displayName}
      />
      <Text
        numberOfLines={1}
        style={[
          cardStyles.name,
          getFaceStyle(resolveNovelFontFamily(font, "medium")),
          { color: colors.primary },
        ]}
      >
        {displayName}
      </Text>
    </Pressable>
  );
}

/**
 * Covers the markup the preview should show: italic narration, bold speaker names with plain
 * speech, and a bold line in brackets. The blank lines separate paragraphs, and the text starts at
 * the left margin because indentation inside the template would become part of the markdown.
 */
const SAMPLE_MARKDOWN_TEXT = `*새벽 두 시, 북쪽 성의 서재에는 촛불 하나만 남아 있었다. 창밖으로 쌓이는 눈이 달빛을 받아 방 안까지 희게 번졌다. 당신은 봉인이 뜯긴 편지를 등 뒤로 감춘 채 숨을 골랐다.*

*문이 열렸다. 장갑을 벗지도 않은 대공이 문틀에 기대어 섰다. 어깨 위의 눈송이가 천천히 녹아 검은 외투 속으로 스며들었다.*

**카시안 |** "그 편지, 아직 읽지 않았다면 벽난로에 넣어 주시겠습니까."

*목소리는 낮고 정중했지만, 시선은 당신의 손끝에서 한 번도 떨어지지 않았다. 촛농이 은접시 위로 똑, 떨어졌다.*

**당신 |** "이미 읽었어요. 마지막 줄에 제 이름이 있더군요."

*긴 침묵이 흘렀다. 그는 웃는 것도 한숨을 쉬는 것도 아닌 얼굴로 다가와, 꺼져 가던 촛불을 두 손으로 감쌌다.*

**카시안 |** "그렇다면 더는 숨길 것이 없군요. 봄이 오기 전에, 저와 함께 이 성을 떠나 주십시오."

**[카시안의 신뢰가 크게 올랐습니다. 새로운 길이 열립니다.]**

*멀리서 첫 번째 종이 울렸다. 당신은 편지를 접어 그의 손에 쥐여 주었다. 눈은 그칠 기미가 없었고, 두 사람의 그림자는 어느새 하나로 겹쳐 있었다.*`;

/**
 * The half style matches the flex of a card and fills the gap beside a single one. The preview
 * takes the height left below the cards.
 */
const styles = StyleSheet.create({
  half: { flex: 1 },
  preview: { flex: 1 },
  text: { flexGrow: 1, paddingVertical: 10 },
});

/** Selects the font of stories on this device. */
export default function FontSettingScreen() {
  // There is no fallback for params here, so the screen must be opened with them. storyInfo may be
  // missing, and its fields are then logged as undefined.
  const { serviceDetail, storyInfo } = useRootRoute<"FontSettingScreen">().params;
  const { novelFontFamily, setNovelFontFamily } = useNovelFontSettingStore();
  const { availableFonts } = useGetFontSettingPayload();
  const { show } = useCustomScreenTrueSheet();
  const { colors } = useColors();

  // Logs both fonts and then stores the new one. novelFontFamily is the value of the current
  // render, so current_font is the font before this press. Pressing the chosen card again is
  // logged too, with the same font in both fields.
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
    // Writing to the store renders the screen again, which moves the mark to the new card and
    // gives the preview its font.
    setNovelFontFamily(font);
  }

  // Fonts are laid out in rows of two: five fonts become rows of 2, 2 and 1. The last row gets an
  // empty view with the same flex, so its card keeps half the width; in a row 320 wide that is
  // (320 - 8) / 2 = 156. chunk makes no empty rows, so pair[0] always exists as a key. The preview
  // scrolls by itself while the cards stay in place.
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
