namespace Modules.General.Abstraction;

/// Which question about privacy the player is asked: the one about consent, or that of systems which ask about tracking themselves.
public class AbTestPopupData : IAbTestData
{
    public const string DefaultTargetIosVersion = "14.5";
    public const string DefaultCurrentIosVersion = "1.0";

    Version targetIosVersion = new(DefaultTargetIosVersion);
    Version? currentIosVersion;

    public string AttPopupTargetIosVersion
    {
        get => targetIosVersion.ToString();
        set => targetIosVersion = new(value);
    }

    public Version CurrentIosVersion => currentIosVersion ??= new(DefaultCurrentIosVersion);

    public bool IsShowAttPopup => CurrentIosVersion >= targetIosVersion;
    public bool IsShowGdprPopup => CurrentIosVersion < targetIosVersion;
}
