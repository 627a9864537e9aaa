namespace Brakkel.Modes;

/// One step of the tutorial.
public class TutorialStepInfo
{
    /// The resource path of the text that battle steps show in the room.
    public string TutorialOnLevelTextTemplate = "";
    /// Names the step's texts: "Tutorial_", this, "_" and the page.
    public string internalId = "";
    public string analyticsId = "";
    public TutorialStepDialogInfo[] dialogsInfo = [];
    public string[] parameters = [];
    /// Its place among all steps.
    public int Index;
    /// What the step does. Content names the kind.
    TutorialPartBase? tutorialPart;

    public TutorialPartBase? TutorialPart => tutorialPart;
}
