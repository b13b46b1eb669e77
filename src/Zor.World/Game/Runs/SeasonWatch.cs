namespace Zor.World;

/// <summary>Checks each country's season just before the next one replaces it, and the world just after.</summary>
public sealed class SeasonWatch
{
    private const int Side = 18;
    private const int July = 7,
        October = 10;

    private readonly Game game;
    private readonly Dictionary<int, int> sizes;
    private readonly ContinentWatch continent;
    private readonly MarketWatch market;
    private readonly NationsWatch nations;
    private readonly ManagersWatch managers;
    private readonly MatchesWatch matches;
    private readonly ChampionsWatch champions;
    private readonly TitlesWatch titles;
    private bool hasEnded;

    public SeasonWatch(Game game, WorldFigures figures)
    {
        this.game = game;
        sizes = game.g_LeagueData.Values.ToDictionary(league => (int)league.Id, league => league.ClubIDs.Count);
        continent = new ContinentWatch(game, Find);
        market = new MarketWatch(game, figures, Find);
        nations = new NationsWatch(game, figures, Find);
        managers = new ManagersWatch(game, figures, Find);
        champions = new ChampionsWatch(game, figures, Find);
        matches = new MatchesWatch(game, figures, Find);
        titles = new TitlesWatch(game, Find);
    }

    public List<RunFinding> Findings { get; } = [];

    public List<SeasonOutcome> Seasons { get; } = [];

    public List<TitleOutcome> Titles => continent.Titles;

    public List<TournamentOutcome> Tournaments => nations.Tournaments;

    public IReadOnlyDictionary<int, int> NationalManagersChanged => nations.ManagersChanged;

    public IReadOnlyList<ManagersOutcome> Managers => managers.Outcomes;

    /// <summary>Called at the first midnight of a month.</summary>
    public void BeforeNewSeasons()
    {
        // Most matches keep their sides and goals only in the history database after a save.
        game.g_season.Schedule.RestorePlayedFixtures();
        nations.Check();
        matches.CheckPlayed();
        var ending = game.ChosenCountries.FindAll(country =>
            Association.GetTopDivision(country)!.SeasonOneStart == game.CurrentDate.Month
            && game.g_season.Schedule.Index.OfCountry(country).Any(match => match.IsPlayed)
        );
        ending.ForEach(EndSeason);
        hasEnded = ending.Count > 0;
        if (ending.Count > 0)
            continent.EndSeason();
        if (Game.CurrentUserClub is { } club && Association.GetTopDivision(club.AssociationID)?.SeasonOneStart == game.CurrentDate.Month)
            EndSeason(club);
    }

    /// <summary>Called two hours after <see cref="BeforeNewSeasons"/>.</summary>
    public void AfterNewSeasons()
    {
        market.Check();
        if (hasEnded)
            titles.Check(Seasons, Titles);
        if (game.CurrentDate.Month == July)
        {
            market.CheckClubs();
            market.NoteVeterans();
            market.NoteEmigrants();
            champions.EndYear();
        }
        if (game.CurrentDate.Month == October)
            market.NoteLoans();
        if (
            Association.GetTopDivision(Game.CurrentUserClubAssociationID)?.SeasonOneStart == game.CurrentDate.Month
            && game.NumSeasonsPlayedThisSave > 0
        )
            market.CheckSeason();
        managers.Check();
        var leagues = game.g_season.Leagues;
        foreach (
            var club in leagues.SelectMany(league => league.ClubID).GroupBy(id => id).Where(group => group.Count() != 1 || group.Key == 0)
        )
            Find($"club {Name(club.Key)} is in {club.Count()} leagues");
        foreach (var league in leagues)
        {
            int size = league.ClubID.Count(id => id != 0);
            if (size != sizes[league.LeagueDataID])
                Find($"{LeagueData.GetName(league.LeagueDataID)} has {size} clubs, not {sizes[league.LeagueDataID]}");
            foreach (short club in league.ClubID)
            {
                if (Game.clubData(club) is not { } data)
                    continue;
                if (data.LeagueID != league.LeagueDataID)
                    Find($"{Name(club)} plays in league {league.LeagueDataID} and believes to be in {data.LeagueID}");
                var squad = data.squad.playerData;
                if (squad.Count < Side || !squad.Exists(player => player.IsGoalKeeper))
                    Find(
                        $"{Name(club)} cannot field {Side} with a goalkeeper: {squad.Count} players, {squad.Count(player => player.IsGoalKeeper)} keepers"
                    );
            }
        }
        foreach (
            int missing in sizes.Keys.Where(id =>
                game.ChosenCountries.Contains(LeagueData.GetAssocID(id)) && !leagues.Exists(league => league.LeagueDataID == id)
            )
        )
            Find($"{LeagueData.GetName(missing)} has no season");
    }

    private void EndSeason(ManagedClub club)
    {
        if (BooksCheck.FindFault(club) is { } fault)
            Find($"{fault}");
        int wishes = game.ManagedClubProfile.ObjectivesList.ClubObjectives.Count(objective =>
            objective.Length == ClubObjectiveLength.Short
        );
        if (wishes > Enum.GetValues<ClubObjectiveType>().Length)
            Find($"the board had {wishes} wishes for one season");
    }

    private void EndSeason(int country)
    {
        string season = Association.GetAllSeasonIDsForDate(country, game.CurrentDate.AddHours(-1))[^1];
        foreach (var fixture in game.g_season.Schedule.Index.OfCountry(country))
        {
            if (!fixture.TeamsInitialised)
                Find($"{fixture.CompetitionName}, {fixture.Time:yyyy-MM-dd}: a match was left without clubs");
            else if (!fixture.IsPlayed)
                Find(
                    $"{fixture.CompetitionName}, {fixture.Time:yyyy-MM-dd}: {fixture.HomeClubName} v {fixture.AwayClubName} was not played"
                );
        }
        var leagues = Association.GetAllLeagues(country);
        leagues.ForEach(CheckMatches);
        leagues.ForEach(matches.EndSeason);
        leagues.ForEach(league => champions.EndSeason(league.LeagueData));
        if (Season.GetSeasonLog((short)country, season) is not { } log)
        {
            Find($"{CountryData.GetCode(country)} has no log of {season}");
            return;
        }
        Seasons.Add(
            new SeasonOutcome(
                country,
                season,
                leagues.Select((league, place) => Outcome(league, log.Leagues[place])).ToList(),
                EndCups(country, log)
            )
        );
    }

    /// <summary>The results of a country's cups. A cup without rounds is not played and left out.</summary>
    private List<CupOutcome> EndCups(int country, SeasonLog log)
    {
        List<CupOutcome> cups = [];
        foreach (var cup in Association.GetAllCups(country).FindAll(cup => cup.Turn.Count > 0))
        {
            if (
                cup.InCup is [var winner]
                && cup.Turn.TrueForAll(turn => turn.Fixture.TrueForAll(match => match.IsPlayed))
                && log.CupWinners.Contains(winner)
                && log.CupRunnersUp.TryGetValue(cup.CupDataID, out short runnerUp)
                && CupData.GetLastWinnerClubID(cup.CupDataID) == winner
            )
                cups.Add(new CupOutcome(cup.CupDataID, winner, runnerUp));
            else
                Find(
                    $"{CupData.GetName(cup.CupDataID)} was not played to its end: {cup.InCup.Count} clubs are in it after round {cup.CurrentRound + 1} of {cup.NumRounds}"
                );
        }
        return cups;
    }

    private void CheckMatches(ChosenLeague league)
    {
        var played = game.g_season.Schedule.Index.OfCompetition(CompetitionType.League, league.LeagueDataID);
        int due = played.Count(match => match.IsForSpecificTeam(league.ClubID[0]));
        foreach (short club in league.ClubID)
        {
            int matches = played.Count(match => match.IsPlayed && match.IsForSpecificTeam(club));
            if (matches != due || matches < league.NumClubs - 1 || matches != league.GetNumGamesPlayed(club))
                Find($"{Name(club)} has played {matches} league matches of {due}, and its table says {league.GetNumGamesPlayed(club)}");
        }
        foreach (var pair in played.GroupBy(match => (match.HomeTeamID, match.AwayTeamID, match.Time.Date)).Where(pair => pair.Count() > 1))
            Find(
                $"{Name(pair.Key.HomeTeamID)} v {Name(pair.Key.AwayTeamID)} was played {pair.Count()} times on {pair.Key.Date:yyyy-MM-dd}"
            );
    }

    private LeagueOutcome Outcome(ChosenLeague league, PromotionLog log)
    {
        var data = league.LeagueData;
        var promoted = data.Division == 1 ? [] : log.PromotedClubs.Take(data.NumPromoted).ToArray();
        short champion = log.AllLeaguePositions[0];
        if (league.LeagueDataID == ChosenLeague.ConferenceLeague)
        {
            champion = MLSPlayoffs.Instance is { isMLSPlayoffsFinished: true, clubsInPlayoffsList: [var winner] } ? winner : (short)0;
            if (champion == 0)
                Find($"{data.Name} has no champion: its play-offs stand at round {MLSPlayoffs.Instance.CurrentRound + 1}");
        }
        return new LeagueOutcome(
            league.LeagueDataID,
            champion,
            [.. log.AllLeaguePositions],
            promoted,
            log.RelegatedClubs.Take(data.NumRelegated).ToArray(),
            data is { NumPlayoffPromoted: > 0, Division: > 1 } && promoted.Length > 0 ? promoted[^1] : (short)0
        );
    }

    private static string Name(short club) => Club.GetName(club, appendClubID: true, nonPlayerRelated: true);

    internal void Find(FormattableString text) => Findings.Add(new RunFinding(game.CurrentDate, FormattableString.Invariant(text)));
}
