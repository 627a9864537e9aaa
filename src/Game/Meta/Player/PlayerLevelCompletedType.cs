namespace Brakkel.Meta;

public enum PlayerLevelCompletedType { None, Exit, Win, Lose }
