/**
 * Copies each file of the folder into Android's raw resources, and lists the same files as
 * resources in the iPhone's Xcode project.
 */
const { copyFileSync, mkdirSync, readdirSync } = require('node:fs');
const { join, relative } = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

/** Puts a folder of sounds where the systems look for those of notifications, under their names. */
module.exports = function withSounds(config, folder) {
  config = withDangerousMod(config, [
    'android',
    (android) => {
      const { projectRoot, platformProjectRoot } = android.modRequest;
      const resources = join(platformProjectRoot, 'app/src/main/res/raw');
      mkdirSync(resources, { recursive: true });
      // Android makes a resource's name from the file's: only small letters, digits and
      // underscores will do.
      for (const sound of readdirSync(join(projectRoot, folder))) {
        copyFileSync(join(projectRoot, folder, sound), join(resources, sound));
      }
      return android;
    },
  ]);

  return withXcodeProject(config, (ios) => {
    const { projectRoot, platformProjectRoot } = ios.modRequest;
    // The group has to be there before a file can be added to it.
    IOSConfig.XcodeUtils.ensureGroupRecursively(ios.modResults, 'Resources');
    for (const sound of readdirSync(join(projectRoot, folder))) {
      // Nothing is copied here: the project refers to the file by its path from the native folder,
      // and `isBuildFile` has it bundled.
      IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath: relative(platformProjectRoot, join(projectRoot, folder, sound)),
        groupName: 'Resources',
        project: ios.modResults,
        isBuildFile: true,
      });
    }
    return ios;
  });
};
