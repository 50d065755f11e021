/*
 * Collects the icons shown on the ThemedIcon example screen into two tables, one grouped by
 * category for the full listing and one short selection for basic usage. Each icon is imported
 * from its own module path, so leaving unused icons out of a bundle does not depend on tree
 * shaking. The tables use shorthand properties, which makes the local import name the visible
 * caption as well as the React key. Renaming an import therefore changes what the gallery
 * displays, as with the image icon, which appears as "Picture".
 */
import ArrowDown from "lucide-react-native/icons/arrow-down";
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import ArrowRight from "lucide-react-native/icons/arrow-right";
import ArrowUp from "lucide-react-native/icons/arrow-up";
import Ban from "lucide-react-native/icons/ban";
import Bell from "lucide-react-native/icons/bell";
import BookHeart from "lucide-react-native/icons/book-heart";
import Check from "lucide-react-native/icons/check";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import CircleAlert from "lucide-react-native/icons/circle-alert";
import CircleQuestionMark from "lucide-react-native/icons/circle-question-mark";
import CircleUserRound from "lucide-react-native/icons/circle-user-round";
import Coins from "lucide-react-native/icons/coins";
import Copy from "lucide-react-native/icons/copy";
import Crown from "lucide-react-native/icons/crown";
import Download from "lucide-react-native/icons/download";
import Eye from "lucide-react-native/icons/eye";
import EyeOff from "lucide-react-native/icons/eye-off";
import Flag from "lucide-react-native/icons/flag";
import Flame from "lucide-react-native/icons/flame";
import Folder from "lucide-react-native/icons/folder";
import Gem from "lucide-react-native/icons/gem";
import Gift from "lucide-react-native/icons/gift";
import Globe from "lucide-react-native/icons/globe";
import Headset from "lucide-react-native/icons/headset";
import Heart from "lucide-react-native/icons/heart";
import House from "lucide-react-native/icons/house";
import Picture from "lucide-react-native/icons/image";
import Images from "lucide-react-native/icons/images";
import Info from "lucide-react-native/icons/info";
import Lock from "lucide-react-native/icons/lock";
import Medal from "lucide-react-native/icons/medal";
import Megaphone from "lucide-react-native/icons/megaphone";
import MessageCircle from "lucide-react-native/icons/message-circle";
import MessagesSquare from "lucide-react-native/icons/messages-square";
import Minus from "lucide-react-native/icons/minus";
import Pencil from "lucide-react-native/icons/pencil";
import Pin from "lucide-react-native/icons/pin";
import Plus from "lucide-react-native/icons/plus";
import Radio from "lucide-react-native/icons/radio";
import RotateCcw from "lucide-react-native/icons/rotate-ccw";
import RotateCw from "lucide-react-native/icons/rotate-cw";
import Search from "lucide-react-native/icons/search";
import Settings from "lucide-react-native/icons/settings";
import Share2 from "lucide-react-native/icons/share-2";
import Smile from "lucide-react-native/icons/smile";
import Sparkles from "lucide-react-native/icons/sparkles";
import Star from "lucide-react-native/icons/star";
import Store from "lucide-react-native/icons/store";
import ThumbsDown from "lucide-react-native/icons/thumbs-down";
import Trash2 from "lucide-react-native/icons/trash-2";
import TriangleAlert from "lucide-react-native/icons/triangle-alert";
import Trophy from "lucide-react-native/icons/trophy";
import User from "lucide-react-native/icons/user";
import UserPlus from "lucide-react-native/icons/user-plus";
import Users from "lucide-react-native/icons/users";
import X from "lucide-react-native/icons/x";
import type { IconComponent } from "@/components/common/design/ThemedIcon";

/**
 * Outer keys become section headings with an entry count, such as "Chat (6)", and inner keys
 * become card captions. Both levels are displayed in the order written here. To add an icon,
 * import it and list it in a single category: the screen's total is computed from this table, so
 * it updates by itself, but a second listing would inflate it. Names in camel case such as
 * CircleQuestionMark wrap between their words on the narrow cards.
 */
export const ICON_CATEGORIES: Record<string, Record<string, IconComponent>> = {
  Arrows: {
    ArrowLeft,
    ArrowRight,
    ArrowUp,
    ArrowDown,
    ChevronLeft,
    ChevronRight,
    ChevronUp,
    ChevronDown,
    RotateCw,
    RotateCcw,
  },
  Actions: { Plus, Minus, X, Check, Search, Pencil, Trash2, Copy, Pin, Download, Share2, Settings },
  Status: { Info, CircleAlert, TriangleAlert, CircleQuestionMark, Lock, Eye, EyeOff, Bell, Ban },
  Chat: { MessageCircle, MessagesSquare, Smile, Headset, Megaphone, Radio },
  People: { User, Users, UserPlus, CircleUserRound, Crown, Heart, ThumbsDown, Star },
  Things: {
    Picture,
    Images,
    Folder,
    BookHeart,
    Gift,
    Coins,
    Gem,
    Trophy,
    Medal,
    Store,
    Flag,
    Flame,
    Sparkles,
    Globe,
    House,
  },
};

/**
 * A short selection for the "Basic Usage" grid. All eight icons also appear in ICON_CATEGORIES, so
 * the full listing shows them again, and the total, which reads only that table, does not count
 * them twice. An icon added here alone would be missing from both the listing and the total.
 */
export const BASIC_ICONS: Record<string, IconComponent> = {
  Heart,
  Star,
  Search,
  Settings,
  Bell,
  User,
  House,
  Gift,
};
