/**
 * Changes the Android activity with one replacement: ahead of super.onCreate comes code that swaps
 * an outdated intent for an empty one, and behind onCreate a method that keeps the intent of a
 * newly tapped link.
 */
const { withMainActivity } = require('expo/config-plugins');

const start = '    super.onCreate(null)\n';
const forget = `    // Android makes the activity anew with what first began its task. That link or message was followed long ago.
    val isFromRecentApps = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) intent = android.content.Intent()
`;
const take = `
  /** Comes after \`onCreate\` when the reader taps a link. React Native forgets those that come before its script runs. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** A tapped link opens what it names, and no later start of the app opens it again. */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = project.modResults;
    // The anchor survives the edit, so without this check a second run would insert everything
    // again.
    if (contents.includes(take)) return project;
    // The closing brace belongs to the anchor, as the new method must stand outside onCreate.
    const end = `${start}  }\n`;
    if (!contents.includes(end)) throw new Error('The activity of the project’s template has changed');
    project.modResults.contents = contents.replace(end, () => forget + end + take);
    return project;
  });
