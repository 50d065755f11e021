/*
 * Posts events to the mixpanel service and can separately identify a user there.
 */
import { postToService } from "@/platform/postToService";
import { PostingAnalytics } from "./PostingAnalytics";

export class MixpanelController extends PostingAnalytics {
  static identify(userId: string) {
    postToService("mixpanel/identify", { userId });
  }

  constructor() {
    super("mixpanel");
  }
}
