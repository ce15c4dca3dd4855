const choices = ["checkbox", "radio", "tab"].map((role) => `div[role=${role}]`).join();

// React Native presses nothing but buttons with the space key, and the browser would scroll the page.
window.addEventListener("keydown", (event) => {
  const { key, repeat, target } = event;
  if (key !== " " || !(target instanceof HTMLElement) || !target.matches(choices)) return;
  event.preventDefault();
  if (!repeat) target.click();
});
