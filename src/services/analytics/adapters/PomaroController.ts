/*
 * Posts events to the pomaro service through the shared base class.
 */
import { PostingAnalytics } from "./PostingAnalytics";

export class PomaroController extends PostingAnalytics {
  constructor() {
    super("pomaro");
  }
}
