/** Addresses that begin with "//" take the protocol of their page, and this page has none. */
const openSource = /(src=")(?=\/\/(?:www|player))/g;

/** Adds the styles that the authors of banners count on. */
export const bannerPage = (content: string) => `<style>
html, body { width: 100%; height: 100%; }
body { margin: 0 !important; padding: 0 !important; }
img { width: 100%; height: auto; }
</style>
<div style="font-size: 2.5rem">${content.replace(openSource, "$1https:")}</div>`;
