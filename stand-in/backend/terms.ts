import { bare, type Call, data, done, type Reply, type Service } from "./service";

function accept({ member }: Call, what: { terms: boolean; privacy: boolean }): Reply {
  if (what.terms) delete member.mustAcceptTerms;
  if (what.privacy) delete member.mustAcceptPrivacy;
  return done;
}

const clauses: Readonly<Record<string, string>> = {
  "0": "Terms of Use",
  "1": "Data Protection Notice",
  "2": "Imprint and Legal Note",
  "3": "Open-Source Licences",
  "4": "Redeem Policy",
  "5": "Points Policy",
};

/** Shown in the wallet, and on a page of its own. */
const cashPolicy = {
  content: `<h3>How cash is paid</h3><ol><li><b>Register</b> a tool in the app.</li><li>Upload its invoice.</li><li>Open the red packet in WeChat within 24 hours.</li></ol>`,
  content2: `<h2>Cash Reward Policy</h2><p>Cash is paid for <b>registered tools</b> and their invoices.</p>
<table border="1" cellpadding="12" style="border-collapse: collapse; width: 100%"><tr><th>For</th><th>Cash</th></tr><tr><td>A registration</td><td>up to 20</td></tr><tr><td>An invoice</td><td>up to 10</td></tr></table>
<ol><li>Each tool counts once.</li><li>A red packet that nobody opens is taken back after 24 hours.</li></ol>`,
};

function clause({ world, path }: Call): Reply {
  if (path["type"] === "10") return data(cashPolicy);
  const title = clauses[path["type"] ?? ""];
  const country = world.countries.find(({ code }) => code === path["country"]);
  if (!title) return data(null);
  const content = `<h2>${title}</h2><p>For members in ${country?.name ?? "all countries"}.</p>
<p>Tradeloom is there for owners of power tools. Register your tools, keep your invoices in one place and collect points.</p>
<p>You may end your membership at any time. Points that you have not used by then are lost.</p>`;
  return data({ content, content2: content });
}

const aboutUs =
  "<h2>About us</h2><p>Tavik has built power tools for those who earn their living with them since 1932.</p>";

/** As the maker's editor writes it, which gives a block the height of its first line. */
const contactUs = `<h2>Contact us</h2>
<div style="line-height: 3.2rem; height: 3.2rem;">Call our hotline or write to us; you find both under Follow Us. We answer from Monday to Friday, and on weekdays before a holiday until noon.</div>
<div style="line-height: 3.2rem; height: 3.2rem;">Tavik Service</div>
<p>Please have the serial number of your tool at hand.</p>`;

export const termsService: Service = {
  "GET /user-service/v2/consumers/:id/policies": ({ member }) =>
    data({
      tcInfos: { reSigned: member.mustAcceptTerms ?? false },
      pnInfos: { reSigned: member.mustAcceptPrivacy ?? false },
      smsInfos: { acceptedFlag: member.consumer["smsSubscription"] === true },
    }),
  "GET /user-service/consumer/accept/tcAndPn": (call) =>
    accept(call, { terms: true, privacy: true }),
  "PUT /user-service/consumer/agreement/:type/accept": (call) =>
    accept(call, {
      terms: call.path["type"] === "TC",
      privacy: call.path["type"] === "PRIVACY_NOTICE",
    }),
  "GET /masterdata-service/tc/onlineOne/:type/:country/:userType": clause,
  "GET /masterdata-service/announcement/findOne/:kind/:country/CONSUMER": ({ path }) =>
    bare({ content: path["kind"] === "CU" ? contactUs : aboutUs }),
};
