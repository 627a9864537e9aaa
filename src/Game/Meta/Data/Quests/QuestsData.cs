using Brakkel.Composition;

namespace Brakkel.Meta;

/// <summary>All quests: blocks that follow one another, daily quests, and main quests, whose steps are other completed quests.</summary>
public class QuestsData : TableBasedDataAsset
{
    const string DailyBlock = "daily";
    const int BlockColumns = 11, MainQuestColumn = 12, MainRewardColumns = 3;
    static readonly (string Column, Named What)[] parameters = [("Mob Value", Named.Foe), ("Hero Value", Named.Hero), ("Spell Value", Named.Spell)];

    public List<QuestDailyMilestoneReward> QuestDailyMilestoneRewards = [];
    public List<QuestInfo> Quests = [];
    public List<QuestInfo> MainQuests = [];
    public List<QuestsBlock> QuestsBlocks = [];
    /// <summary>The ids of the main quests in their order.</summary>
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

    /// <summary>Returns null after the last block.</summary>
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
        bool areRead = await ImportSheetData(sheetName, ParseQuests, sheetNameToGid, timeOffset);
        return await ImportSheetData(sheetNameDailyQuestMilestone, ParseMilestones, sheetNameToGid, timeOffset) && areRead;
    }

    /// <summary>Reads two tables that are side by side in one sheet: the blocks with the daily quests, and the main quests.</summary>
    public bool ParseQuests(string text)
    {
        (Quests, MainQuests, QuestsBlocks) = ([], [], []);
        bool areRead = true;
        foreach (var entry in CommonContentSettings.ParseSingeKeyManyRowsDataSavingOrder(text, BlockColumns))
        {
            var block = new List<QuestInfo>();
            areRead &= entry.Rows.ReadEach(row => block.Add(ReadQuest(row)));
            Quests.AddRange(block);
            if (entry.Key != DailyBlock)
                QuestsBlocks.Add(new() { questsIds = [.. block.Select(q => q.questId)] });
        }
        areRead &= CommonContentSettings.Parse(text, MainQuestColumn).Values.ReadEach(row => MainQuests.Add(ReadMainQuest(row)));
        UpdateQuestsInfoCache();
        return areRead;
    }

    static QuestInfo ReadQuest(SheetRow row)
    {
        var quest = new QuestInfo { category = row.GetEnum("Category", QuestInfo.Type.Normal), QuestRewards = ReadRewards(row, "") };
        row.Fill(quest);
        _ = bool.TryParse(row.GetString("RequiredRoyalPass"), out quest.IsRequiredPremiumDailyPass);
        if (parameters.Where(p => row.Has(p.Column)).ToList() is { Count: > 0 } set)
            quest.parameter = set.Count > 1 ? throw new InvalidDataException($"Quest block {row.Key}, quest {row.Index} : more than one parameter is set")
                // The difficulties of the farm have no column of their own.
                : quest.type == QuestType.CompleteMissions ? row.GetString(set[0].Column) : row.GetName(set[0].Column, set[0].What);
        quest.questId = $"b_{row.Key}_{row.Index}_{quest.type}" + (quest.parameter.Length > 0 ? "_" + quest.parameter : "");
        return quest;
    }

    static QuestInfo ReadMainQuest(SheetRow row) => new()
    {
        questId = "main_" + row.Key,
        type = QuestType.CompleteQuests,
        count = row.GetCount("Quests to complete"),
        customLocalizationId = row.Has("LocalizationKey") ? row.GetName("LocalizationKey", Named.Text) : "",
        QuestRewards = [.. Enumerable.Range(1, MainRewardColumns).SelectMany(i => ReadRewards(row, i.ToString()))],
    };

    static List<RewardData> ReadRewards(SheetRow row, string number) =>
        row.GetReward("Item" + number, "Items Count" + number, uncounted: 0) is { } reward ? [reward] : [];

    public bool ParseMilestones(string text)
    {
        QuestDailyMilestoneRewards = [];
        return CommonContentSettings.ParseSingeKeyManyRowsDataSavingOrder(text, 0).SelectMany(static entry => entry.Rows)
            .ReadEach(row => QuestDailyMilestoneRewards.Add(new() { RequiredCount = row.GetCount("Key"), Rewards = ReadRewards(row, "") }));
    }
}
