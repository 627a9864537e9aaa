using Brakkel.Engine;

namespace Google.ApiPlugin.Sheets;

/// For trying the sheet access from an authoring tool.
public class GoogleApiSheetAccessSettings : DataAsset
{
    public string clientID = "", clientSecret = "", refreshToken = "", accessToken = "", googleSheetId = "";
    public int googleSheetGId;
    /// The last text that came.
    public string googleSheetOutput = "";

    [GoogleApiSheetAccessButton]
    public async void RefreshToken() => accessToken = await GoogleApiSheetAccess.RefreshToken(refreshToken, clientID, clientSecret);

    [GoogleApiSheetAccessButton]
    public async void AccessGoogleSheet() =>
        googleSheetOutput = (await GoogleApiSheetAccess.AccessGoogleSheet(accessToken, googleSheetId, googleSheetGId, 0)).SheetText;
}
