// Written by `npm run content` from book.json.
import theme15 from './body_health.json';
import book from './book.json';
import theme11 from './city.json';
import theme14 from './clothes_colors.json';
import theme08 from './daily_routine.json';
import theme19 from './describing.json';
import theme06 from './drinks_restaurant.json';
import theme16 from './feelings.json';
import theme05 from './food.json';
import theme01 from './greetings.json';
import theme18 from './hobbies.json';
import theme07 from './home.json';
import theme03 from './numbers.json';
import theme02 from './people_family.json';
import theme20 from './questions_adverbs.json';
import theme09 from './school.json';
import theme13 from './shopping.json';
import theme04 from './time_dates.json';
import theme12 from './transport.json';
import theme17 from './weather_nature.json';
import theme10 from './work.json';

export const files = {
  book,
  themes: [
    theme01,
    theme02,
    theme03,
    theme04,
    theme05,
    theme06,
    theme07,
    theme08,
    theme09,
    theme10,
    theme11,
    theme12,
    theme13,
    theme14,
    theme15,
    theme16,
    theme17,
    theme18,
    theme19,
    theme20,
  ],
};
