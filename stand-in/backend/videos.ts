import { html } from "hono/html";

import { type Html, layout, tell } from "./identity/layout";
import type { World } from "./world";

/** The page with a product's videos. It notifies the app when it is ready. */
export function videosPage(world: World, gtin: string, language: string): Html {
  const model = world.tools.find((tool) => tool.gtin === gtin);
  const video = (title: string) =>
    html`<figure>
      <div><img src="${model?.picture}" alt="" /><b>▶</b></div>
      <figcaption>${title}</figcaption>
    </figure>`;
  return layout(
    "Videos",
    html`<style>
        figure {
          margin: 0 0 18px;
        }
        figure div {
          position: relative;
          display: grid;
          place-items: center;
          height: 180px;
          background: #fff;
          border-radius: 10px;
        }
        figure img {
          height: 150px;
        }
        figure b {
          position: absolute;
          padding: 10px 16px;
          color: #fff;
          background: #007bc0cc;
          border-radius: 30px;
        }
        figcaption {
          padding-top: 6px;
          font-weight: 600;
        }
      </style>
      ${(model?.videos ?? []).map(video)}
      <p class="quiet">Language: ${language}</p>`,
    html`<script>
      addEventListener("load", () => {
        ${tell};
        tell("onReady");
      });
    </script>`,
    "Tavik",
  );
}
