namespace Brakkel.Battle.Enemies;

/// <summary>Controls the overkill of an enemy, which is the time after its death in which it can still be hit.</summary>
public interface IOverKillController
{
    bool IsOverKillEnabled { get; }
    bool IsOverKillActive { get; }
    bool IsOverKilled { get; }
}
