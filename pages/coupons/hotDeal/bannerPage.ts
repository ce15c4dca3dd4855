/** Pictures and players whose address leaves the protocol to the page: this one has none of its own. */
const openSource = /(src=")(?=\/\/(?:www|player))/g;

/** A banner's text in the frame that its authors write for. */
export const bannerPage = (content: string) => `<style>
html, body { width: 100%; height: 100%; }
body { margin: 0 !important; padding: 0 !important; }
img { width: 100%; height: auto; }
</style>
<div style="font-size: 2.5rem">${content.replace(openSource, "$1https:")}</div>`;
