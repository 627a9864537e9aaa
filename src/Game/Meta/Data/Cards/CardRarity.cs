namespace Brakkel.Meta;

public enum CardRarity { None, Common, Good, Rare, Epic, Legendary }
