namespace Brakkel.Battle.Effects;

/// <summary>A buff that can be added any number of times. Each copy acts independently.</summary>
public interface IBuffSimpleStack : IBuff;
