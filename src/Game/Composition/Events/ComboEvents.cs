namespace Brakkel.Events;

/// Kills in quick succession.
public sealed class ComboEvents
{
    /// The seconds left for the next kill, and what the combo adds to the damage.
    public event Action<int, float, int>? OnComboUpdated;
    public void UpdateCombo(int comboCount, float timer, int damage) => OnComboUpdated?.Invoke(comboCount, timer, damage);

    public event Action<int>? OnComboElapsed;
    public void StopCombo(int comboCount) => OnComboElapsed?.Invoke(comboCount);
}
