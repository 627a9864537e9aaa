namespace Brakkel.Ads;

public class EditorAdvertisingServiceImplementor(AdvertisingEditorSettings settings) : AbsentAdvertisingService("editor")
{
    public AdvertisingEditorSettings Settings => settings;
}
