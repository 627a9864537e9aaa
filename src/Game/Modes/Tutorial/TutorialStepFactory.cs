using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.UI;

namespace Brakkel.Modes;

/// Gives the lessons of the settings what they teach with.
public sealed class TutorialStepFactory(
    TutorialSettings tutorialSettings,
    ILocalizationProvider localizationProvider,
    UiViewTutorialPresenter viewTutorialPresenter,
    UIManagerService uiManagerService,
    ICardsDataService cardsDataService,
    IStateChangeController stateChangeController,
    QuestsController questsController)
{
    /// In their order: those of the first battle, then those of the menu.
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
