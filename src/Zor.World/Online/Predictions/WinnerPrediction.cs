namespace Zor.World;

/// <summary>
/// Asks the user, shortly before a tournament of national teams, who will win it. For his answer he gets a badge and kits.
/// </summary>
public static class WinnerPrediction
{
    private const int DaysBefore = 14;

    /// <summary>The next tournament about which the user has not answered yet; null when none begins soon.</summary>
    public static Competition? Due
    {
        get
        {
            var today = Game.GetInstance().CurrentDate;
            return Game.GetInstance()
                .g_competitions.Values.Where(tournament =>
                    tournament.IsInternationalMode
                    && tournament.StartDate > today
                    && tournament.StartDate <= today.AddDays(DaysBefore)
                    && !Picked.ContainsKey(KeyOf(tournament))
                )
                .MinBy(tournament => tournament.StartDate);
        }
    }

    private static Dictionary<string, short> Picked => CustomerDataController.CustomerDataHolder.Userdata.WinnersPicked;

    /// <summary>Notes that the user names nobody, so that he is not asked again.</summary>
    public static void Refuse(Competition tournament)
    {
        Picked.TryAdd(KeyOf(tournament), 0);
        CustomerDataController.SaveUserManagerProfile();
    }

    /// <returns>The badge and kits that he gets; null when he already owns all.</returns>
    public static CacWorldCupBundle? Pick(Competition tournament, short country)
    {
        AnalyticsController.LogEvent("WCF_winnerPicked", ("country", CountryData.GetName(country)));
        Picked[KeyOf(tournament)] = country;
        var thanks = CaCWorldCupBundleData.GiveNext();
        CustomerDataController.SaveUserManagerProfile();
        return thanks;
    }

    /// <summary>The country that he named; 0 for none.</summary>
    public static short GuessFor(int tournament) =>
        Game.GetInstance().g_competitions.TryGetValue(tournament, out var known) ? Picked.GetValueOrDefault(KeyOf(known)) : (short)0;

    private static string KeyOf(Competition tournament) => $"{Save.saveUID}-{tournament.ID}-{tournament.StartDate.Year}";
}
