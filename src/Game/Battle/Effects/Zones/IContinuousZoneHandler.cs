using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Effects;

/// What a <see cref="ContinuousZone"/> does to those who stand in it. Disposed with the zone.
public interface IContinuousZoneHandler : IDisposable
{
    void Initialize();
    /// Again and again, if the zone is told to.
    void HandleReApply(ICharacterManager characterManager);
    /// One has come in.
    void HandleApply(ICharacterManager characterManager);
    /// One has gone out.
    void HandleDisable(ICharacterManager characterManager);
}
