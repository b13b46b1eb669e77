namespace Zor.Desktop;

/// <summary>The pictures that the settings of the day ask for on the boards round the pitch, in place of the game's own sponsors.</summary>
static class MatchAdverts
{
    private const int OwnPictures = 1;

    private static AdGlobalSettingsContainer Settings => RemoteConfig.Now.AdGlobalSettings;

    /// <summary>How many seconds each picture is shown.</summary>
    public static float Seconds => Math.Max(1, Settings.AdGlobalSettingsMobile.AdLength);

    /// <summary>Decides at random whether a match shows the pictures.</summary>
    /// <param name="isQuick">
    /// Whether the user only sees moments of the match. The order is then random, so that he does not always see the same few pictures.
    /// </param>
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
