using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Waits until a hero comes close.</summary>
public sealed class EnemyCheckHerosCollision : EnemyAction
{
    bool shouldHideGraphic;
    bool shouldPlayEffect;
    int additionalEffectindex;

    readonly Collider[] found = new Collider[1];

    protected override TreeStatus Tick()
    {
        if (Physics.OverlapSphere(Transform.Position, DataHub.Instance.InteractiveLevelObjectsData.ActivationRadius, found, Layers.Mask(LayerManager.PlayerLayer)) == 0)
            return TreeStatus.Running;
        if (shouldHideGraphic)
            Enemy.SkinHandler.GraphicRoot.SceneObject.IsActive = false;
        if (shouldPlayEffect)
            Enemy.SkinHandler.AdditionalEffects[additionalEffectindex].Play();
        return TreeStatus.Success;
    }
}
