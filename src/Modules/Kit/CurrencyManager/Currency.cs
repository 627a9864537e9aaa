using Brakkel.Engine;
using Modules.Platform;

namespace Modules.Tarnlet.CurrencyManager;

/// Money of a feature. Its balance lasts, and belongs to its id: all currencies of one id share it.
public class Currency
{
    const string KeyPrefix = "app.currency";

    string id = "";

    public Sprite? Icon;
    /// What flies to the counter.
    public SceneObject? Trails;

    /// The balance before, and the one that was asked for: it may be below 0, while the balance stops there.
    public event Action<int, int>? OnChange;

    public virtual string Id { get => id; set => id = value; }

    public virtual int Value
    {
        get => DataStateService.Instance.Get(DataStateKey, 0);
        set
        {
            int old = Value;
            DataStateService.Instance.Set(DataStateKey, Math.Max(0, value), isWriteToPrefs: true);
            OnChange?.Invoke(old, value);
        }
    }

    protected virtual string DataStateKey => $"{KeyPrefix}.{Id}";

    public static explicit operator int(Currency currency) => currency.Value;

    /// Changes the currency itself, and gives it back.
    public static Currency operator +(Currency currency, int amount) => currency.ChangeBy(amount);
    public static Currency operator -(Currency currency, int amount) => currency.ChangeBy(-(long)amount);

    /// A balance that cannot grow further stays where it is.
    Currency ChangeBy(long amount)
    {
        Value = (int)Math.Clamp(Value + amount, int.MinValue, int.MaxValue);
        return this;
    }
}
