using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Tarnlet.ContentDatabase;

[InitQueueService(690, typeof(IContentDatabase))]
public abstract class ContentDatabase<T> : DataAsset, IContentDatabase where T : IContentItem
{
    public List<T> Items = [];

    public IContentItem? Get(string id)
    {
        foreach (var item in Items)
            if (item.Id == id)
                return item;
        CustomDebug.Log("Missing content with id: " + id);
        return null;
    }
}
