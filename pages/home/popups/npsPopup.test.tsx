// @vitest-environment happy-dom
import { act, fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import { OverlayHost } from "#/common/overlays/layers";

import { NpsPopup } from "./npsPopup";

const saved = vi.hoisted(() => ({ fail: (_reason: Error) => {}, cancel: vi.fn<() => void>() }));
vi.mock("#/foundation/api/surveys", () => ({
  surveyApi: {
    saveNps: () => new Promise((_resolve, reject) => (saved.fail = reject)),
    cancelNps: saved.cancel,
  },
}));

const questionnaires = ["First", "Second"].map((title, at) => ({
  questionnaireId: at,
  title,
  questions: [{ type: "COMPLETION", number: 1, title: `${title} question` }],
}));

test("closing a questionnaire that is being sent doesn't cancel it, and its failure doesn't touch the next one", async () => {
  const inquiry = {
    askAgain: () => {},
    replyWith: <Result,>(call: Promise<Result>) => call,
  };
  render(
    <>
      <NpsPopup questionnaires={questionnaires} inquiry={inquiry} onDone={() => {}} />
      <OverlayHost />
    </>,
  );
  fireEvent.click(screen.getByRole("button", { name: "Submit" }));
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  const field = screen.getByRole("textbox", { name: "Second question" });
  fireEvent.change(field, { target: { value: "Fine" } });

  await act(async () => saved.fail(new Error("too late")));
  expect(screen.getByDisplayValue("Fine")).toBe(field);
  expect(screen.getByRole("status").textContent).toBe("");
  expect(saved.cancel).not.toHaveBeenCalled();
});
