const { withSettingsGradle } = require('expo/config-plugins');

const lines = `
def cleverPush = project(':cleverpush-react-native')
def cleverPushBuild = new File(rootDir, '../native/cleverpush.gradle').canonicalFile
cleverPush.buildFileName = cleverPush.projectDir.canonicalFile.toPath().relativize(cleverPushBuild.toPath()).toString()
`;

/** The package's own build file names a repository that Gradle no longer knows, and so would stop the whole build. */
module.exports = (config) =>
  withSettingsGradle(config, (project) => {
    if (!project.modResults.contents.includes(lines)) project.modResults.contents += lines;
    return project;
  });
