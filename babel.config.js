// Jest loads everything with require(), import() included.
const requireLater = () => ({
  pre(file) {
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  // Else it leaves out what it can't read, without a word, and that is drawn anew each time.
  const compiler = { panicThreshold: 'all_errors' };
  return {
    presets: [['babel-preset-expo', { 'react-compiler': compiler }]],
    plugins: isTest ? [requireLater] : [],
  };
};
