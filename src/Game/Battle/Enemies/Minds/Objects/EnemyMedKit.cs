using Brakkel.Composition;

namespace Brakkel.Battle.Enemies;

/// <summary>Heals the squad.</summary>
public sealed class EnemyMedKit : EnemyAction
{
    protected override void WhenStarted()
    {
        var spell = DataHub.Instance.InteractiveLevelObjectsData.MedKitSpell;
        spell?.Initialize();
        spell?.Use();
    }
}
