using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// <summary>A level in which the player can try heroes that they don't own, and the offer that belongs to it.</summary>
public class TrialMissionData
{
    /// <summary>The level and the chapter of the mission, both counted from 1.</summary>
    int missionStartLevel, missionStartChapter;
    [Names(Named.Hero)] string trialCharacterCardId = "";
    /// <summary>The heroes that are lent to the player, one per room.</summary>
    [Names(Named.Hero)] List<string> forcedCharactersIds = [];
    TrialMissionDialogData[] missionNotReadyDialog = [];
    TrialMissionDialogData[] missionStartedDialog = [];
    TrialMissionDialogData[] missionFinishedDialog = [];
    TrialMissionDialogData[] offerBoughtDialog = [];
    TrialMissionDialogData[] offerDeclinedDialog = [];
    [Names(Named.Offer)] string? offerId;
    bool isDisabled;

    public string TrialCharacterCardId => trialCharacterCardId;
    public List<string> ForcedCharactersIds => forcedCharactersIds;
    public TrialMissionDialogData[] MissionNotReadyDialog => missionNotReadyDialog;
    public TrialMissionDialogData[] MissionStartedDialog => missionStartedDialog;
    public TrialMissionDialogData[] MissionFinishedDialog => missionFinishedDialog;
    public TrialMissionDialogData[] OfferBoughtDialog => offerBoughtDialog;
    public TrialMissionDialogData[] OfferDeclinedDialog => offerDeclinedDialog;
    public string? OfferId => offerId;
    public bool IsDisabled => isDisabled;

    public int MissionStartLevelIndex => missionStartLevel - 1;
    public int MissionStartChapterIndex => missionStartChapter - 1;

    public static IEnumerable<string> AllSquadsId => DataHub.Instance.Squads.GetCardsInfoAsDictionary().Keys;
}
