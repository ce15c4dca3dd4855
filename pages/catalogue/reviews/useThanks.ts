import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useLeadOn } from "#/foundation/navigation/useLeadOn";
import { run } from "#/foundation/registration/run";

/** Returns a function that opens the thanks once everything is saved, given the points earned. */
export function useThanks(): (point: number) => void {
  const navigation = useAppNavigation();
  const leadOn = useLeadOn();
  return (point) =>
    leadOn(() => {
      navigation.navigate("successful", { point });
      run.over();
    });
}
