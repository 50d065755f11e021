/*
 * Builds the action sheet for a work from its state, its ownership and the caller's callbacks. The
 * hook returns a function that takes this menu at the moment of opening, so the rows reflect the
 * state passed then and don't change with later renders. Closing the comments goes through a
 * dialog first, while opening them happens at once.
 */
import Ban from "lucide-react-native/icons/ban";
import Flag from "lucide-react-native/icons/flag";
import Heart from "lucide-react-native/icons/heart";
import MessageSquare from "lucide-react-native/icons/message-square";
import MessageSquareOff from "lucide-react-native/icons/message-square-off";
import Pencil from "lucide-react-native/icons/pencil";
import Share2 from "lucide-react-native/icons/share-2";
import ThumbsDown from "lucide-react-native/icons/thumbs-down";
import type { SvgProps } from "react-native-svg";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";

type WorkState = { isLiked: boolean; isDisliked: boolean; isCommentBlocked: boolean };

type Menu = {
  /** Undefined while loading. */
  work?: WorkState;
  isOwner: boolean;
  /** Hidden for originals. */
  hasCommentSwitch?: boolean;
  titles: { edit: string; report: string; block: string };
  onShare: () => void;
  onLike: () => void;
  onDislike: () => void;
  onEdit: () => void;
  onReport: () => void;
  onBlock: () => void;
  onSwitchComments: (isCommentBlocked: boolean) => Promise<unknown>;
};

/**
 * Fills the outline icon with its own stroke colour, to mark an active like or dislike.
 */
const FilledHeart = (props: SvgProps) => <Heart {...props} fill={props.color} />;
const FilledThumbsDown = (props: SvgProps) => <ThumbsDown {...props} fill={props.color} />;

/**
 * Stands in while the work is loading, so the sheet can already open with nothing marked as liked,
 * disliked or blocked.
 */
const INITIAL_STATE: WorkState = { isLiked: false, isDisliked: false, isCommentBlocked: false };

/**
 * The callbacks are gathered in press. A missing hasCommentSwitch counts as true, so originals
 * must pass false explicitly.
 */
function getRows({ work = INITIAL_STATE, isOwner, hasCommentSwitch = true, titles, ...press }: Menu) {
  const { isLiked, isDisliked, isCommentBlocked } = work;

  function switchComments() {
    if (isCommentBlocked) {
      // Nothing awaits this call, so a rejection is swallowed here to keep it from surfacing as an
      // unhandled one.
      void press.onSwitchComments(false).catch(() => undefined);
      return;
    }
    void Dialog.show({
      title: "댓글 기능을 닫으시겠어요?",
      description: "댓글 기능을 닫으면\n캐릭터에 댓글을 남기거나 볼 수 없어요",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      // Returns the promise to the dialog instead of catching it here.
      onPressPrimaryAction: () => press.onSwitchComments(true),
    });
  }
  const common = [
    { title: "공유", Icon: Share2, onPress: press.onShare },
    { title: "좋아요", Icon: isLiked ? FilledHeart : Heart, onPress: press.onLike },
    { title: "싫어요", Icon: isDisliked ? FilledThumbsDown : ThumbsDown, onPress: press.onDislike },
  ];
  const others = [
    { title: titles.report, Icon: Flag, onPress: press.onReport },
    { title: titles.block, Icon: Ban, onPress: press.onBlock },
  ];
  const own = [
    { title: titles.edit, Icon: Pencil, onPress: press.onEdit },
    ...(hasCommentSwitch
      ? [
          {
            title: isCommentBlocked ? "댓글 기능 열기" : "댓글 기능 닫기",
            Icon: isCommentBlocked ? MessageSquare : MessageSquareOff,
            onPress: switchComments,
          },
        ]
      : []),
  ];
  // Titles serve as React keys in the sheet, so they must differ within one menu, including the
  // three that the caller supplies.
  return [...common, ...(isOwner ? own : others)];
}

/** Action sheet of a work's page. Owners can edit their work, others can report or block it. */
export function useWorkMenu() {
  const showActionSheet = useActionSheet();
  return (menu: Menu) =>
    showActionSheet({ actions: getRows(menu).map((row) => <ActionSheetItem key={row.title} {...row} />) });
}
