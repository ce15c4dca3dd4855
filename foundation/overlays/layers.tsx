/** Shared with the tools' module, which cannot import from here: it has its own texts and faces, but the same host. */
export {
  OverlayHost,
  ScreenLayer,
  showLayer,
  useInSight,
  useLayerProgress,
} from "../../platform/layers";
