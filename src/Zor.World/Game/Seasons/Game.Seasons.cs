namespace Zor.World;

/// <remarks>The first day of a month, on which some countries begin a new season.</remarks>
public partial class Game
{
    private const int FriendlyCup = 99;

    /// <summary>The numbers of seasons that are reported to the statistics, which know them by these names.</summary>
    private static readonly int[] SeasonsCounted = [2, 3, 4, 5, 10, 15, 20];

    /// <summary>The changes of seasons in which a step has failed. Usually the list is empty.</summary>
    public List<SeasonRollOver> UnfinishedRollOvers { get; set; } = [];

    /// <summary>
    /// Begins the seasons of this month. If a country fails, the others still begin, and <see cref="FinishSeasons"/> tries it again.
    /// </summary>
    public void BringSeasonsUpToDate()
    {
        UnfinishedRollOvers.Add(
            new SeasonRollOver
            {
                Date = CurrentDate,
                Countries = ChosenCountries.FindAll(id => Association.GetTopDivision(id)?.SeasonOneStart == CurrentDate.Month),
            }
        );
        FinishSeasons();
    }

    /// <summary>Repeats the failed steps of earlier changes of seasons.</summary>
    /// <exception cref="AggregateException">Something has failed again, and will be tried at the next call.</exception>
    public void FinishSeasons()
    {
        var faults = UnfinishedRollOvers.ToDictionary(rollOver => rollOver, rollOver => rollOver.Run());
        UnfinishedRollOvers.RemoveAll(rollOver => faults[rollOver].Count == 0);
        if (UnfinishedRollOvers.Count > 0)
            throw new AggregateException("Not all could be done.", faults.Values.SelectMany(fault => fault));
    }

    /// <summary>
    /// Starts a new edition of each continental competition that is due. All club competitions of the same continents are cleared first.
    /// </summary>
    /// <returns>Whether any begins.</returns>
    public bool ReInitialiseContinentalCompetitions(DateTime currentdate, int currentMonth)
    {
        var beginning = g_competitions.Values.Where(IsDue).ToList();
        foreach (
            var competition in g_competitions.Values.Where(competition =>
                competition.IsClubMode && beginning.Exists(due => due.Continents.Intersect(competition.Continents).Any())
            )
        )
            competition.Reset();
        foreach (var competition in beginning)
            competition.CreateCompetition(SeasonOf(competition)!);
        return beginning.Count > 0;

        bool IsDue(Competition competition) =>
            competition is { IsClubMode: true, Rules: { WaitsForWinners: false, BeginsWithKnockoutOf: null } }
            && competition.StartMonth == currentMonth + (Competition.IsCompetitionEuropean(competition) ? 2 : 1)
            && SeasonOf(competition) is { } season
            && season != competition.SeasonID;

        string? SeasonOf(Competition competition) => SeasonOfContinent(competition.Continents.FirstOrDefault(), currentdate.AddMonths(1));
    }

    /// <summary>Removes the decided super cups of some countries, and starts their cups.</summary>
    public void ReInitialiseCups(List<int> assocsToInitialise)
    {
        foreach (int country in assocsToInitialise)
        {
            g_season.Cups.RemoveAll(cup => cup.AssocID == country && cup is { CupOrderIndex: 2 or 3, InCup.Count: 1 });
            if (country is CountryData.FriendlyID or Club.NoClubAssociationID or Association.UnitedStatesID)
                continue;
            string code = CountryData.GetCode(country);
            foreach (var (id, cup) in g_CupData)
                if (id != FriendlyCup && cup.CountryCode == code)
                    Cup.Initialise(id, country, g_season.SeasonID, cup.SubType);
        }
    }

    /// <summary>In the middle of the season the board tells the user how it sees his place in the table.</summary>
    public void sendUserProgressMessage()
    {
        var club = CurrentUserClubData!;
        var view = HalfwayReview.On(
            LeagueList.GetLeaguePosition(club.ID),
            ClubAmbition.GetPlaceThatWillDo(CurrentUserClub!.expectedLeaguePos, club.League.NumTeams),
            club.League.NumTeams,
            canGoUp: club.Division != 0,
            isInEurope: CountryData.GetContinent(club.AssociationID) == (int)Continent.Europe
                && new BoardView(ManagedClubProfile.SeasonObjective).CanGoAbroad
        );
        if (view is { } statement)
            MessageManager.BoardStatement((int)statement);
    }

    internal static void LogSeasonCompleteEvents()
    {
        var game = GetInstance();
        AnalyticsController.LogEvent("seasonComplete", EventParam.ClubName, EventParam.LeagueName, EventParam.GameMode, EventParam.SaveID);
        if (SeasonsCounted.Contains(game.NumSeasonsPlayedThisSave))
            AnalyticsController.LogEvent($"seasonComplete_x{game.NumSeasonsPlayedThisSave:00}", EventParam.ClubName, EventParam.SaveID);
    }

    /// <summary>The season that the continent's first playable country has on a date; null when it has none.</summary>
    private string? SeasonOfContinent(int continent, DateTime date)
    {
        foreach (var (id, country) in g_CountryData)
            if (country.Popular && country.ContinentId == continent && Association.GetTopDivision(id) != null)
                return Association.GetAllSeasonIDsForDate(id, date)[^1];
        return null;
    }
}
