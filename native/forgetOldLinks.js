/**
 * Puts a check ahead of the activity's super.onCreate that takes the link out of the intent, and
 * leaves the rest of it, when the app is started from the recent apps.
 */
const { withMainActivity } = require('expo/config-plugins');

const place = '    super.onCreate(null)';
const lines = `    // Back from the list of recent apps, the link that once opened the app has been followed long ago.
    if (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) intent.data = null
`;

module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(place)) throw new Error('The activity of the project’s template has changed');
    if (!contents.includes(lines)) project.modResults.contents = contents.replace(place, lines + place);
    return project;
  });
