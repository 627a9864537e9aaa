using Brakkel.Engine;

namespace Brakkel.Modes;

public class TutorialSettings : DataAsset
{
    public bool TutorialEnabled = true;
    public List<TutorialStepInfo> GameplayTutorialSteps = [];
    public List<TutorialStepInfo> MetaTutorialSteps = [];
}
