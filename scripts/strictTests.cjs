/** Runs tests in strict mode, as the bundled game runs: there, writing to a frozen record throws. */
module.exports = ({ types }) => ({
  visitor: {
    Program: ({ node }) => void node.directives.push(types.directive(types.directiveLiteral('use strict'))),
  },
})
