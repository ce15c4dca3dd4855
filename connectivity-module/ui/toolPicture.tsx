import { useEffect, useState } from "react";
import { Image, type ImageProps } from "react-native";

import { toolPictures } from "#/assets/images/tools";
import { files } from "#/platform/files";

import type { DeviceRecord } from "../state/tool/record";

export type PicturedTool = Pick<DeviceRecord, "userToolImage" | "image" | "thumbImage">;

interface ToolPictureProps extends Pick<ImageProps, "style" | "onLoad" | "onError"> {
  tool: PicturedTool;
  /** For the picture of the model alone. */
  modelStyle?: ImageProps["style"];
  /** The small picture, for lists. */
  thumb?: boolean;
}

/**
 * The member's own photo of a tool, cropped to fill its frame. If there is none, or it can't be loaded, the picture of
 * the model takes its place: cropped as a thumbnail, but whole as the large picture.
 */
export function ToolPicture({
  tool,
  thumb = false,
  onError,
  style,
  modelStyle,
  ...look
}: ToolPictureProps) {
  const { userToolImage, thumbImage, image } = tool;
  const { uri, giveUp } = usePhoto(userToolImage?.uri);
  const model = thumb ? thumbImage : image;
  const picture = model && toolPictures[model][thumb ? "thumb" : "full"];
  const isModel = uri === null;
  return (
    <Image
      // Nothing while the photo is looked for: the picture of the model would only flash up.
      source={isModel ? picture : { uri }}
      resizeMode={isModel && !thumb ? "contain" : "cover"}
      style={[style, isModel && modelStyle]}
      fadeDuration={0}
      onError={(event) => {
        giveUp();
        onError?.(event);
      }}
      {...look}
    />
  );
}

/** The URI of a stored photo: null if there is none, undefined while it is looked up. */
function usePhoto(file: string | undefined) {
  const [found, setFound] = useState<{ file: string; uri: string | null }>();
  useEffect(() => {
    if (file === undefined) return undefined;
    let isWanted = true;
    const tell = (uri: string | null) => {
      if (isWanted) setFound({ file, uri });
    };
    files.uriOf(file).then(tell, () => tell(null));
    return () => {
      isWanted = false;
    };
  }, [file]);
  return {
    uri: file === undefined ? null : found?.file === file ? found.uri : undefined,
    giveUp: () => {
      if (file !== undefined) setFound({ file, uri: null });
    },
  };
}
