using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>Applies the colours of a colour scheme to its object: a line, a trail, a spot on the ground or an element of the interface.</summary>
public class ColorSchemeListener : Component
{
    [Bound(Optional = true)] public string colorSchemeId = "", schemeTargetId = "";

    protected override void WhenStarted()
    {
        ColorSchemeManager.OnColorChanged += HearColor;
        ColorSchemeManager.OnPresetChanged += HearPreset;
        ApplyColorScheme(ColorSchemeManager.Instance?.GetScheme(colorSchemeId));
    }

    protected override void WhenDestroyed()
    {
        ColorSchemeManager.OnColorChanged -= HearColor;
        ColorSchemeManager.OnPresetChanged -= HearPreset;
    }

    void HearColor(ColorScheme scheme, string targetId)
    {
        if (targetId == schemeTargetId)
            HearPreset(scheme);
    }

    void HearPreset(ColorScheme scheme)
    {
        if (scheme.id == colorSchemeId)
            ApplyColorScheme(scheme);
    }

    public void ApplyColorScheme(ColorScheme? scheme)
    {
        if (scheme?.GetTarget(schemeTargetId) is not { } target)
            return;
        switch (target.type)
        {
            case TargetTypes.LineRenderer when this.GetComponent<Line>() is { } line:
                Dye(line);
                break;
            case TargetTypes.TrailRenderer when this.GetComponent<Trail>() is { } trail:
                Dye(trail);
                break;
            case TargetTypes.SpriteRenderer when this.GetComponent<GroundShadow>() is { } spot:
                spot.Tint = Color("color");
                break;
            case TargetTypes.UiGraphic when this.GetComponent<Graphic>() is { } graphic:
                graphic.Color = Color("color");
                break;
        }

        void Dye(Streak streak) => (streak.StartColor, streak.EndColor) = (Color("startColor"), Color("endColor"));
        Color Color(string parameter) => scheme.GetColor(target.ColorId(parameter));
    }
}
