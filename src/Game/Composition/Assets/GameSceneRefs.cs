using Brakkel.Core;
using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>The parts of the main scene that the battle needs.</summary>
public sealed class GameSceneRefs : SingletonComponent<GameSceneRefs>
{
    [Bound] public Transform gameRoot = null!;
    [Bound] public Camera gameCamera = null!;
    [Bound] public SceneLight MainLight = null!, AdditionalLight = null!;

    /// <summary>The parent of levels and characters.</summary>
    public Transform GameRoot => gameRoot;
    public Camera GameCamera => gameCamera;
}
