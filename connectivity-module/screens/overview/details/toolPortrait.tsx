import { View } from "react-native";

import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch, useTool } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";

import { ToolImageEditor } from "./toolImageEditor";
import { ToolNameEditor } from "./toolNameEditor";
import { statusHeight, ToolStatus } from "./toolStatus";

/** A tool as the member knows it, with the picture and the name that they may have given it. */
export function ToolPortrait({ id }: { id: string }) {
  const image = useTool(id, (tool) => tool.image);
  const userToolImage = useTool(id, (tool) => tool.userToolImage);
  const toolName = useTool(id, (tool) => tool.toolName) ?? "";
  const userToolName = useTool(id, (tool) => tool.userToolName);
  const serialNumber = useTool(id, (tool) => tool.serialNumber) ?? "";
  const isNfc = useTool(id, (tool) => tool.isNfc);
  const dispatch = useModuleDispatch();
  const { updateDeviceImage, clearDeviceImage, updateDeviceName } = deviceActions;
  return (
    <View>
      <ToolImageEditor
        tool={{ image, userToolImage }}
        coveredHeight={isNfc ? 0 : statusHeight}
        onChangeImage={(photo) => dispatch(updateDeviceImage({ id })(photo))}
        onClearImage={() => dispatch(clearDeviceImage({ id })())}
      >
        <ToolNameEditor
          {...{ toolName, userToolName }}
          onChangeName={(name) => dispatch(updateDeviceName({ id })(name))}
          serialNumber={`${tc("landing.serialNumber")} ${serialNumber}`}
        />
      </ToolImageEditor>
      {!isNfc && <ToolStatus id={id} />}
    </View>
  );
}
