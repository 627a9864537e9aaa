using Brakkel.Engine;

namespace Brakkel.Commerce;

/// <summary>Removes entries from a loaded save record whose IDs are no longer in the tables, so that no other code has to check for them.</summary>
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
