using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Characters;

/// <summary>Hides the figure of an enemy that vanishes when it dies, such as a jar that breaks.</summary>
public sealed class HideSkinController(List<FigureRenderer> renderers, ICharacterManager characterManager) : IDisposable
{
    readonly IDisposable disposable = DeathMoment.Of(characterManager).Subscribe(_ =>
    {
        foreach (var renderer in renderers)
            renderer.IsOn = false;
    });

    public void Dispose() => disposable.Dispose();
}
