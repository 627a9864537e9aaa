namespace Brakkel.Commerce;

public class CompleteTutorialTriggerConditionData : ITriggerConditionData
{
    public TriggerCondition TriggerConditionType => TriggerCondition.CompleteTutorial;

    public void SetRemoteData(string remoteDataString) { }
}
