namespace Brakkel.Meta;

public enum ChestRarity { None, Wood, Common, Rare, Epic, Promo }
