using System.Numerics;
using Brakkel.Composition;

namespace Brakkel.UI;

/// The sounds of the interface. Without the game's services around it, it keeps silent.
public static class UiSounds
{
    public static void Play(string name) => ServicesHub.Instance?.SoundService.PlaySound(name, Vector3.Zero, showErrorIfNameIsNullOrEmpty: true);
}
