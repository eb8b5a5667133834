const { cpSync } = require('node:fs')
const { join } = require('node:path')
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins')

const pictures = root => join(root, 'App/lottie')

/** Phones find an animation's pictures by file name in the app's folder "lottie". */
module.exports = config => {
  const android = withDangerousMod(config, [
    'android',
    ({ modRequest, ...rest }) => {
      const assets = join(modRequest.platformProjectRoot, 'app/src/main/assets/lottie')
      cpSync(pictures(modRequest.projectRoot), assets, { recursive: true })
      return { ...rest, modRequest }
    },
  ])
  return withXcodeProject(android, ({ modRequest, modResults, ...rest }) => {
    const { platformProjectRoot, projectName, projectRoot } = modRequest
    cpSync(pictures(projectRoot), join(platformProjectRoot, projectName, 'lottie'), { recursive: true })
    IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: `${projectName}/lottie`,
      groupName: projectName,
      project: modResults,
      isBuildFile: true,
    })
    // As a folder the pictures keep together inside the app.
    for (const file of Object.values(modResults.pbxFileReferenceSection()))
      if (file.path?.includes(`${projectName}/lottie`)) file.lastKnownFileType = 'folder'
    return { ...rest, modRequest, modResults }
  })
}
