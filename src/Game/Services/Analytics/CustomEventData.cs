namespace Brakkel.Analytics;

/// <summary>An analytics event other than those in <see cref="CommonEventType"/>, and the services that receive it.</summary>
public class CustomEventData(string eventName, bool isNeedSendToFirebase, bool isNeedSendToAmplitude, bool isNeedSendToAdjust, Dictionary<string, string> parameters)
{
    public CustomEventData(string eventName, Dictionary<string, string> parameters) : this(eventName, true, true, false, parameters) { }

    public string EventName => eventName;
    public Dictionary<string, string> Parameters => parameters;
    public bool IsNeedSendToFirebase => isNeedSendToFirebase;
    public bool IsNeedSendToAmplitude => isNeedSendToAmplitude;
    public bool IsNeedSendToAdjust => isNeedSendToAdjust;

    public override string ToString() =>
        $"Event name {EventName} IsNeedSendToAmplitude = {IsNeedSendToAmplitude} IsNeedSendToFirebase = {IsNeedSendToFirebase} IsNeedSendToAdjust = {IsNeedSendToAdjust} "
        + "params = \n" + string.Join('\n', Parameters);
}
