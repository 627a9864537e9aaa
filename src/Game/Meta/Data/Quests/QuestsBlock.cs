namespace Brakkel.Meta;

/// Quests that are worked on together.
public class QuestsBlock
{
    public string[] questsIds = [];

    public static string[] AllQuestsIds = [];
}
