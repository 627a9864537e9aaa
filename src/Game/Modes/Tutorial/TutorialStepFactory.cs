using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.UI;

namespace Brakkel.Modes;

/// <summary>Prepares the lessons from the settings, with the services that they need.</summary>
public sealed class TutorialStepFactory(
    TutorialSettings tutorialSettings,
    ILocalizationProvider localizationProvider,
    UiViewTutorialPresenter viewTutorialPresenter,
    UIManagerService uiManagerService,
    ICardsDataService cardsDataService,
    IStateChangeController stateChangeController,
    QuestsController questsController)
{
    /// <summary>Returns the lessons in their order: first those of the battle, then those of the menu.</summary>
    public IEnumerable<ITutorialStep> Make()
    {
        foreach (var info in tutorialSettings.GameplayTutorialSteps.Concat(tutorialSettings.MetaTutorialSteps))
        {
            var step = info.TutorialPart!;
            step.Init(info, localizationProvider, viewTutorialPresenter, uiManagerService, cardsDataService, stateChangeController, questsController);
            yield return step;
        }
    }
}
