/*
 * Drives the paging hook through a refetch with a mocked fetch function: two reports of the end
 * while a request runs must become a single call.
 */
import { renderHook } from "@testing-library/react";
import { act } from "react";
import { useNextPage } from "./messageList";

test("reaching the end during a refetch loads the next page once, afterwards", () => {
  const fetchNextPage = jest.fn();
  const idle = { hasNextPage: true, isFetching: false, isFetchingNextPage: false, fetchNextPage };
  const { result, rerender } = renderHook(useNextPage, { initialProps: { ...idle, isFetching: true } });
  act(() => result.current());
  act(() => result.current());
  expect(fetchNextPage).not.toHaveBeenCalled();

  // `isFetching` turns false here, which reruns the hook's effect and releases the remembered
  // request.
  rerender(idle);
  expect(fetchNextPage).toHaveBeenCalledTimes(1);
  rerender({ ...idle, isFetching: true, isFetchingNextPage: true });
  act(() => result.current());
  rerender({ ...idle, hasNextPage: false });
  act(() => result.current());
  expect(fetchNextPage).toHaveBeenCalledTimes(1);
});
