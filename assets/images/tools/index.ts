import anq187li from "./ANX187/anq187li.png";
import anq187liThumb from "./ANX187/anq187li_thumb.png";
import anx187li from "./ANX187/anx187li.png";
import anx187liThumb from "./ANX187/anx187li_thumb.png";
import rth18v24c from "./dalmet/rth18v24c.png";
import rth18v24cThumb from "./dalmet/rth18v24c_thumb.png";
import rth187li from "./dalmet/rth187li.png";
import rth187liThumb from "./dalmet/rth187li_thumb.png";
import rth18v34cf from "./fennic/rth18v34cf.png";
import rth18v34cfThumb from "./fennic/rth18v34cf_thumb.png";
import rth18v36c from "./fennic/rth18v36c.png";
import rth18v36cThumb from "./fennic/rth18v36c_thumb.png";
import anq18v15c from "./gravlo/anq18v15c.png";
import anq18v15cThumb from "./gravlo/anq18v15c_thumb.png";
import anq18v15sc from "./gravlo/anq18v15sc.png";
import anq18v15scThumb from "./gravlo/anq18v15sc_thumb.png";
import anx18v15c from "./gravlo/anx18v15c.png";
import anx18v15cThumb from "./gravlo/anx18v15c_thumb.png";
import anx18v15psc from "./gravlo/anx18v15psc.png";
import anx18v15pscThumb from "./gravlo/anx18v15psc_thumb.png";
import anx18v15sc from "./gravlo/anx18v15sc.png";
import anx18v15scThumb from "./gravlo/anx18v15sc_thumb.png";
import anx18v180pc from "./gravlo/anx18v180pc.png";
import anx18v180pcThumb from "./gravlo/anx18v180pc_thumb.png";
import cmb18v150c from "./halvek4/cmb18v150c.png";
import cmb18v150cThumb from "./halvek4/cmb18v150c_thumb.png";
import drv18v150c from "./halvek4/drv18v150c.png";
import drv18v150cThumb from "./halvek4/drv18v150c_thumb.png";
import rth from "./kolbit/rth.png";
import rthThumb from "./kolbit/rth_thumb.png";
import qta18v650t from "./lurit/qta18v650t.png";
import qta18v650tThumb from "./lurit/qta18v650t_thumb.png";
import qtc18v50e from "./noctarin/qtc18v50e.png";
import qtc18v50eThumb from "./noctarin/qtc18v50e_thumb.png";
import cmb18v90c from "./numbra4/cmb18v90c.png";
import cmb18v90cThumb from "./numbra4/cmb18v90c_thumb.png";
import drv18v90c from "./numbra4/drv18v90c.png";
import drv18v90cThumb from "./numbra4/drv18v90c_thumb.png";
import drv18v90fc from "./numbra4/drv18v90fc.png";
import drv18v90fcThumb from "./numbra4/drv18v90fc_thumb.png";
import qta18v125t from "./ombrel/qta18v125t.png";
import qta18v125tThumb from "./ombrel/qta18v125t_thumb.png";
import qtb18v125t from "./ombrel/qtb18v125t.png";
import qtb18v125tThumb from "./ombrel/qtb18v125t_thumb.png";
// Made by scripts/assets.mjs from assets/source/tools/.
import rvt18v from "./quorlen/rvt18v.png";
import rvt18vThumb from "./quorlen/rvt18v_thumb.png";
import rth18v40c from "./rth18V40C/rth18v40c.png";
import rth18v40cThumb from "./rth18V40C/rth18v40c_thumb.png";
import dmh from "./selvane/dmh.png";
import dmhThumb from "./selvane/dmh_thumb.png";
import rth642c from "./talura/rth642c.png";
import rth642cThumb from "./talura/rth642c_thumb.png";
import qtc18v30p from "./wistel/qtc18v30p.png";
import qtc18v30pThumb from "./wistel/qtc18v30p_thumb.png";
import qtc18v30phx from "./wistel/qtc18v30phx.png";
import qtc18v30phxThumb from "./wistel/qtc18v30phx_thumb.png";
import rth18v28c from "./yendra/rth18v28c.png";
import rth18v28cThumb from "./yendra/rth18v28c_thumb.png";
import rth18v28cf from "./yendra/rth18v28cf.png";
import rth18v28cfThumb from "./yendra/rth18v28cf_thumb.png";
import qta18v200t from "./zandorPlus/qta18v200t.png";
import qta18v200tThumb from "./zandorPlus/qta18v200t_thumb.png";

/** By "<code name>/<picture>", as the tool catalogue stores them. */
export const toolPictures = {
  "quorlen/rvt18v": { full: rvt18v, thumb: rvt18vThumb },
  "dalmet/rth18v24c": { full: rth18v24c, thumb: rth18v24cThumb },
  "dalmet/rth187li": { full: rth187li, thumb: rth187liThumb },
  "halvek4/cmb18v150c": { full: cmb18v150c, thumb: cmb18v150cThumb },
  "halvek4/drv18v150c": { full: drv18v150c, thumb: drv18v150cThumb },
  "selvane/dmh": { full: dmh, thumb: dmhThumb },
  "numbra4/cmb18v90c": { full: cmb18v90c, thumb: cmb18v90cThumb },
  "numbra4/drv18v90c": { full: drv18v90c, thumb: drv18v90cThumb },
  "numbra4/drv18v90fc": { full: drv18v90fc, thumb: drv18v90fcThumb },
  "gravlo/anx18v15sc": { full: anx18v15sc, thumb: anx18v15scThumb },
  "gravlo/anx18v15c": { full: anx18v15c, thumb: anx18v15cThumb },
  "gravlo/anx18v180pc": { full: anx18v180pc, thumb: anx18v180pcThumb },
  "gravlo/anx18v15psc": { full: anx18v15psc, thumb: anx18v15pscThumb },
  "gravlo/anq18v15sc": { full: anq18v15sc, thumb: anq18v15scThumb },
  "gravlo/anq18v15c": { full: anq18v15c, thumb: anq18v15cThumb },
  "yendra/rth18v28c": { full: rth18v28c, thumb: rth18v28cThumb },
  "yendra/rth18v28cf": { full: rth18v28cf, thumb: rth18v28cfThumb },
  "rth18V40C/rth18v40c": { full: rth18v40c, thumb: rth18v40cThumb },
  "ANX187/anx187li": { full: anx187li, thumb: anx187liThumb },
  "ANX187/anq187li": { full: anq187li, thumb: anq187liThumb },
  "kolbit/rth": { full: rth, thumb: rthThumb },
  "fennic/rth18v34cf": { full: rth18v34cf, thumb: rth18v34cfThumb },
  "fennic/rth18v36c": { full: rth18v36c, thumb: rth18v36cThumb },
  "talura/rth642c": { full: rth642c, thumb: rth642cThumb },
  "wistel/qtc18v30p": { full: qtc18v30p, thumb: qtc18v30pThumb },
  "wistel/qtc18v30phx": { full: qtc18v30phx, thumb: qtc18v30phxThumb },
  "zandorPlus/qta18v200t": { full: qta18v200t, thumb: qta18v200tThumb },
  "ombrel/qtb18v125t": { full: qtb18v125t, thumb: qtb18v125tThumb },
  "ombrel/qta18v125t": { full: qta18v125t, thumb: qta18v125tThumb },
  "lurit/qta18v650t": { full: qta18v650t, thumb: qta18v650tThumb },
  "noctarin/qtc18v50e": { full: qtc18v50e, thumb: qtc18v50eThumb },
} as const;

export type ToolPicture = keyof typeof toolPictures;
