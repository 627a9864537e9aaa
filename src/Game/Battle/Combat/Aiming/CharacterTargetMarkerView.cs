using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>The marker under an enemy at which heroes aim. It has one colour while they aim, and another one while it disappears.</summary>
public sealed class CharacterTargetMarkerView : Component
{
    Color enabledColor = Color.White, disabledColor = Color.White;

    public void SetEnabledColor() => SetTargetColor(enabledColor);
    public void SetDisabledColor() => SetTargetColor(disabledColor);
    public void SetTargetColor(Color color) => this.GetComponent<EffectPlayer>()!.Tint = color;
}
