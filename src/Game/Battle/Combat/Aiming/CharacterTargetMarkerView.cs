using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// The mark itself: an effect, in one colour while heroes aim and in another while it goes.
public sealed class CharacterTargetMarkerView : Component
{
    Color enabledColor = Color.White, disabledColor = Color.White;

    public void SetEnabledColor() => SetTargetColor(enabledColor);
    public void SetDisabledColor() => SetTargetColor(disabledColor);
    public void SetTargetColor(Color color) => this.GetComponent<EffectPlayer>()!.Tint = color;
}
