/*
 * Posts events to the firebase service through the shared base class.
 */
import { PostingAnalytics } from "./PostingAnalytics";

export class FirebaseController extends PostingAnalytics {
  constructor() {
    super("firebase");
  }
}
