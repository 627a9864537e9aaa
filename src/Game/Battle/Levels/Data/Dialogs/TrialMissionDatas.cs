using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

public class TrialMissionDatas : DataAsset
{
    /// <summary>The resource path of the template for the marker on the campaign's map.</summary>
    string trialMissionMapViewTemplate = "";
    List<TrialMissionData> trialMissionDatas = [];
    HeroMapIcon[] charactersMapSprites = [];

    public string TrialMissionMapViewTemplate => trialMissionMapViewTemplate;

    /// <summary>Returns the trial mission of a level, or null. Both indices start at 0.</summary>
    public TrialMissionData? FindMissionByLocationIndex(int locationIndex, int chapterIndex) =>
        trialMissionDatas.Find(m => m.MissionStartLevelIndex == locationIndex && m.MissionStartChapterIndex == chapterIndex && !m.IsDisabled);

    public TrialMissionData? FindMissionByOfferId(string? offerId) => trialMissionDatas.Find(m => m.OfferId == offerId && !m.IsDisabled);

    public Sprite? GetMapImageByCharacterId(string characterId) => Array.Find(charactersMapSprites, i => i.HeroId == characterId)?.Sprite;
}
