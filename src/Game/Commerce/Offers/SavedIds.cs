using Brakkel.Engine;

namespace Brakkel.Commerce;

/// What a record names may have left the tables since it was stored. It is taken out when the record is loaded; nobody looks for it later.
static class SavedIds
{
    public static void ForgetUnknown<T>(List<T> saved, Func<T, string> idOf, Predicate<string> isKnown, string owner) => saved.RemoveAll(entry =>
    {
        string id = idOf(entry);
        if (isKnown(id))
            return false;
        Log.Warning($"[{owner}] '{id}' is in the save record, but no longer in the game.");
        return true;
    });
}
