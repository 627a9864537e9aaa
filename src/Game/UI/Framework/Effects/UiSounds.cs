using System.Numerics;
using Brakkel.Sound;

namespace Brakkel.UI;

/// The sounds of the interface, through the game's sound service; silent until that is there.
public static class UiSounds
{
    public static ISoundService? Service { get; set; }

    public static void Play(string name) => Service?.PlaySound(name, Vector3.Zero, showErrorIfNameIsNullOrEmpty: true);
}
