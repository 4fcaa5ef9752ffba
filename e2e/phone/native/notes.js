/** What the app asked of the phone, what went wrong without a word on the screen, and the fonts it has. */
module.exports = { calls: [], lost: [], fonts: new Set() };
