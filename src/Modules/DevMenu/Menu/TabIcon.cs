namespace Modules.DevMenu;

public enum TabIcon { Cart, Cross, Dice, Flask, Gear, Home, Image, Images, Palette, Wrench }
