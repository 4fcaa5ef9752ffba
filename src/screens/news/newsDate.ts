const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const twoDigits = (number: number) => String(number).padStart(2, '0');

/** "Mar 03, 2024 | 05:05 PM", in the phone's own time zone; nothing when the item has no time. */
export function newsDate(time?: string | null) {
  const date = new Date(time ?? '');
  if (Number.isNaN(date.getTime())) return '';
  const hours = date.getHours();
  return (
    `${months[date.getMonth()]} ${twoDigits(date.getDate())}, ${date.getFullYear()} | ` +
    `${twoDigits(hours % 12 || 12)}:${twoDigits(date.getMinutes())} ${hours < 12 ? 'AM' : 'PM'}`
  );
}
