const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
// What these folders hold is no part of the game's bundle.
const here = __dirname.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')
config.resolver.blockList = [
  new RegExp(`^${here}[\\\\/](build|data|\\.cache|server|art|e2e|scripts)[\\\\/]`),
  ...[config.resolver.blockList ?? []].flat(),
]
module.exports = config
