using Brakkel.Composition;

namespace Brakkel.Battle.Enemies;

/// Heals the squad.
public sealed class EnemyMedKit : EnemyAction
{
    protected override void WhenStarted()
    {
        var spell = DataHub.Instance.InteractiveLevelObjectsData.MedKitSpell;
        spell?.Initialize();
        spell?.Use();
    }
}
