namespace Brakkel.Meta;

/// <summary>Quests that are available at the same time.</summary>
public class QuestsBlock
{
    public string[] questsIds = [];

    public static string[] AllQuestsIds = [];
}
