using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

/// All quests: blocks of them one after the other, the daily ones, and the main quests, which count other quests.
public class QuestsData : TableBasedDataAsset
{
    const string DailyBlock = "daily";
    const int BlockColumns = 11, MainQuestColumn = 12, MainRewardColumns = 3;

    public List<QuestDailyMilestoneReward> QuestDailyMilestoneRewards = [];
    public List<QuestInfo> Quests = [];
    public List<QuestInfo> MainQuests = [];
    public List<QuestsBlock> QuestsBlocks = [];
    /// The order of the main quests.
    public string[] MainQuestsList = [];
    string sheetName = "QuestsBalance";
    string sheetNameDailyQuestMilestone = "DailyQuestsRewards";
    public string[] MainQuestsIds = [];
    Dictionary<string, QuestInfo>? questInfosByIds;
    Dictionary<string, QuestInfo>? mainQuestInfosByIds;

    public QuestInfo? GetQuestInfo(string questId)
    {
        if (questInfosByIds is null)
            UpdateQuestsInfoCache();
        return questInfosByIds!.GetValueOrDefault(questId);
    }

    public QuestInfo? GetMainQuestInfo(int index) => index < MainQuestsList.Length ? GetMainQuestInfo(MainQuestsList[index]) : null;

    public QuestInfo? GetMainQuestInfo(string questId)
    {
        if (mainQuestInfosByIds is null)
            UpdateQuestsInfoCache();
        return mainQuestInfosByIds!.GetValueOrDefault(questId);
    }

    /// Null after the last.
    public QuestsBlock? GetQuestBlock(int index) => index < QuestsBlocks.Count ? QuestsBlocks[index] : null;

    public List<QuestInfo> GetDailyQuests() => Quests.FindAll(q => q.category == QuestInfo.Type.Daily);

    public void UpdateQuestsInfoCache()
    {
        questInfosByIds = ById(Quests);
        mainQuestInfosByIds = ById(MainQuests);
        QuestsBlock.AllQuestsIds = [.. questInfosByIds.Keys];
        MainQuestsIds = [.. mainQuestInfosByIds.Keys];

        static Dictionary<string, QuestInfo> ById(List<QuestInfo> quests)
        {
            var byId = new Dictionary<string, QuestInfo>();
            foreach (var quest in quests)
                if (quest.questId.Length > 0)
                    byId.TryAdd(quest.questId, quest);
            return byId;
        }
    }

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset)
    {
        string? quests = await ReadTable(sheetName, sheetNameToGid, timeOffset);
        if (quests is not null && !ParseQuests(quests))
            return false;
        if (await ReadTable(sheetNameDailyQuestMilestone, sheetNameToGid, timeOffset) is { } milestones && !ParseMilestones(milestones))
            return false;
        return quests is not null;
    }

    /// Two tables side by side: the blocks with the daily quests, and the main quests.
    public bool ParseQuests(string text)
    {
        try
        {
            var quests = new List<QuestInfo>();
            var blocks = new List<QuestsBlock>();
            foreach (var entry in CommonContentSettings.ParseSingeKeyManyRowsDataSavingOrder(text, BlockColumns))
            {
                QuestInfo[] block = [.. entry.Rows.Select((row, i) => ReadQuest(row, entry.Key, i))];
                quests.AddRange(block);
                if (entry.Key != DailyBlock)
                    blocks.Add(new() { questsIds = [.. block.Select(q => q.questId)] });
            }
            List<QuestInfo> main = [.. CommonContentSettings.Parse(text, MainQuestColumn).Values.Select(ReadMainQuest)];
            (Quests, MainQuests, QuestsBlocks) = (quests, main, blocks);
            UpdateQuestsInfoCache();
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            return false;
        }
    }

    static QuestInfo ReadQuest(SheetRow row, string block, int index)
    {
        string[] parameters = [.. new[] { "Mob Value", "Hero Value", "Spell Value" }.Select(row.GetString).Where(p => p.Length > 0)];
        if (parameters.Length > 1)
            throw new InvalidDataException($"Quest block {block}, quest {index} : more than one parameter is set");
        string parameter = parameters.FirstOrDefault("");
        string type = row.GetString("QuestType");
        _ = Enum.TryParse(row.GetString("Category"), out QuestInfo.Type category);
        _ = bool.TryParse(row.GetString("RequiredRoyalPass"), out bool isRequiredPass);
        return new()
        {
            questId = $"b_{block}_{index}_{type}" + (parameter.Length > 0 ? "_" + parameter : ""),
            category = category,
            type = Enum.Parse<QuestType>(type),
            count = row.GetInt("Count Value"),
            parameter = parameter,
            customLocalizationId = row.GetString("LocalizationKey"),
            IsRequiredPremiumDailyPass = isRequiredPass,
            QuestRewards = ReadRewards(row, ""),
        };
    }

    static QuestInfo ReadMainQuest(SheetRow row) => new()
    {
        questId = "main_" + row.Key,
        type = QuestType.CompleteQuests,
        count = row.GetInt("Quests to complete"),
        customLocalizationId = row.GetString("LocalizationKey"),
        QuestRewards = [.. Enumerable.Range(1, MainRewardColumns).SelectMany(i => ReadRewards(row, i.ToString()))],
    };

    static List<RewardData> ReadRewards(SheetRow row, string number) =>
        row.Has("Item" + number) && RewardData.Create(row.GetString("Item" + number), SheetDataHelper.StringAsInt(row.GetString("Items Count" + number), 0)) is { } reward
            ? [reward] : [];

    public bool ParseMilestones(string text)
    {
        QuestDailyMilestoneRewards = [];
        try
        {
            foreach (var entry in CommonContentSettings.ParseSingeKeyManyRowsDataSavingOrder(text, 0))
                foreach (var row in entry.Rows)
                    QuestDailyMilestoneRewards.Add(new() { RequiredCount = int.Parse(entry.Key, CultureInfo.InvariantCulture), Rewards = ReadRewards(row, "") });
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            return false;
        }
    }
}
