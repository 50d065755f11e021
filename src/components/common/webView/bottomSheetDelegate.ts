/**
 * Passes requests for a page in a bottom sheet on to the delegate that was set last, held in a
 * module variable that all callers share. With none set, presenting and dismissing do nothing.
 */
export type WebviewBottomSheetRequest = { url: string; height?: number };

export type BottomSheetDelegate = {
  presentWebviewBottomSheet: (request: WebviewBottomSheetRequest) => void;
  dismissWebviewBottomSheet: () => void;
};

let delegate: BottomSheetDelegate | null = null;

/** Set by a focused screen that opens pages in its own sheet. */
export const setBottomSheetDelegate = (next: BottomSheetDelegate | null) => {
  delegate = next;
};

export const webviewBottomSheet = {
  presentWebviewBottomSheet: (request: WebviewBottomSheetRequest) =>
    delegate?.presentWebviewBottomSheet(request),
  dismissWebviewBottomSheet: () => delegate?.dismissWebviewBottomSheet(),
  presentConfirmBottomSheet() {},
  dismissConfirmBottomSheet() {},
};
