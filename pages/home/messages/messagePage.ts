interface MessagePageParts {
  /** HTML from the back end. */
  content: string;
  /** Chinese has no blanks at which a line could end. */
  breaksInsideWords: boolean;
  /** Addresses that hold the data themselves. */
  font: string;
  picture: string;
  /** A text that nobody can guess. */
  secret: string;
}

/**
 * The document around a message. Scripts of the message do not run: only the one with the secret does, which
 * tells the app of a press on the message's link. Pictures may come from old addresses without encryption.
 */
export const messagePage = ({
  content,
  breaksInsideWords,
  font,
  picture,
  secret,
}: MessagePageParts) => `<!doctype html>
<meta http-equiv="Content-Security-Policy" content="default-src https: data:; img-src https: http: data:; style-src https: 'unsafe-inline'; script-src 'nonce-${secret}'; form-action 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
@font-face { font-family: "TavikSans-Regular"; src: url("${font}"); }
body { margin: 0; font: 16px/1.5 "TavikSans-Regular", sans-serif; overflow-wrap: break-word; }
#message { box-sizing: border-box; min-height: 70vh; padding: 12px 30px;${breaksInsideWords ? " word-break: break-all;" : ""} }
#message img { max-width: 100%; height: auto; }
#target { text-decoration: underline; cursor: pointer; }
#deal { display: block; width: 80%; margin: 0 10% 24px; }
</style>
<script nonce="${secret}">
addEventListener("click", ({ target }) => {
  if (target.closest("#target")) window.ReactNativeWebView.postMessage("click");
});
</script>
<div id="message">${content}</div>
<img id="deal" alt="" src="${picture}">`;
