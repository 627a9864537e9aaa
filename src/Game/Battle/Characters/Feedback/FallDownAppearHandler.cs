using System.Numerics;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>Lets a character enter the battle by falling from above.</summary>
public sealed class FallDownAppearHandler(ICharacterManager manager, CharacterVfxsInfo? info) : ICharacterAppearHandler
{
    readonly GameTimingsData data = DataHub.Instance.GameTimings;
    bool wasCharacterShown;

    public void TryPerformAction(Action<ICharacterManager>? onComplete)
    {
        if (wasCharacterShown)
            return;
        wasCharacterShown = true;
        var body = manager.Root.GetComponent<RigidBody>();
        bool previousBodyKinematicValue = body is { IsKinematic: true };
        if (body is not null)
            body.IsKinematic = true;

        var fallTargetPosition = manager.Root.Transform.Position;
        ServicesHub.Instance.VfxService.PlayVFX(info?.GetIdPathByType(VfxType.Spawn), null, fallTargetPosition, localScale: manager.SkinHandler.EffectsRoot.LocalScale);
        float height = manager.CharacterInfo is EnemyInfo { IsAppearHeightOverridden: true } enemy ? enemy.OverridenAppearHeight : data.AppearFallHeight;
        if (height > 0)
        {
            manager.Root.Transform.Position = fallTargetPosition + Vector3.UnitY * height;
            // The fall begins within the picture, where the character would pop up from one frame to the next.
            Hide(1);
            Tweens.Float(1, 0, data.AppearFallDuration / 2, Hide).Eased(Ease.Linear).InRealTime().TiedTo(manager.Root);
            manager.Root.Transform.MoveTo(fallTargetPosition, data.AppearFallDuration).Eased(data.AppearFallCurve).InRealTime().TiedTo(manager.Root)
                .WhenCompleted(Finish);
        }
        else
            Finish();

        void Hide(float share) => manager.SkinHandler.RendererPropertyBlock.Dissolve = share;

        void Finish()
        {
            if (body.Exists())
                body.IsKinematic = previousBodyKinematicValue;
            onComplete?.Invoke(manager);
        }
    }
}
