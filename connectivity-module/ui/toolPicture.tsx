import { useEffect, useState } from "react";
import { Image, type ImageProps } from "react-native";

import { toolPictures } from "../../assets/images/tools";
import { files } from "../../platform/files";
import type { DeviceRecord } from "../state/tool/record";

export type PicturedTool = Pick<DeviceRecord, "userToolImage" | "image" | "thumbImage">;

interface ToolPictureProps extends Pick<ImageProps, "resizeMode" | "style" | "onLoad" | "onError"> {
  tool: PicturedTool;
  /** The small picture, for lists. */
  thumb?: boolean;
}

/** The member's own photo of a tool. Without one, or when it cannot be had any more, the picture of the model. */
export function ToolPicture({ tool, thumb = false, onError, ...look }: ToolPictureProps) {
  const { userToolImage, thumbImage, image } = tool;
  const photo = usePhoto(userToolImage?.uri);
  const model = thumb ? thumbImage : image;
  const picture = model && toolPictures[model][thumb ? "thumb" : "full"];
  return (
    <Image
      // Nothing while the photo is looked for: the picture of the model would only flash up.
      source={photo.uri === null ? picture : { uri: photo.uri }}
      fadeDuration={0}
      onError={(event) => {
        photo.giveUp();
        onError?.(event);
      }}
      {...look}
    />
  );
}

/** The address of a file of the app; null when there is none. */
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
