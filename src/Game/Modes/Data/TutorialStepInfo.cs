namespace Brakkel.Modes;

/// <summary>One step of the tutorial.</summary>
public class TutorialStepInfo
{
    /// <summary>The resource path of the template for the text that is shown in the room during a battle step.</summary>
    public string TutorialOnLevelTextTemplate = "";
    /// <summary>Part of the keys of the step's texts, which consist of "Tutorial_", this id, "_" and the page.</summary>
    public string internalId = "";
    public string analyticsId = "";
    public TutorialStepDialogInfo[] dialogsInfo = [];
    public string[] parameters = [];
    /// <summary>The step's index among all steps.</summary>
    public int Index;
    /// <summary>Carries out the step. Its class is chosen in the content.</summary>
    TutorialPartBase? tutorialPart;

    public TutorialPartBase? TutorialPart => tutorialPart;
}
