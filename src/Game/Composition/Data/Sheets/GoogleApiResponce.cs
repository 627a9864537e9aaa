using Brakkel.Engine;

namespace Google.ApiPlugin;

public class GoogleApiResponce(WebRequest engineWebRequest)
{
    protected readonly WebRequest engineWebRequest = engineWebRequest;

    public bool IsSucceed => engineWebRequest.ResponseCode == 200;
}
