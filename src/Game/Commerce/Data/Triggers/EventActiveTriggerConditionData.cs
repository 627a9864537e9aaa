namespace Brakkel.Commerce;

public class EventActiveTriggerConditionData : ITriggerConditionData
{
    List<string> laddersId = [];

    public List<string> LaddersId => laddersId;

    public TriggerCondition TriggerConditionType => TriggerCondition.EventActivated;

    public void SetRemoteData(string remoteDataString) => laddersId = [.. remoteDataString.Split(';')];
}
