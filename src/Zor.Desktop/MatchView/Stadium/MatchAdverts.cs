namespace Zor.Desktop;

/// <summary>The pictures that the settings of the day put on the boards round the pitch, beside the game's own sponsors.</summary>
static class MatchAdverts
{
    private static AdGlobalSettingsContainer Settings => RemoteConfig.Now.AdGlobalSettings;

    /// <summary>How long each is shown.</summary>
    public static float Seconds => Math.Max(1, Settings.AdGlobalSettingsMobile.AdLength);

    /// <summary>For one match. What is not here yet is fetched for the next.</summary>
    public static IReadOnlyList<PhotoRecipe> OfToday()
    {
        var kind = Settings.AdGlobalSettingsMobile;
        bool isOwn = kind.AdType == 1 || kind.AdType != 0 && Random.Shared.Next(100) < kind.OwnAdPercentage;
        return isOwn
            ?
            [
                .. Settings
                    .AdGlobalURLS.Take(kind.NumAdsToRequest)
                    .Select(address => ImageController.Instance.Material(address.Replace("\"", "", StringComparison.Ordinal)))
                    .OfType<PhotoRecipe>()
                    .Where(picture => !picture.IsWaiting),
            ]
            : [];
    }
}
