/*
 * Shows the cards, badges and detail parts of works side by side, in variants of their props. One
 * story from a hook supplies the images, creator and card content, and the constants below supply
 * what the story doesn't. From that story a sample series and a search item are derived, then
 * shared by several specimens. Nothing is drawn until the story is there.
 */
import { ScrollView } from "react-native";
import { CharacterIntroMessages } from "@/components/character/intro/CharacterIntroMessages";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { MyPageListItem } from "@/components/common/lists/MyPageListItem";
import { BADGE_COLOR_SCHEMES, Badge } from "@/components/content/Badge";
import { ContentBadge } from "@/components/content/ContentBadge";
import { ContentDetailDescription } from "@/components/content/ContentDetailDescription";
import { CreatorInfo } from "@/components/content/CreatorInfo";
import { CharacterContentCard } from "@/components/content/cards/CharacterContentCard";
import { ContentCard } from "@/components/content/cards/ContentCard";
import { NovelThumbnail } from "@/components/content/NovelThumbnail";
import { ContentUpdateInfoEntry } from "@/components/contentUpdate/ContentUpdateInfoEntry";
import { useShowUpdateInfoReadOnlySheet } from "@/components/contentUpdate/useShowUpdateInfoReadOnlySheet";
import { RepresentativeBadge } from "@/components/profile/RepresentativeBadge";
import { RepresentativeBadgeRank } from "@/components/profile/RepresentativeBadgeRank";
import { SeriesCard } from "@/components/series/SeriesCard";
import { SeriesCardSkeleton } from "@/components/series/SeriesCardSkeleton";
import { InsufficientPebbitBottomSheet } from "@/components/store/InsufficientPebbitBottomSheet";
import type { ContentSearchItem } from "@/features/search/records";
import type { StorySeries } from "@/features/series/records";
import { useGetStory } from "@/features/storyDetail/useGetStory";
import { DEFAULT_ONBOARDING_BADGE_URL } from "@/services/links/images";
import { Specimen } from "./Specimen";

/**
 * `as const` keeps the literal names, which a plain string[] would lose when they are passed as
 * `colorType`.
 */
const COLORS = ["blue", "gray", "green", "purple", "red"] as const;
/**
 * Taken from the scheme table itself, so a type added there gets its own row of badges without a
 * change here. Object.keys is typed as string[], hence the cast.
 */
const TYPES = Object.keys(BADGE_COLOR_SCHEMES) as (keyof typeof BADGE_COLOR_SCHEMES)[];
/**
 * N and R have no `colors`, so they show the badges without given colours, while SR and SSR pass
 * two. `rank` also serves as the React key and has to be unique.
 */
const RANKS = [
  { rank: "N", title: "첫 대화" },
  { rank: "R", title: "이야기 수집가" },
  { rank: "SR", title: "밤의 독자", colors: ["#7C5CFF", "#FFD6F5"] },
  { rank: "SSR", title: "천 번의 결말", colors: ["#E8455A", "#FFE28A"] },
];
/**
 * Shared by the entry in the page and the sheet it opens, so the two agree on the version and
 * time. The Z marks UTC: 03:00 here is 12:00 in Seoul on the same day.
 */
const UPDATE = {
  toVersion: 3,
  releasedAt: "2026-12-21T03:00:00.000Z",
  releaseNote: "새 결말이 하나 늘었어요.",
};
/**
 * Builds 14 Markdown sections. `index` starts at 0, so the headings run from "1막" to "14막". The
 * blank line after a heading and the one from join keep headings and paragraphs separate blocks;
 * the repetition makes a text long enough to try the description's handling of length.
 */
const DESCRIPTION = Array.from(
  { length: 14 },
  (_, index) => `## ${index + 1}막\n\n겨울성의 창은 모두 **남쪽**으로 나 있다. 봄이 먼저 오는 쪽이다.`,
).join("\n\n");
/**
 * A short exchange in speaking order, with the assistant first and last. The first message has a
 * blank line inside, so it covers a message of more than one paragraph.
 */
const INTRO = [
  { role: "assistant", content: "왔어?\n\n기다린 건 아니고. 그냥 창밖을 보고 있었어." },
  { role: "user", content: "비 오는데 안 추워?" },
  { role: "assistant", content: "추우면 네가 우산을 들고 오겠지." },
];

/** What the pages and lists of works share. */
export default function ContentSection() {
  const showUpdate = useShowUpdateInfoReadOnlySheet();
  const { character: story } = useGetStory({ storyId: "winter-duke" });
  // Stands after both hook calls, because React needs the same hooks in the same order in a render
  // with a story and in one without. Below this line `story` is known to be set.
  if (!story) return null;
  const { profileImage, portraitImage, creator } = story;
  // The cast lets an incomplete object pass as a StorySeries, so the type checker won't report a
  // missing field. If SeriesCard starts to read another field, it has to be added here by hand.
  // The images are the story's own. The two cards below differ just in `isOwner`, which shows what
  // the owner sees of a private series.
  const series = {
    _id: "winter",
    name: "겨울성 연대기",
    description: "잠든 대공과 깨우는 사람들",
    original: { isOriginal: true },
    portraitImage,
    profileImage,
    visibility: "private",
    visibleStoryCount: 10,
    seriesFanficCount: 2,
  } as StorySeries;
  // `type` and `fanfic` come after the spread, so they win over fields of the same name in the
  // story. The CharacterContentCard specimen later changes `type` to "character" in a copy, which
  // gives it the other kind without a second request.
  const work: ContentSearchItem = { ...story, type: "story", fanfic: { isFanfic: true } };
  // Props that the four cards have in common. They are spread first in the JSX, so a prop written
  // after them, such as `content`, replaces the shared one.
  const card = { content: work, index: 0, showVisibility: true, showType: true, onPress: () => {} };
  // The Badge specimen is a grid with a row per type and five colours in it. For the ranks, `{
  // rank, ...title }` leaves an object with the title and, where given, the colours; it is spread
  // into the full badge, while the rank mark gets `title.colors`, undefined for N and R.
  // ContentBadge sits in grey boxes of fixed size that take the place of a thumbnail, with 12,345
  // and 999 as a large and a small count.
  return (
    <>
      <Specimen title="ContentCard">
        <ContentCard {...card} imageWidth={114} imageHeight={171} showTags />
        <ContentCard {...card} imageWidth={114} imageHeight={171} showRanking showCreatorInfo={false} />
      </Specimen>
      <Specimen title="CharacterContentCard">
        <CharacterContentCard {...card} imageLength={160} showTags />
        <CharacterContentCard
          {...card}
          content={{ ...work, type: "character" }}
          imageLength={160}
          totalMessageCount={12_345}
          showRanking
          hideCreatorInfo
        />
      </Specimen>
      <Specimen title="NovelThumbnail">
        <NovelThumbnail
          width={200}
          {...{ profileImage, portraitImage }}
          isImageOverlayEnabled
          isTavioOriginal
        />
        <NovelThumbnail width={200} profileImage={profileImage} fanficSeriesSection />
      </Specimen>
      <Specimen title="CreatorInfo">
        <CreatorInfo name={creator.nickname} isCertified onPress={() => {}} />
        <CreatorInfo name={creator.nickname} size="small" />
        <CreatorInfo type="text" name={creator.nickname} isCertified />
      </Specimen>
      <Specimen title="SeriesCard">
        <ScrollView horizontal>
          <HStack gap={8}>
            <SeriesCard series={series} imageLength={110} isOwner />
            <SeriesCard series={series} imageLength={110} />
            <SeriesCardSkeleton imageLength={110} />
          </HStack>
        </ScrollView>
      </Specimen>
      <Specimen title="Badge" column>
        {TYPES.map((type) => (
          <HStack key={type} gap={8}>
            {COLORS.map((colorType) => (
              <Badge key={colorType} label="연재" type={type} colorType={colorType} />
            ))}
          </HStack>
        ))}
      </Specimen>
      <Specimen title="ContentBadge">
        <VStack style={{ width: 160, height: 60, backgroundColor: "#8a8a8a" }}>
          <ContentBadge isAdult totalMessageCount={12_345} />
        </VStack>
        <VStack style={{ width: 120, height: 60, backgroundColor: "#8a8a8a" }}>
          <ContentBadge totalMessageCount={999} size="small" />
        </VStack>
      </Specimen>
      <Specimen title="RepresentativeBadge" column>
        {RANKS.map(({ rank, ...title }) => (
          <HStack key={rank} gap={8} alignItems="center">
            <RepresentativeBadge rank={rank} {...title} image={DEFAULT_ONBOARDING_BADGE_URL} />
            <RepresentativeBadgeRank rank={rank} colors={title.colors} />
            <RepresentativeBadgeRank rank={rank} colors={title.colors} disabled />
          </HStack>
        ))}
      </Specimen>
      <ContentUpdateInfoEntry
        version={UPDATE.toVersion}
        releasedAt={UPDATE.releasedAt}
        onPress={() => showUpdate({ updateInfo: UPDATE, eventParams: {} })}
      />
      <ContentDetailDescription text={DESCRIPTION} genreType="fanfic" />
      <CharacterIntroMessages messages={INTRO} characterName="서이안" characterImage={profileImage.w200} />
      <MyPageListItem
        title="활동 배지"
        onPress={() => {}}
        rightElement={<Badge label="3" type="secondary" colorType="gray" />}
      />
      <InsufficientPebbitBottomSheet onPressNavigate={() => {}} />
    </>
  );
}
