namespace Brakkel.Meta;

public enum DeckType { None, Heroes, Spells }
