namespace Brakkel.Commerce;

/// Makes triggers from the cells of a table.
public static class TriggerFactory
{
    /// Null where the type is none that there is.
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
}
