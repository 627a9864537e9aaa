using Newtonsoft.Json.Linq;

namespace Brakkel.Platform;

public static class JsonTokenExtensions
{
    /// <summary>Renames the property that holds the token.</summary>
    public static void Rename(this JToken token, string newName)
    {
        var property = token.Parent ?? throw new InvalidOperationException("The parent is missing.");
        property.Replace(new JProperty(newName, token));
    }
}
