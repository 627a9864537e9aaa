using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Effects;

/// <summary>Defines what a <see cref="ContinuousZone"/> does to the characters in it. Disposed together with the zone.</summary>
public interface IContinuousZoneHandler : IDisposable
{
    void Initialize();
    /// <summary>Called at regular intervals for each character inside, after <see cref="ContinuousZone.Activate"/>.</summary>
    void HandleReApply(ICharacterManager characterManager);
    /// <summary>Called when a character enters the zone.</summary>
    void HandleApply(ICharacterManager characterManager);
    /// <summary>Called when a character leaves the zone.</summary>
    void HandleDisable(ICharacterManager characterManager);
}
