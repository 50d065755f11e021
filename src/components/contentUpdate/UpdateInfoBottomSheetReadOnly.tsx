import { type ShownUpdate, UpdateInfoBottomSheetBody } from "./UpdateInfoBottomSheetBody";

type Props = { updateInfo: ShownUpdate; eventParams: object; onClose: () => void };

/** What a work's newest version brings, for its page. */
export const UpdateInfoBottomSheetReadOnly = (props: Props) => (
  <UpdateInfoBottomSheetBody {...props} mode="readonly" />
);
