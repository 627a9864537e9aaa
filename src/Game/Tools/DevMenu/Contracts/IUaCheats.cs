using R3;

namespace Brakkel.Tools.DevMenu;

/// Cheats for battles. Cards and enemies are named by their ids.
public interface IUaCheats : IUpdatable<IUaCheats>
{
    Observable<Unit> SetFullUltimate { get; }
    Observable<string> OnAddSquad { get; }
    Observable<string> OnUseSpell { get; }
    /// After OnAddSquad: the card counts as picked and owned.
    Observable<string> OnSquadAdded { get; }
    Observable<Unit> OnSpawnWave { get; }
    Observable<string> OnSpawnEnemy { get; }

    /// The heroes'.
    bool IsGodHealth { get; }
    bool IsGodDamage { get; }
    bool IsGodShooting { get; }
    /// God damage wins over it.
    bool IsZeroDamage { get; }
    /// Heroes look for no new target.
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
