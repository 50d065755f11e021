/*
 * Opens a confirmation sheet for deleting a work and supplies it with the request and the logging
 * for both outcomes. The returned function doesn't wait for the sheet or report a result.
 */
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { deleteMyContent } from "@/features/myContent/api";
import type { MyContentItem } from "@/features/myContent/records";
import { Analytics } from "@/services/analytics/Analytics";
import { NetworkError } from "@/services/http/errors";
import { ContentDeletionSheet } from "./ContentDeletionSheet";

/** Asks before a registered work goes for good. `properties` are those of its events. */
export function useContentDeletion() {
  const { show } = useCustomScreenTrueSheet();
  return ({ _id, name }: MyContentItem, properties: Record<string, unknown>) =>
    void show({
      Component: (
        <ContentDeletionSheet
          name={name}
          deleteContent={() => deleteMyContent({ contentId: _id })}
          onSuccess={() => {
            // These three are taken out because the success event is logged without them. The
            // error event below keeps all properties.
            const { btn_type, index, visibility, ...rest } = properties;
            Analytics.logEvent("delete_my_character_done", rest);
          }}
          onError={(failure) => {
            // Other failures aren't logged here, since userMessage is read from a NetworkError.
            if (!(failure instanceof NetworkError)) return;
            const error_msg = failure.userMessage;
            Analytics.logEvent("expose_my_character_edit_error_modal", { ...properties, error_msg });
          }}
        />
      ),
    });
}
