namespace Brakkel.Engine;

public enum TextAlign { Left, Centre, Right }
