/** What the app asked of the phone, and what went wrong without a word on the screen. */
module.exports = { calls: [], lost: [] };
