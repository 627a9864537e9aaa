namespace Brakkel.Composition;

public enum DropLootType { Mana, Cup, BoosterManna, SoftMoney }
