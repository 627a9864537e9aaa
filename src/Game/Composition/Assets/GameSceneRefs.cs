using Brakkel.Core;
using Brakkel.Engine;

namespace Brakkel.Composition;

/// What all of the battle needs of the main scene.
public sealed class GameSceneRefs : SingletonComponent<GameSceneRefs>
{
    [Bound] public Transform gameRoot = null!;
    [Bound] public Camera gameCamera = null!;
    [Bound] public SceneLight MainLight = null!, AdditionalLight = null!;

    /// Levels and characters are placed below it.
    public Transform GameRoot => gameRoot;
    public Camera GameCamera => gameCamera;
}
