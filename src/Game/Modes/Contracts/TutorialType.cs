namespace Brakkel.Modes;

[Flags]
public enum TutorialType { None, Gameplay, Meta, All }
