namespace Brakkel.Battle.Enemies;

/// <summary>Switches one of the object's own effects on or off.</summary>
public sealed class EnemyEffectActivator : EnemyAction
{
    public enum EffectAction { TurnOn, TurnOff }

    EffectAction action;
    int index;

    protected override void WhenStarted()
    {
        var effect = Enemy.SkinHandler.AdditionalEffects[index];
        if (action == EffectAction.TurnOn)
            effect.Play();
        else
            effect.StopAndClear();
    }
}
