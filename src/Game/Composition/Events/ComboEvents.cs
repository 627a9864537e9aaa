namespace Brakkel.Events;

/// <summary>The events of combos, which are kills in quick succession.</summary>
public sealed class ComboEvents
{
    /// <summary>Raised with the number of kills, the seconds left for the next one, and the damage that the combo adds.</summary>
    public event Action<int, float, int>? OnComboUpdated;
    public void UpdateCombo(int comboCount, float timer, int damage) => OnComboUpdated?.Invoke(comboCount, timer, damage);

    public event Action<int>? OnComboElapsed;
    public void StopCombo(int comboCount) => OnComboElapsed?.Invoke(comboCount);
}
