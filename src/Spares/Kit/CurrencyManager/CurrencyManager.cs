using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Tarnlet.CurrencyManager;

[InitQueueService(22, typeof(ICurrencyManager))]
public class CurrencyManager : DataAsset, ICurrencyManager
{
    List<Currency> currencies = [];

    public Currency? this[string id]
    {
        get => currencies.Find(c => c.Id == id);
        set
        {
            int place = currencies.FindIndex(c => c.Id == id);
            if (place < 0)
                currencies.Add(value!);
            else
                currencies[place] = value!;
        }
    }

    public void Add(Currency currency)
    {
        if (Contains(currency.Id))
            throw new ArgumentException($"Currency with id {currency.Id} already exists");
        currencies.Add(currency);
    }

    public void Remove(string id)
    {
        if (this[id] is { } currency)
            currencies.Remove(currency);
    }

    public bool Contains(string id) => this[id] is not null;
}
