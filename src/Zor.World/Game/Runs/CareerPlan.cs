namespace Zor.World;

/// <summary>The career that a developer wants to run, and until which day.</summary>
/// <param name="Country">The country's code, such as ENG.</param>
/// <param name="Club">0 for the first club of the top division.</param>
/// <param name="To">Written as 2023-12-31.</param>
public sealed record CareerPlan(string Country, short Club, int Seed, string To)
{
    /// <summary>A club that the user founds, in place of an existing one; null for an ordinary career.</summary>
    public CreatedClubData? Founded { get; init; }

    /// <summary>The same plan with a club that the user founds in the lowest league of the country.</summary>
    /// <param name="name">Empty for an ordinary career.</param>
    public CareerPlan WithFounded(string name)
    {
        if (name == "")
            return this;
        int league = Array.Find(CreateClub.SelectableLeagues, league => LeagueData.GetLeague(league)?.AssociationID == CountryId);
        return this with
        {
            Founded = CreatedClubData.Begin(name),
            Club =
                Club != 0 ? Club
                : league == 0 ? (short)0
                : CreateClub.GetRandomClubFromLeague(league),
        };
    }

    /// <summary>The code of the national team that the user leads beside his club; nothing for none.</summary>
    public string Nation { get; init; } = "";

    public int NationId => Nation == "" ? 0 : CountryData.GetCountryIDFromCode(Nation);

    public int CountryId => CountryData.GetCountryIDFromCode(Country);

    /// <summary>The last day of the run; the minimum date when the text is not a date.</summary>
    public DateTime End =>
        DateTime.TryParseExact(To, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? date
            : DateTime.MinValue;

    /// <summary>Checks the plan against the loaded world, before a long run begins.</summary>
    /// <returns>What is wrong; null when the career can be run.</returns>
    public string? FindFault()
    {
        if (CountryId < 0)
            return $"There is no country {Country}.";
        if (Association.GetTopDivision(CountryId) == null)
            return $"No league of {Country} can be played.";
        if (Club != 0 && Game.clubData(Club) == null)
            return $"There is no club {Club}.";
        if (Club != 0 && (Game.clubData(Club)!.AssociationID != CountryId || LeagueData.GetLeague(Game.clubData(Club)!.LeagueID) == null))
            return $"Club {Club} does not play in a league of {Country}.";
        if (Nation != "" && !Game.TryGetInternationalTeam(NationId, out _))
            return $"{Nation} has no national team.";
        if (End == DateTime.MinValue)
            return $"{To} is no date like 2023-12-31.";
        var start = Association.GetFirstSeasonDetails(CountryId).StartDate.Date;
        return End < start ? $"A career in {Country} begins on {start:yyyy-MM-dd}, after {To}." : null;
    }
}
