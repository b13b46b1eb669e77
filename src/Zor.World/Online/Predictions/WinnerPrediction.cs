namespace Zor.World;

/// <summary>Shortly before a tournament of national teams the user says who will win it. A badge and kits are his thanks.</summary>
public static class WinnerPrediction
{
    private const int DaysBefore = 14;

    /// <summary>The tournament that he has not been asked about.</summary>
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

    /// <summary>Nobody is asked twice, whatever he answers.</summary>
    public static void Ask(Competition tournament) => Picked.TryAdd(KeyOf(tournament), 0);

    /// <returns>What he can wear from now on; null when he has had everything before.</returns>
    public static CacWorldCupBundle? Pick(Competition tournament, short country)
    {
        AnalyticsController.LogEvent("WCF_winnerPicked", ("country", CountryData.GetName(country)));
        Picked[KeyOf(tournament)] = country;
        var thanks = CaCWorldCupBundleData.GiveNext();
        CustomerDataController.SaveUserManagerProfile();
        return thanks;
    }

    /// <summary>Whom he has named; 0 for nobody.</summary>
    public static short GuessFor(int tournament) =>
        Game.GetInstance().g_competitions.TryGetValue(tournament, out var known) ? Picked.GetValueOrDefault(KeyOf(known)) : (short)0;

    private static string KeyOf(Competition tournament) => $"{Save.saveUID}-{tournament.ID}-{tournament.StartDate.Year}";
}
