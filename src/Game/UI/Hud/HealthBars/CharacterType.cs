namespace Brakkel.UI;

public enum CharacterType { None, Hero, Enemy }
