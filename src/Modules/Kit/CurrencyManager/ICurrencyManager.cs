namespace Modules.Tarnlet.CurrencyManager;

public interface ICurrencyManager
{
    /// Null where there is none. Setting takes the place of the one that there is, or adds it.
    Currency? this[string id] { get; set; }

    /// Throws where its id is taken.
    void Add(Currency currency);
    void Remove(string id);
    bool Contains(string id);
}
