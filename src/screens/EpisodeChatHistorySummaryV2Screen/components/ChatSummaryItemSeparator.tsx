/*
 * Draws the inset line between two rows of a list.
 */
import { Divider } from "@/components/common/design/Divider";

export const ChatSummaryItemSeparator = () => <Divider mh={20} mv={8} />;
