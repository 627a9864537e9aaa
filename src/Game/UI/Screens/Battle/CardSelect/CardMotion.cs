using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Animates how the cards to choose from leave the screen.</summary>
static class CardMotion
{
    const float FadeTime = 0.2f, LeapSize = 0.3f;

    public static void FadeAway(this UiViewCardItem tile)
    {
        tile.CanvasGroup.FadeTo(0, FadeTime).InRealTime().TiedTo(tile);
        if (tile.glareFx.Exists() && tile.glareFx.GetComponent<UiParticles>() is { } rays)
            rays.Stop();
    }

    /// <summary>Makes the picked card jump to a place, without its description. It stays visible while everything around it fades out.</summary>
    public static void LeapTo(this UiViewCardItem tile, Vector3 place, float seconds)
    {
        foreach (var info in (UiVewCardInfo?[])[tile.UiVewHeroInfo, tile.UiVewSpellInfo])
            if (info.Exists())
                info.Hide();
        tile.CanvasGroup.IgnoresParents = true;
        tile.Transform.MoveTo(place, seconds).Eased(Ease.InQuad).InRealTime().TiedTo(tile);
        tile.Transform.ScaleTo(LeapSize, seconds).Eased(Ease.InQuad).InRealTime().TiedTo(tile);
    }
}
