import { toolsForYouApi } from "#/foundation/api/toolsForYou";

import type { Application, Choice } from "./journey";

/** All in one page. */
const wholeList = { page: 0, perPage: 9999 };

export async function loadApplications(country: string): Promise<Application[]> {
  const { data } = await toolsForYouApi.getApplicationList({
    fromConsumer: true,
    applicationname: null,
    country,
    ...wholeList,
  });
  return (data.dataList ?? []).map(({ id, applicationName, applicationUri, uniqueKey }) => ({
    id,
    name: applicationName ?? "",
    picture: applicationUri ?? "",
    key: uniqueKey ?? "",
  }));
}

export async function loadMaterials(country: string, { id }: Application): Promise<Choice[]> {
  const { data } = await toolsForYouApi.getMaterialList({
    applicationId: id,
    materialname: null,
    country,
    ...wholeList,
  });
  return (data.dataList ?? []).map(({ id, materialName, materialUri }) => ({
    id,
    name: materialName ?? "",
    picture: materialUri ?? "",
  }));
}
