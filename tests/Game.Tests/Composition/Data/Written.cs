using System.Text.Json;
using Brakkel.Engine;

namespace Brakkel.Tests.Composition;

/// <summary>Creates a data object from the text that a content file would hold.</summary>
static class Written
{
    public static T As<T>(string json) where T : new()
    {
        var made = new T();
        new FieldBinder("test").Fill(made, JsonDocument.Parse(json).RootElement);
        return made;
    }
}
