/** Stands in browser builds for components that nothing used so far, and tells whoever uses one. */
module.exports = function LeftOut() {
  throw new Error(
    'Browser builds leave out Animated.Image, Animated.FlatList and Animated.SectionList: take the one you need out of "unusedAnimations" in metro.config.js.',
  );
};
