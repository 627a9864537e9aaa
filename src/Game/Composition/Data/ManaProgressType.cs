namespace Brakkel.Composition;

public enum ManaProgressType { None, EveryLevel, EveryUse }
