/** The widgets that most screens draw with. Everything else in this folder is taken from its own file. */
export { ActionBar } from './ActionBar';
export { Button } from './Button';
export { Card } from './Card';
export { Checkbox } from './Checkbox';
export { CategoryImage } from './categoryVisuals';
export { CloseIcon, TopCloseIcon } from './closeIcons';
export { DatePickerWrapper } from './DatePickerWrapper';
export { Dialog } from './Dialog';
export { ImagePickerOptions } from './ImagePickerOptions';
export { InputValidator } from './InputValidator';
export { DefaultIcon } from './icons/DefaultIcon';
export { Loader } from './Loader';
export { Container, HeaderImage, Line, MonthHeaderCard, Space } from './layout';
export { MaterialDesignTextInput } from './MaterialDesignTextInput';
export { PopUpCard } from './PopUpCard';
export { ProgressSpinner } from './ProgressSpinner';
export { BodyText, CustomText, DefaultText, TitleText } from './texts';
