/*
 * Asks before the builder is left and carries out what its page requests. Each text message goes
 * through readNavigationRequest; a goBack from the page ends in the same dialog as the author's
 * own back press, so neither leaves without a warning.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import type { WebViewMessage } from "@/platform/webView/props";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { unionLogger } from "@/services/unionLogger";
import { readNavigationRequest } from "./readNavigationRequest";

const LOSS = "작성 중인 내용이 저장되지 않아요";

/** The ways out of the builder: the author's own, and those that its page asks for. */
export function useBuilderNavigation() {
  const navigation = useRootNavigation();

  function handlePressBack() {
    void Dialog.show({
      title: LOSS,
      description: LOSS,
      primaryActionLabel: "나가기",
      onPressPrimaryAction: () => navigation.goBack(),
      secondaryActionLabel: "계속 작성",
    });
  }

  function onMessage(message: WebViewMessage) {
    if (typeof message.data !== "string") return;
    try {
      const request = readNavigationRequest(message);
      if (request?.method === "goBack") handlePressBack();
      else if (request) navigation[request.method](request.name, request.params);
    } catch (error) {
      // Broken JSON ends up here, as does an error thrown by the navigation call, so one bad
      // message doesn't stop later ones.
      unionLogger.error("[WebView] error receiving message", { error, type: "bridge" });
    }
  }

  return { handlePressBack, onMessage };
}
