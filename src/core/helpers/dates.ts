import { endOfDay } from 'date-fns/endOfDay';
import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { subMonths } from 'date-fns/subMonths';

const DAY_FORMAT = 'dd/MM/yy';

/** Days as "dd/MM/yy". */
export type MonthDates = { firstDay: string; lastDay: string; monthName: string };

/** Both ends belong to the range; a text that is no date gives false. */
export const isWithinDateRange = (start: string, end: string) => {
  const now = Date.now();
  return now >= Date.parse(start) && now <= Date.parse(end);
};

/** The year that the yearly summary is about: from November on the current one. */
export const getPreviousYear = () => {
  const today = new Date();
  return today.getMonth() >= 10 ? today.getFullYear() : today.getFullYear() - 1;
};

const monthDates = (lastDay: Date): MonthDates => ({
  firstDay: format(startOfMonth(lastDay), DAY_FORMAT),
  lastDay: format(lastDay, DAY_FORMAT),
  monthName: format(lastDay, 'MMMM'),
});

export const getPreviousMonthDates = () => monthDates(endOfMonth(subMonths(new Date(), 1)));

/** Ends today. */
export const getCurrentMonthDates = () => monthDates(new Date());

/** Local calendar days as a range of UTC times, from the first one's start to the last one's end. */
export const formatDateRangeToISO = (firstDay: string, lastDay: string) => {
  const today = new Date();
  return {
    from: parse(firstDay, DAY_FORMAT, today).toISOString(),
    to: endOfDay(parse(lastDay, DAY_FORMAT, today)).toISOString(),
  };
};

/** A day as people write it, such as "01/05/2019"; nothing for a text that names none. */
export const formatDay = (text?: string | null) => {
  // Without a time it is that day in every time zone.
  const day = text ? parseISO(text) : undefined;
  return day && isValid(day) ? format(day, 'dd/MM/yyyy') : undefined;
};
