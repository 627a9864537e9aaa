using Brakkel.Engine;

namespace Google.ApiPlugin.Sheets;

public class GoogleApiSheetResponce(WebRequest engineWebRequest) : GoogleApiResponce(engineWebRequest)
{
    public string? Error => engineWebRequest.Error;
    public string SheetText => engineWebRequest.Text;
}
