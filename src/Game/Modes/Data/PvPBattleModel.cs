namespace Brakkel.Modes;

/// <summary>A simulated opponent for duels.</summary>
public class PvPBattleModel
{
    string botId = "";
    float botBattleTimeMinMinutes;
    float botBattleTimeMaxMinutes;
    float botScoreFactorMin;
    float botScoreFactorMax;
    /// <summary>Whether the opponent only appears in the first round, in which the player meets every opponent once.</summary>
    bool isTutorialBot;

    public string BotId => botId;
    public float BotBattleTimeMinMinutes => botBattleTimeMinMinutes;
    public float BotBattleTimeMaxMinutes => botBattleTimeMaxMinutes;
    public float BotScoreFactorMin => botScoreFactorMin;
    public float BotScoreFactorMax => botScoreFactorMax;
    public bool IsTutorialBot => isTutorialBot;

    public float BotBattleTimeAvgMinutes => (botBattleTimeMinMinutes + botBattleTimeMaxMinutes) * 0.5f;

    public void SetRemoteData(string id, float timeMin, float timeMax, float scoreMin, float scoreMax, bool isTutorial) =>
        (botId, botBattleTimeMinMinutes, botBattleTimeMaxMinutes, botScoreFactorMin, botScoreFactorMax, isTutorialBot)
            = (id, timeMin, timeMax, scoreMin, scoreMax, isTutorial);
}
