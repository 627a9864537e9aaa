using R3;

namespace Brakkel.Tools.DevMenu;

/// <summary>Cheats for battles. Cards and enemies are identified by their ids.</summary>
public interface IUaCheats : IUpdatable<IUaCheats>
{
    Observable<Unit> SetFullUltimate { get; }
    Observable<string> OnAddSquad { get; }
    Observable<string> OnUseSpell { get; }
    /// <summary>Raised after `OnAddSquad`, so that the card counts as picked and owned.</summary>
    Observable<string> OnSquadAdded { get; }
    Observable<Unit> OnSpawnWave { get; }
    Observable<string> OnSpawnEnemy { get; }

    /// <summary>Whether heroes take no damage. They can't be healed either.</summary>
    bool IsGodHealth { get; }
    bool IsGodDamage { get; }
    bool IsGodShooting { get; }
    /// <summary>Whether the attacks of heroes cause no damage. Spells still do. `IsGodDamage` takes precedence.</summary>
    bool IsZeroDamage { get; }
    /// <summary>Whether heroes don't look for new targets.</summary>
    bool IsNullTarget { get; }
    bool IsNullMovementTargetEnemies { get; }
    bool IsNullTargetEnemies { get; }

    bool IsCameraForceFollowDisabled { get; }
    bool IsUIHideForMarketingBuild { get; }
    bool IsMovementShooting { get; }
    bool IsChangeMovementSpeed { get; }
    bool IsChangeRotationSpeed { get; }
    float SpecialMovementSpeed { get; }
    float SpecialRotationSpeed { get; }
    UltimateActivationType UltimateActivationType { get; }
}
