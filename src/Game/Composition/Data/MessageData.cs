using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>The templates of the messages that float up during a battle.</summary>
public class MessageData : DataAsset
{
    Dictionary<string, string> messageTemplates = [];

    public List<string> MessageTypes => [.. messageTemplates.Keys];

    public string GetMessagePath(string id) => messageTemplates[id];
}
