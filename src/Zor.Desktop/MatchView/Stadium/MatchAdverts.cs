namespace Zor.Desktop;

/// <summary>What the settings of the day put on the boards round the pitch in place of the game's own sponsors.</summary>
static class MatchAdverts
{
    private const int OwnPictures = 1;

    private static AdGlobalSettingsContainer Settings => RemoteConfig.Now.AdGlobalSettings;

    /// <summary>How long each is shown.</summary>
    public static float Seconds => Math.Max(1, Settings.AdGlobalSettingsMobile.AdLength);

    /// <summary>Draws whether a match shows the list.</summary>
    /// <param name="isQuick">Whoever sees only moments of a match does not always see the same few.</param>
    /// <returns>The addresses of the pictures, in the order in which they are shown.</returns>
    public static IReadOnlyList<string> ForMatch(bool isQuick)
    {
        var settings = Settings.AdGlobalSettingsMobile;
        bool isShown = settings.AdType == OwnPictures || settings.AdType != 0 && settings.OwnAdPercentage < Random.Shared.Next(100);
        if (!isShown)
            return [];
        string[] addresses =
        [
            .. Settings.AdGlobalURLS.Take(BoardSheet.MostAdverts).Select(address => address.Replace("\"", "", StringComparison.Ordinal)),
        ];
        if (isQuick)
            Random.Shared.Shuffle(addresses);
        return addresses;
    }
}
