/*
 * Turns one section record into its component: a row of recent chats, a row of character cards, or
 * nothing. `draw` makes the choice and the exported component wraps the result in `SectionFrame`,
 * which receives the same props. The press and impression handlers come from the caller, so the
 * sections of a page can share one set.
 */
import { RecentChatListSection } from "@/components/home/sections/RecentChatListSection";
import { SectionFrame } from "@/components/home/sections/SectionFrame";
import type { usePressCharacterInfo } from "@/features/characterDetail/usePressCharacterInfo";
import type { CharacterHomeSection } from "@/features/home/records";
import { openExternal } from "@/services/links/openExternal";
import { HorizontalListSection } from "./HorizontalListSection";

type Props = {
  filterName: string;
  section: CharacterHomeSection;
  isVisible: boolean;
  /** The section's number among the page's card sections. */
  setRank?: number;
  onSectionLayout?: (sectionId: string, top: number, height: number) => void;
  handlers: ReturnType<typeof usePressCharacterInfo>;
};

/**
 * Called as a plain function during render, not mounted as a component, so it must not use hooks.
 * For an unsupported layout or type it returns null, and the frame is still rendered around that.
 */
function draw({ section, filterName, isVisible, setRank, handlers }: Props) {
  if (section.layout !== "Carousel") return null;
  if (section.type === "RecentChatCarousel") {
    return (
      <RecentChatListSection
        title={section.title}
        defaultTitle="최근 대화한 캐릭터"
        chatList={section.items}
        trackingEnable={isVisible}
        onPressChatRoom={handlers.onPressChatRoom}
        onItemImpression={handlers.onRecentChatImpression}
      />
    );
  }
  if (section.type !== "CharacterCarousel") return null;
  // Held in a constant so that the check for its presence still counts inside the press handler.
  // Without `getMore` the row gets no `onPressMore`; with it but no path, an empty string is
  // passed on.
  const { getMore } = section;
  return (
    <HorizontalListSection
      title={section.title ?? ""}
      data={section.items}
      tags={section.tags}
      setType={section.setType ?? ""}
      setRank={setRank}
      isVisible={isVisible}
      showRanking={section.showIndex}
      filterName={filterName}
      onPressCard={handlers.onPressCard}
      onPressCreator={handlers.onPressCreator}
      onPressTag={handlers.onPressHeaderTag}
      onPressMore={getMore && (() => void openExternal(getMore.appPath ?? ""))}
    />
  );
}

/** One section of a page of characters, as the server describes it. One of another kind is left out. */
export const CharacterHomeBFFSectionRenderer = (props: Props) => (
  <SectionFrame {...props} featureName="single_character">
    {draw(props)}
  </SectionFrame>
);
