using System.Numerics;
using Brakkel.Composition;

namespace Brakkel.UI;

/// <summary>Plays the sounds of the interface. Does nothing while the game's services don't exist.</summary>
public static class UiSounds
{
    public static void Play(string name) => ServicesHub.Instance?.SoundService.PlaySound(name, Vector3.Zero, showErrorIfNameIsNullOrEmpty: true);
}
