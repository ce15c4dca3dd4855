import { bare, data, type Service } from "./service";

export const availabilityService: Service = {
  "GET /masterdata-service/version/latest/:platform/:version/os": ({ world, path }) =>
    bare({ ...world.appVersion, version: world.appVersion.version || path["version"] }),
  "GET /masterdata-service/maintenance/screen/parameter/available": ({ world }) =>
    bare(world.maintenance.filter(({ withdrawn }) => !withdrawn)),
  "GET /masterdata-service/maintenance/screen/parameter/isWithdraw/:id": ({ world, path }) => {
    const planned = world.maintenance.find(({ id }) => String(id) === path["id"]);
    return data(!planned || planned.withdrawn === true);
  },
};
