using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Tools.DevMenu;
using R3;
using IInitializable = Brakkel.Composition.IInitializable;

namespace Brakkel.Meta;

public sealed class QuestsDataService(ICardsDataService cardsDataService, SignalBus signalBus, QuestsData questsData, RewardsController rewardsController, IUaService uaService)
    : IQuestsDataService, ISetLoadedData, IReset, IInitializable, IDisposable
{
    readonly CompositeDisposable disposable = [];
    QuestsVo data = new();

    public QuestsVo DataVo => data;
    public int CurrentQuestBlock => data.CurrentQuestBlock;
    public int CurrentMainQuestIndex => data.CurrentMainQuestIndex;
    public int MainQuestNumber => data.MainQuestNumber;

    QuestInfo? MainQuest => questsData.GetMainQuestInfo(data.CurrentMainQuestIndex);
    IEnumerable<QuestInfo> BlockQuests => (questsData.GetQuestBlock(data.CurrentQuestBlock)?.questsIds ?? []).Select(questsData.GetQuestInfo).OfType<QuestInfo>();

    public void Initialize()
    {
        uaService.Data.OnCompleteQuests.Subscribe(_ => CompleteQuests()).AddTo(disposable);
        uaService.Data.OnCompleteMainQuest.Subscribe(_ => CompleteMainQuest()).AddTo(disposable);
    }

    public void Dispose() => disposable.Dispose();

    void Save() => signalBus.Fire<SignalSaveGame>();

    public bool IsMainQuest(string questId) => MainQuest?.questId == questId;
    bool IsDaily(string questId) => questsData.GetQuestInfo(questId)?.category == QuestInfo.Type.Daily;

    public void IncrementQuestCurrentStep(string questId)
    {
        if (IsMainQuest(questId))
            data.CurrentMainQuestStep++;
        else
            StepsFor(questId)[questId] = GetQuestCurrentStep(questId) + 1;
    }

    Dictionary<string, int> StepsFor(string questId) => IsDaily(questId) ? data.DailyQuestSteps ??= [] : data.CurrentQuestBlockSteps ??= [];

    public int GetQuestCurrentStep(string questId) => IsMainQuest(questId)
        ? data.CurrentMainQuestStep
        : (IsDaily(questId) ? data.DailyQuestSteps : data.CurrentQuestBlockSteps)?.GetValueOrDefault(questId) ?? 0;

    public bool IsOnLastStep(string questId)
    {
        int step = GetQuestCurrentStep(questId), count = (IsMainQuest(questId) ? MainQuest : questsData.GetQuestInfo(questId))!.count;
        return IsDaily(questId) ? step >= count : step == count;
    }

    public bool IsQuestRewardClaimed(string questId) => data.CurrentQuestBlockClaimed?.Contains(questId) == true || data.DailyClaimed?.Contains(questId) == true;

    public List<RewardData> ClaimQuestReward(QuestInfo quest)
    {
        bool isMain = IsMainQuest(quest.questId);
        if (GetQuestCurrentStep(quest.questId) < quest.count || (isMain ? data.IsMainQuestClaimed : IsQuestRewardClaimed(quest.questId)))
            return [];
        List<RewardData> rewards = [.. quest.QuestRewards];
        if (isMain)
            data.IsMainQuestClaimed = true;
        else
            (quest.category == QuestInfo.Type.Daily ? data.DailyClaimed ??= [] : data.CurrentQuestBlockClaimed ??= []).Add(quest.questId);
        rewardsController.UnpackRandomPacks(rewards);
        rewards.ForEach(ClaimReward);
        Save();
        return rewards;
    }

    public void ClaimReward(RewardData reward) => rewardsController.GiveReward(reward);

    public void NextMainQuest()
    {
        data.CurrentMainQuestIndex++;
        data.MainQuestNumber++;
        data.CurrentMainQuestStep = 0;
        data.IsMainQuestClaimed = false;
        Save();
    }

    public void NextQuestBlock()
    {
        data.CurrentQuestBlock++;
        ClearBlock();
        CreateDynamicQuests();
        Save();
    }

    void ClearBlock()
    {
        data.CurrentQuestBlockSteps?.Clear();
        data.CurrentQuestBlockClaimed?.Clear();
        data.CurrentQuestsParameters?.Clear();
    }

    public string? GetQuestParameter(string questId) => data.CurrentQuestsParameters?.GetValueOrDefault(questId);

    /// Some quests are about one of the player's own cards. Whoever has none of the kind may use any.
    void CreateDynamicQuests()
    {
        foreach (var quest in BlockQuests)
            if (quest.type == QuestType.UseSquadFromPlayerCards)
                SetQuestParameter(quest.questId, DrawCard(cardsDataService.IsHeroCard));
            else if (quest.type == QuestType.UseSkillFromPlayerCards)
                SetQuestParameter(quest.questId, DrawCard(cardsDataService.IsSpellCard));
    }

    string? DrawCard(Func<string, bool> isOfKind) => cardsDataService.GetCardsVo().Select(static c => c.CardId).Where(isOfKind).ToList().RandomObject();

    void SetQuestParameter(string questId, string? cardId)
    {
        if (cardId is null)
            return;
        (data.CurrentQuestsParameters ??= [])[questId] = cardId;
        Save();
    }

    public void CreateQuestDailyData(string questId) => (data.DailyQuestSteps ??= []).TryAdd(questId, 0);

    public void ClearDailyQuests()
    {
        (data.ClaimedMilestones ??= []).Clear();
        (data.ActiveDailyQuests ??= []).Clear();
        (data.DailyClaimed ??= []).Clear();
        (data.DailyQuestSteps ??= []).Clear();
        data.MedalsForDayCollected = 0;
        Save();
    }

    public void SetLoadedData(GameDataVo gameData, bool useDefaultData)
    {
        if (gameData.QuestsVo is { } stored)
        {
            data = stored;
            // The game ended while the player looked at his reward.
            if (data.IsMainQuestClaimed)
                NextMainQuest();
            if (BlockQuests.Any() && BlockQuests.All(quest => IsQuestRewardClaimed(quest.questId)))
                NextQuestBlock();
            return;
        }
        data = gameData.QuestsVo = new();
        CreateDynamicQuests();
    }

    public void Collect(GameDataVo gameData) => gameData.QuestsVo = data;

    /// The day's quests go on.
    public void Reset()
    {
        data.CurrentMainQuestIndex = data.CurrentMainQuestStep = data.CurrentQuestBlock = data.MainQuestNumber = 0;
        data.IsMainQuestClaimed = false;
        ClearBlock();
    }

    public void CheatCompleteQuest(string questId)
    {
        if (MainQuest is not null)
            data.CurrentMainQuestStep++;
        if (IsMainQuest(questId))
            return;
        (data.CurrentQuestBlockSteps ??= [])[questId] = questsData.GetQuestInfo(questId)!.count;
        Save();
    }

    void CompleteQuests()
    {
        foreach (var quest in BlockQuests)
            (data.CurrentQuestBlockSteps ??= [])[quest.questId] = quest.count;
        foreach (var quest in questsData.GetDailyQuests())
            (data.DailyQuestSteps ??= [])[quest.questId] = quest.count;
        Save();
    }

    void CompleteMainQuest()
    {
        if (MainQuest is not { } quest)
            return;
        data.CurrentMainQuestStep = quest.count;
        Save();
    }
}
