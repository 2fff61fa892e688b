/* The build configuration: each entry comes from the environment or `.env` (see `.env.example`). */
const standinValues = require('../standin/configuration.json');

/** The app does all its work without these. Every other entry, also one added later, a release must have. */
const optional = [
  ...['THEME', 'MAP_VIEW_CLIENT_ID', 'ENTERPRISE_API_URL', 'TERVANE_API_URL'],
  ...['GOOGLE_IOS_CLIENT_ID', 'GOOGLE_WEB_CLIENT_ID'],
  ...['MARKETING_URL', 'VONTREL_CTA_1_URL', 'VONTREL_CTA_2_URL', 'VONTREL_CTA_3_URL'],
  ...['USAGE_ANALYTICS_TOKEN', 'MESSAGING_TOKEN', 'EXPERIMENT_KEY', 'CRASH_REPORTER_KEY'],
];

const names = Object.keys(standinValues);
const isAddress = (name) => standinValues[name].startsWith('/dev/');

function refusalOf(entries) {
  const missing = names.filter((name) => !entries[name] && !optional.includes(name));
  const plain = names.filter((name) => entries[name] && isAddress(name) && !/^https:\/\/[^/]/i.test(entries[name]));
  const reasons = [
    ...(missing.length > 0 ? [`missing: ${missing.join(', ')}`] : []),
    ...(plain.length > 0 ? [`not https: ${plain.join(', ')}`] : []),
  ];
  if (reasons.length === 0) return undefined;
  return `Not built (${reasons.join('; ')}). Fill in .env as .env.example says, or set STANDINS=1 for a trial.`;
}

/**
 * Gives the entries, and for a release that must not go out with them the line that says why. A trial is not checked,
 * and unless it names a back end takes the stand-ins' dummy values for all that is left empty.
 */
function readBuildEntries(environment) {
  const isTrial = environment.STANDINS === '1';
  const fallback = isTrial && !environment.API_URL ? standinValues : {};
  const entries = Object.fromEntries(names.map((name) => [name, environment[name]?.trim() || fallback[name] || '']));
  return { entries, refusal: isTrial ? undefined : refusalOf(entries) };
}

module.exports = { readBuildEntries };
