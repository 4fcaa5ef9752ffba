const { IOSConfig, withXcodeProject } = require('expo/config-plugins');
const { writeFileSync } = require('node:fs');
const { join } = require('node:path');

/**
 * An iPhone would lose what the link service says before the app listens. With this file among the app's
 * resources, the service's library asks only then. Android keeps the answer by itself.
 */
module.exports = (config) =>
  withXcodeProject(config, (ios) => {
    const { modRequest, modResults: project } = ios;
    const name = 'branch.json';
    const content = JSON.stringify({ deferInitForPluginRuntime: true });
    writeFileSync(join(modRequest.platformProjectRoot, name), content);
    IOSConfig.XcodeUtils.ensureGroupRecursively(project, 'Resources');
    IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: name,
      groupName: 'Resources',
      isBuildFile: true,
      project,
    });
    return ios;
  });
