namespace Brakkel.Meta;

public enum ChestPlaceType { None, Horizontal, Vertical }
