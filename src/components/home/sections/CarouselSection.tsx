/*
 * Picks the component for a carousel section by its `type` and passes on the data and handlers
 * which that kind needs. The switch also narrows the section's type, so each case can read the
 * fields of its own variant.
 */
import type { HomeSection } from "@/features/home/records";
import { openExternal } from "@/services/links/openExternal";
import { HorizontalListSection } from "./HorizontalListSection";
import { RecentChatListSection } from "./RecentChatListSection";
import type { SectionProps } from "./SectionProps";
import { TaggedWorksSection } from "./TaggedWorksSection";

type Props = Pick<SectionProps, "isVisible" | "setRank" | "filterName" | "handlers"> & {
  section: Extract<HomeSection, { layout: "Carousel" }>;
};

/** A row that scrolls sideways, of whatever it holds. */
export function CarouselSection({ section, isVisible, setRank, filterName, handlers }: Props) {
  switch (section.type) {
    // Missing titles and set types become empty strings. The handler for more exists only if the
    // section has a `getMore`; otherwise undefined is passed, so the list can tell that there is
    // nothing more to open.
    case "CharacterCarousel":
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
          recoId={section.recoId}
          modelName={section.modelName}
          onPressCard={handlers.onPressCard}
          onPressCreator={handlers.onPressCreator}
          onPressTag={handlers.onPressHeaderTag}
          onPressMore={section.getMore && (() => void openExternal(section.getMore?.appPath ?? ""))}
        />
      );
    case "TagCarousel":
      return <TaggedWorksSection tags={section.items} onPressTag={handlers.onPressTag} />;
    // The server's title is passed beside a default one, so the list itself chooses between them.
    case "RecentChatCarousel":
      return (
        <RecentChatListSection
          variant="card"
          title={section.title}
          defaultTitle="최근 플레이한 스토리"
          chatList={section.items}
          trackingEnable={isVisible}
          onPressChatRoom={handlers.onPressChatRoom}
          onItemImpression={handlers.onRecentChatImpression}
        />
      );
    // A type without a case here draws nothing instead of failing.
    default:
      return null;
  }
}
