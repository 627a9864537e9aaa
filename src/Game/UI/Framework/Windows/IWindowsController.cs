namespace Brakkel.UI;

public interface IWindowsController
{
    void HideAll(IUiPresenter? excludeUiPresenter);
    void RestoreHidden();
}
