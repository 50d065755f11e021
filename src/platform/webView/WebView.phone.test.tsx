/*
 * Plays a page's navigation, then the system ending it, and checks the recovery: on iOS a reload
 * of the same view, elsewhere a new view at the last address. The token header is expected again
 * only where that address shares the origin of HOME.
 */
import { Platform } from "react-native";
import { Commands } from "react-native-webview/lib/RNCWebViewNativeComponent";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { WebView } from "./WebView";

const HOME = "https://pages.example/builder";
const reload = jest.spyOn(Commands, "reload").mockImplementation(() => {});

test.each([
  ["the page where its reader was", `${HOME}/story?storyId=s1`, [{ name: "access-token", value: "t1" }]],
  ["a foreign page, which gets no token,", "https://elsewhere.example/", undefined],
])("%s comes back after the system has ended it", async (_what, address, sent) => {
  let app: ReactTestRenderer | undefined;
  await act(async () => {
    app = create(<WebView source={{ uri: HOME, headers: { "access-token": "t1" } }} title="page" />);
  });
  // Finds the native element beneath the library's component: its type is a string and it carries
  // `newSource`.
  const getPage = () =>
    app?.root.find(({ type, props }) => typeof type === "string" && props.newSource) as never as {
      props: Record<string, (event: object) => void>;
    };
  const tell = (event: string, nativeEvent: object) =>
    act(async () => getPage().props[event]?.({ nativeEvent, persist() {} }));
  const first = getPage();
  // Moves away from HOME first, so that the recovered address differs from the source the view
  // began with.
  await tell("onLoadingStart", { url: address, canGoBack: true, loading: false });
  if (Platform.OS === "ios") {
    await tell("onContentProcessDidTerminate", { url: address });
    expect(reload).toHaveBeenCalled();
  } else {
    await tell("onRenderProcessGone", { didCrash: false });
    expect(getPage()).not.toBe(first);
    expect(getPage().props.newSource).toEqual({ uri: address, headers: sent });
  }
  await act(async () => app?.unmount());
});
