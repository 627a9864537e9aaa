using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Characters;

/// <summary>Fades the colours of a dead body.</summary>
public sealed class DesaturateController : IDisposable
{
    readonly IDisposable disposable;
    Tween? tweener;

    public DesaturateController(List<FigureRenderer> renderers, ICharacterManager characterManager) =>
        disposable = DeathMoment.Of(characterManager).Subscribe(_ =>
        {
            var info = characterManager.CharacterInfo;
            tweener = Tweens.Float(0, info.MaxDesaturate, info.DesaturateTime, shown =>
            {
                foreach (var renderer in renderers)
                    renderer.Look.Desaturate = shown;
            }).TiedTo(characterManager.Root);
        });

    public void Dispose()
    {
        tweener?.Kill();
        disposable.Dispose();
    }
}
