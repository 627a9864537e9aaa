namespace Brakkel.Engine;

[Flags]
public enum BoxSides { None = 0, Right = 1, Left = 2, Top = 4, Bottom = 8, Ahead = 16, Behind = 32, All = 63 }
