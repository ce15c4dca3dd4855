import type { Page } from "@playwright/test";

/**
 * The visible texts that can't be read completely, with the reason: clipped by a box, outside the window, or
 * overlapping. Anything that can be scrolled into view counts as readable.
 */
export const cutTexts = (app: Page) =>
  app.evaluate(() => {
    interface Line {
      text: string;
      block: Element;
      scroller: Element | undefined;
      left: number;
      right: number;
      top: number;
      bottom: number;
    }
    const faults = new Set<string>();
    const lines: Line[] = [];

    const hides = (overflow: string) => overflow === "hidden" || overflow === "clip";
    const isPainted = ({ backgroundColor, borderTopWidth }: CSSStyleDeclaration) =>
      backgroundColor !== "rgba(0, 0, 0, 0)" || parseFloat(borderTopWidth) > 0;
    const scrolls = (overflow: string) => overflow === "auto" || overflow === "scroll";
    const isWithin = (from: number, to: number, start: number, end: number, slack = 1) =>
      from >= start - slack && to <= end + slack;

    /** Checks the boxes around a line of text, up to the one in which it can be scrolled. */
    function checkBoxes(line: Line, element: Element) {
      let fixedAcross = true;
      let fixedDown = true;
      let isOnGround = false;
      for (let box: Element | null = element; box; box = box.parentElement) {
        const style = getComputedStyle(box);
        const { overflowX, overflowY } = style;
        if (scrolls(overflowX)) fixedAcross = false;
        if (scrolls(overflowY)) fixedDown = false;
        const edge = box.getBoundingClientRect();
        // Even the smallest overflow causes the ellipsis.
        const slack = style.textOverflow === "ellipsis" ? 0.1 : 1;
        const isOverAcross =
          fixedAcross && !isWithin(line.left, line.right, edge.left, edge.right, slack);
        const isOverDown = fixedDown && !isWithin(line.top, line.bottom, edge.top, edge.bottom);
        if ((isOverAcross && hides(overflowX)) || (isOverDown && hides(overflowY)))
          faults.add(`cut: ${line.text}`);
        // The button, row or card behind the text.
        if ((isOverAcross || isOverDown) && !isOnGround && isPainted(style))
          faults.add(`over the edge: ${line.text}`);
        isOnGround ||= isPainted(style);
        if (!fixedAcross || !fixedDown) line.scroller ??= box;
      }
      if (
        (fixedAcross && !isWithin(line.left, line.right, 0, innerWidth)) ||
        (fixedDown && !isWithin(line.top, line.bottom, 0, innerHeight))
      )
        faults.add(`outside: ${line.text}`);
    }

    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    while (texts.nextNode()) {
      const text = texts.currentNode.textContent?.trim();
      const element = texts.currentNode.parentElement;
      // Icons are texts as well, and may overlap others.
      if (!text || !element || !/[\p{L}\p{N}]/u.test(text)) continue;
      // A preview is meant to be truncated, since another page shows the whole text.
      if (element.closest("[aria-hidden=true], [data-testid=preview]")) continue;
      if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
      let block = element;
      while (getComputedStyle(block).display === "inline" && block.parentElement)
        block = block.parentElement;
      const letterHeight = 0.7 * parseFloat(getComputedStyle(element).fontSize);
      // Word by word, since the space at the end of a line may stick out.
      const rects = [...texts.currentNode.textContent!.matchAll(/\S+/g)].flatMap(
        ({ 0: word, index }) => {
          range.setStart(texts.currentNode, index);
          range.setEnd(texts.currentNode, index + word.length);
          return [...range.getClientRects()];
        },
      );
      for (const { left, right, top, bottom } of rects) {
        const middle = (top + bottom) / 2;
        const line: Line = {
          text: text.slice(0, 60),
          block,
          scroller: undefined,
          left,
          right,
          // A line of text is higher than its letters.
          top: middle - letterHeight / 2,
          bottom: middle + letterHeight / 2,
        };
        checkBoxes(line, element);
        lines.push(line);
      }
    }

    for (const [at, one] of lines.entries())
      for (const other of lines.slice(at + 1))
        if (
          one.block !== other.block &&
          one.scroller === other.scroller &&
          Math.min(one.right, other.right) - Math.max(one.left, other.left) > 1 &&
          Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > 1
        )
          faults.add(`upon each other: ${one.text} / ${other.text}`);
    return [...faults];
  });
