export type WebviewBottomSheetRequest = { url: string; height?: number };

export type BottomSheetDelegate = {
  presentWebviewBottomSheet: (request: WebviewBottomSheetRequest) => void;
  dismissWebviewBottomSheet: () => void;
};

let delegate: BottomSheetDelegate | null = null;

/** The screen that shows pages in a sheet of its own says so while it has the focus. */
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
