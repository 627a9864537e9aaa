namespace Modules.Tarnlet.CurrencyManager;

public interface ICurrencyManager
{
    /// <summary>Null when there is no currency with this id. Setting a currency replaces the existing one, or adds a new one.</summary>
    Currency? this[string id] { get; set; }

    /// <summary>Throws when there already is a currency with the same id.</summary>
    void Add(Currency currency);
    void Remove(string id);
    bool Contains(string id);
}
