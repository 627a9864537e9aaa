namespace Brakkel.Battle.Effects;

/// Each application is one of its own, without limit.
public interface IBuffSimpleStack : IBuff;
