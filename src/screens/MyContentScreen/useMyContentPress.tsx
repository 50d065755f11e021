/*
 * Handles presses on the cards of an author's list and logs what was seen and pressed. An
 * impression id ties these together: it is stored under the work's sourceId when the card is
 * shown, looked up again on a press, and passed to the next screen as funnelId. Sanctioned works
 * lead to a sheet instead of their page, and a separate handler explains a block in more detail.
 */
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import {
  MyContentBlockedInfoBottomSheet,
  MyContentBlockSheet,
} from "@/components/myContent/MyContentBlockedInfoBottomSheet";
import { useAdultContentGuard } from "@/components/myContent/useAdultContentGuard";
import { getContentItemTavioOriginalStatus, TavioOriginalStatus } from "@/features/myContent/originals";
import type { MyContentItem } from "@/features/myContent/records";
import { isSanctioned } from "@/features/myContent/sanctions";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { uuid } from "@/lib/uuid";
import { Analytics } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { COMPANY_LINKS } from "@/services/links/pages";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type Filters = { filterName: string; visibility?: string };
type Impression = { item: MyContentItem; index: number; impId: string };

/** Opens a work from the list, and logs impressions and presses. */
export function useMyContentPress({ filterName, visibility = "all" }: Filters) {
  const navigation = useRootNavigation();
  const screenName = useRootRoute().name;
  const openUrl = useOpenUrl();
  const { show } = useCustomScreenTrueSheet();
  const { passAdultContentGuard } = useAdultContentGuard();
  const { addImpression, getImpId } = useImpressionTracker();

  // Impressions and clicks share these fields, so a click can be matched to its impression by
  // imp_id.
  const logCardEvent = (event: string, { item, index, impId }: Impression) =>
    Analytics.logEvent(event, {
      character_id: item.sourceId,
      character_name: item.name,
      feature_name: item.type,
      filter_name: filterName,
      imp_id: impId,
      index,
      is_adult: item.isAdult,
      is_for_funnel: true,
      service_detail: "my_character",
      visibility,
    });

  function logImpression(impression: Impression) {
    const { item, impId } = impression;
    logCardEvent("imp_my_contents_unit", impression);
    const status = getContentItemTavioOriginalStatus(item.visibility, item.original);
    // A card whose work can be submitted logs a second impression for that button. Its id is
    // derived from the card's, so "abc" gives "abc_stats" and the two stay distinct but related.
    if (status === TavioOriginalStatus.CAN_SUBMIT) {
      Analytics.logEvent("imp_tavio_original_submit_btn", {
        character_id: item.sourceId,
        imp_id: `${impId}_stats`,
        is_for_funnel: false,
        service_detail: "my_character",
      });
    }
    // Must use the same id that was just logged, as onPressCard reads it back for the click.
    addImpression(item.sourceId, impId);
  }

  /** For a card that is pressed before its impression was logged. */
  function logLateImpression(item: MyContentItem, index: number): string {
    // The id is stored as well as returned, so a second press on the card finds it and logs no
    // further impression.
    const impId = uuid();
    logCardEvent("imp_my_contents_unit", { item, index, impId });
    addImpression(item.sourceId, impId);
    return impId;
  }

  function onPressCard(item: MyContentItem, index: number) {
    // The sourceId goes by the name characterId for stories too, because both screens take it
    // under that parameter.
    const { sourceId: characterId, type } = item;
    // The right side runs only if no id is stored, so the impression is logged before the click
    // that refers to it.
    const funnelId = getImpId(characterId) ?? logLateImpression(item, index);
    logCardEvent("click_my_contents_unit", { item, index, impId: funnelId });
    // The order matters: a sanctioned work of either type stops here, though its click has been
    // logged. Characters open directly, and any other type opens only if the adult content guard
    // returns true.
    if (isSanctioned(item))
      void show({ Component: <MyContentBlockSheet blockedInfo={item.moderationInfo} /> });
    else if (type === CONTENT_CATEGORY.CHARACTER)
      navigation.navigate("CharacterInfoScreen", { characterId, funnelId });
    else if (passAdultContentGuard(item)) navigation.navigate("StoryInfoScreen", { characterId, funnelId });
  }

  const openCustomerCenter = () =>
    void openUrl({ url: COMPANY_LINKS.CUSTOMER_CENTER, withChannelTalk: true });

  function onPressBlockedInfo(content: MyContentItem) {
    const { moderationInfo } = content;
    // Without moderation info there is nothing to explain, so neither the event nor the sheet
    // follows.
    if (!moderationInfo) return;
    Analytics.logEvent("click_block_tooltip", {
      blocked_type: moderationInfo.blockedType,
      feature_name: "my_character",
      screen_name: screenName,
      service_detail: "my_character",
    });
    const info = { content, blockedInfo: moderationInfo, onPressCustomerCenter: openCustomerCenter };
    void show({ Component: <MyContentBlockedInfoBottomSheet {...info} /> });
  }

  return {
    logImpression,
    onPressCard,
    onPressBlockedInfo,
    onPressOperationPolicy: () => void openUrl({ url: COMPANY_LINKS.OPERATION_POLICY }),
  };
}
