namespace Brakkel.Battle.Enemies;

/// The time in which a dead enemy can still be hit.
public interface IOverKillController
{
    bool IsOverKillEnabled { get; }
    bool IsOverKillActive { get; }
    bool IsOverKilled { get; }
}
