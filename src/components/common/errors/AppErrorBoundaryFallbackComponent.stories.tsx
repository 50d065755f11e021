/*
 * Catalogue entries that show the error screen for each kind of failure. All but the last pass
 * only an error from createMockError and leave its classification to the component.
 */
import { AxiosError, type AxiosResponse } from "axios";
import { View } from "react-native";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { AppErrorBoundaryFallbackComponent } from "./AppErrorBoundaryFallbackComponent";
import { ErrorType } from "./classifyError";

/**
 * Classification reads only the status of a response. The cast hides that headers, data and the
 * rest are undefined here.
 */
const answer = (status: number) => ({ status }) as AxiosResponse;

/**
 * Builds an error that classifies back to the given type: 404 and 500 through the response's
 * status, the network case through the Axios code. The plain Error has no status in its message,
 * so it ends as DEFAULT_ERROR.
 */
const createMockError = (type: ErrorType) => {
  if (type === "NETWORK_ERROR") return new AxiosError("Network Error", AxiosError.ERR_NETWORK);
  if (type === "SERVER_ERROR_404")
    return new AxiosError("Not Found", undefined, undefined, undefined, answer(404));
  if (type === "SERVER_ERROR_500")
    return new AxiosError("Internal Server Error", undefined, undefined, undefined, answer(500));
  return new Error("An unexpected error occurred");
};

export default {
  title: "Common/AppErrorBoundaryFallbackComponent",
  component: AppErrorBoundaryFallbackComponent,
  tags: ["autodocs"],
  decorators: [
    (Story) => (
      <View style={{ minHeight: 520 }}>
        <Story />
      </View>
    ),
  ],
  args: { error: createMockError("DEFAULT_ERROR"), resetError: () => {} },
  argTypes: {
    error: { control: false, description: "Error 객체" },
    errorType: {
      control: "select",
      options: Object.values(ErrorType),
      description: "에러 타입 (선택적 - error에서 자동 분류)",
    },
    resetError: { action: "resetError", description: "에러 리셋 핸들러" },
  },
} satisfies Meta<typeof AppErrorBoundaryFallbackComponent>;

type Story = StoryObj<typeof AppErrorBoundaryFallbackComponent>;

export const DefaultError: Story = { name: "기타 에러", args: { error: createMockError("DEFAULT_ERROR") } };
export const NetworkError: Story = {
  name: "네트워크 에러",
  args: { error: createMockError("NETWORK_ERROR") },
};
export const ServerError404: Story = {
  name: "404 에러 (페이지 없음)",
  args: { error: createMockError("SERVER_ERROR_404") },
};
export const ServerError500: Story = {
  name: "500 에러 (서버 에러)",
  args: { error: createMockError("SERVER_ERROR_500") },
};
/**
 * An explicit type wins over classification: this plain Error would give the default text by
 * itself, but the network text shows.
 */
export const WithExplicitErrorType: Story = {
  name: "명시적 ErrorType 지정",
  args: { error: new Error("Some error"), errorType: "NETWORK_ERROR" },
};
