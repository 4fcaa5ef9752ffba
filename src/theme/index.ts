export { colors } from './colors';
export { Images } from './images';
export { ApplicationStyles } from './styles';
