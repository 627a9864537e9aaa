using Brakkel.Composition;
using Brakkel.Engine;

namespace Google.ApiPlugin.Sheets;

/// <summary>Settings with which designers try out the access to online tables in an authoring tool.</summary>
public class GoogleApiSheetAccessSettings : DataAsset
{
    readonly string clientID = CommonContentSettings.FromEnvironment("CLIENT_ID");
    readonly string clientSecret = CommonContentSettings.FromEnvironment("CLIENT_SECRET");
    readonly string refreshToken = CommonContentSettings.FromEnvironment("REFRESH_TOKEN");
    public string accessToken = "", googleSheetId = "";
    public int googleSheetGId;
    /// <summary>The text that was received last.</summary>
    public string googleSheetOutput = "";

    [GoogleApiSheetAccessButton]
    public async void RefreshToken() => accessToken = await GoogleApiSheetAccess.RefreshToken(refreshToken, clientID, clientSecret);

    [GoogleApiSheetAccessButton]
    public async void AccessGoogleSheet() =>
        googleSheetOutput = (await GoogleApiSheetAccess.AccessGoogleSheet(accessToken, googleSheetId, googleSheetGId, 0)).SheetText;
}
