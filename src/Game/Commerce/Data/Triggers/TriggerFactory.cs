using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Commerce;

/// <summary>Creates triggers from the cells of a table.</summary>
public static class TriggerFactory
{
    /// <summary>Reads the trigger of a row. Returns null when the row has none.</summary>
    public static TriggerData? Read(SheetRow row, string typeColumn, string valueColumn)
    {
        if (!row.Has(typeColumn))
            return null;
        string type = $"{row.GetEnum<TriggerCondition>(typeColumn)}";
        return new(row.Make(valueColumn, $"value of {type}", value => CreateConditionData(type, value)));
    }

    /// <summary>Returns what a trigger of this type waits for, or null for the type None.</summary>
    public static ITriggerConditionData? CreateConditionData(string typeString, string triggerValue)
    {
        ITriggerConditionData? data = Enum.Parse<TriggerCondition>(typeString) switch
        {
            TriggerCondition.JourneyCompleted => new JourneyCompletedTriggerConditionData(),
            TriggerCondition.OfferBought => new OfferBoughtTriggerConditionData(),
            TriggerCondition.OfferExpired => new OfferExpiredTriggerConditionData(),
            TriggerCondition.TimeSineInstall => new TimeSinceInstallTriggerConditionData(),
            TriggerCondition.GetCharacter => new GetCharacterTriggerConditionData(),
            TriggerCondition.CompleteTutorial => new CompleteTutorialTriggerConditionData(),
            TriggerCondition.JourneyLoose => new JourneyLooseTriggerConditionData(),
            TriggerCondition.EventActivated => new EventActiveTriggerConditionData(),
            TriggerCondition.JourneyMoreThenTarget => new JourneyMoreThenTargetData(),
            TriggerCondition.TrialMissionCompleted => new TrialMissionCompletedTriggerConditionData(),
            TriggerCondition.AvgReceipt => new AvgReceiptTriggerConditionData(),
            TriggerCondition.MaxReceipt => new MaxReceiptTriggerConditionData(),
            TriggerCondition.ActivatedWithDelay => new OfferActivatedWithDelayData(),
            _ => null,
        };
        data?.SetRemoteData(triggerValue);
        return data;
    }

    public static ITrigger CreateConditionByType(TriggerCondition type)
    {
        switch (type)
        {
            case TriggerCondition.JourneyCompleted: return new JourneyCompletedTrigger();
            case TriggerCondition.OfferBought: return new OfferBoughtTrigger();
            case TriggerCondition.OfferExpired: return new OfferExpiredTrigger();
            case TriggerCondition.TimeSineInstall: return new TimeSinceInstallTrigger();
            case TriggerCondition.GetCharacter: return new GetCharacterTrigger();
            case TriggerCondition.CompleteTutorial: return new CompleteTutorialTrigger();
            case TriggerCondition.JourneyLoose: return new JourneyLooseTrigger();
            case TriggerCondition.EventActivated: return new EventActiveTrigger();
            case TriggerCondition.JourneyMoreThenTarget: return new JourneyMoreThenTargetTrigger();
            case TriggerCondition.TrialMissionCompleted: return new TrialMissionCompletedTrigger();
            case TriggerCondition.AvgReceipt: return new AvgReceiptTrigger();
            case TriggerCondition.MaxReceipt: return new MaxReceiptTrigger();
            case TriggerCondition.ActivatedWithDelay: return new OfferActivatedWithDelayTriggerCondition();
            default:
                string message = $"There is not Trigger for trigger Type {type}";
                Log.Error(message);
                throw new ArgumentException(message);
        }
    }
}
