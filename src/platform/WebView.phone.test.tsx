/*
 * Checks that the WebView returns to the last visited page after its process has ended. The test
 * sends native events for a navigation and then for the end of the process. On iOS it expects a
 * reload, otherwise a new native view with the right address and headers.
 */
import { Platform } from "react-native";
import { Commands } from "react-native-webview/lib/RNCWebViewNativeComponent";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { WebView } from "./WebView";

const HOME = "https://pages.example/builder";
const reload = jest.spyOn(Commands, "reload").mockImplementation(() => {});

// The second page has another origin than HOME, so the token must be missing from its request.
test.each([
  ["the current page", `${HOME}/story?storyId=s1`, [{ name: "access-token", value: "t1" }]],
  ["a cross-origin page without the token", "https://elsewhere.example/", undefined],
])("%s is restored after the system has ended its process", async (_what, address, sent) => {
  let app: ReactTestRenderer | undefined;
  await act(async () => {
    app = create(<WebView source={{ uri: HOME, headers: { "access-token": "t1" } }} title="page" />);
  });
  // Finds the native element, whose type is a string, unlike that of components. It is looked up
  // anew each time, because the view may have been replaced.
  const getPage = () =>
    app?.root.find(({ type, props }) => typeof type === "string" && props.newSource) as never as {
      props: Record<string, (event: object) => void>;
    };
  const emit = (event: string, nativeEvent: object) =>
    act(async () => getPage().props[event]?.({ nativeEvent, persist() {} }));
  const first = getPage();
  // Makes `address` the current page, which the component remembers for the restoration.
  await emit("onLoadingStart", { url: address, canGoBack: true, loading: false });
  if (Platform.OS === "ios") {
    await emit("onContentProcessDidTerminate", { url: address });
    expect(reload).toHaveBeenCalled();
  } else {
    await emit("onRenderProcessGone", { didCrash: false });
    // A different instance proves that a new view was mounted.
    expect(getPage()).not.toBe(first);
    expect(getPage().props.newSource).toEqual({ uri: address, headers: sent });
  }
  await act(async () => app?.unmount());
});
