namespace Zor.World;

/// <remarks>How the world's matches are played, and how a season comes to its end.</remarks>
public partial class Schedule
{
    private static readonly TimeSpan Patience = TimeSpan.FromHours(2);

    /// <summary>Plays the matches that are at least two hours old. Until then the user may still watch them.</summary>
    public void EnsureUpToDate()
    {
        if (UnplayedScheduleDate != DateTime.MinValue && UnplayedScheduleDate <= Game.GetInstance().CurrentDate - Patience)
            BringUpToDate();
    }

    /// <summary>Plays every match up to now except the user's own, and ends the leagues and seasons that have no matches left.</summary>
    public void BringUpToDate()
    {
        var now = Game.GetInstance().CurrentDate;
        for (int i = FirstOpenSet(); i < schedule.Count() && schedule[i].Date <= now; i++)
            if (schedule[i].Date >= UnplayedScheduleDate)
                Play(schedule[i], schedule.List.ElementAtOrDefault(i + 1)?.Date, now);
        Helpers.calculateTableEntries();
        // Other clubs may play the last match while days pass.
        if (Season.TellOfChampions())
            GameLoopController.Instance.PauseGameLoop(-1);
        EndLeagues();
        EndSeasons();
    }

    /// <summary>
    /// The place of the first set with unplayed matches. Without a next date, only a match that the user has missed can be left.
    /// </summary>
    private int FirstOpenSet()
    {
        if (UnplayedScheduleDate != DateTime.MinValue)
            return FirstSetFrom(UnplayedScheduleDate);
        int place = schedule.List.FindIndex(set => set.Fixtures.Exists(fixture => !fixture.IsPlayed));
        return place < 0 ? schedule.Count() : place;
    }

    private void Play(FixtureSet set, DateTime? next, DateTime now)
    {
        // The next dates are moved on first, because a match may add other matches before them.
        if (next is { } date)
        {
            UnplayedScheduleDate = date;
            UpdateUnplayedFixtureDateForDisplayAndCustomer(date);
        }
        else
            UnplayedScheduleDate = UnplayedScheduleDateForDisplay = UnplayedScheduleDateForCustomer = DateTime.MinValue;
        Matchday.InitLiveScores();
        for (int i = 0; i < set.Fixtures.Count; i++)
        {
            var fixture = set.Fixtures[i];
            if (fixture.IsPlayed || fixture.Time >= now && fixture.IsUserTeamInvolved)
                continue;
            if (fixture.TeamsInitialised)
                Play(fixture, set.Date);
            else
                Debug.LogWarning(
                    $"Fixture has an incorrect club ID. Country ID: {fixture.countryid}, compid: {fixture.CompetitionID}, comptype: {fixture.competitiontype}"
                );
        }
    }

    /// <summary>
    /// Plays a match with its own seed, so that its result depends neither on the order of the matches nor on the career's random numbers.
    /// </summary>
    internal static void Play(Fixture fixture, DateTime date)
    {
        var game = Game.GetInstance();
        int seed = game.Random.GetSeed();
        game.Random.SetSeed(unchecked(game.Seed + date.GetEpochSeed() + fixture.HomeTeamID + fixture.AwayTeamID) % Constants.MAX_SEED);
        try
        {
            fixture.PreFixture(date);
            EngineQuick.PlayFixture(fixture, date);
            fixture.PostMatch(date);
            if (game.g_matchday_nextfix is { } own)
                Matchday.SetTodaysFixturesLiveScores(fixture, own);
        }
        finally
        {
            game.Random.SetSeed(seed);
        }
    }

    /// <summary>
    /// Fills the play-offs of the leagues whose matches are over. The conferences of one country have their own play-offs.
    /// </summary>
    private void EndLeagues()
    {
        var game = Game.GetInstance();
        var season = game.g_season;
        var complete = game.ChosenCountries.FindAll(id =>
            !season.CountriesBetweenSeasons.Contains(id)
            && !season.CountriesLeaguesComplete.Contains(id)
            && id != Association.UnitedStatesID
            && !Index.HasOpenLeagueMatches(id)
        );
        if (complete.Count == 0)
            return;
        var leaders = new SeasonLeaders();
        foreach (int id in complete)
        {
            GameHealthCheck.SetLeaguePlayoffSuccessState(id, false);
            Season.ProcessLeaguePlayoffs(id, false);
            GameHealthCheck.SetLeaguePlayoffSuccessState(id, true);
            Season.TellOfRelegation(id);
            Awards.CalculateAnnualLeagueAwards(id, leaders);
        }
    }

    private void EndSeasons()
    {
        var game = Game.GetInstance();
        var season = game.g_season;
        var finished = game.ChosenCountries.FindAll(id =>
            !season.CountriesBetweenSeasons.Contains(id)
            && !Index.HasOpenMatches(id)
            && !season.Cups.Exists(cup => cup.AssocID == id && cup.InCup.Count >= 2)
        );
        if (finished.Count == 0)
            return;
        DebugZor.Log($"Season::BringUpToDate() - need to process end of season for {finished.Count} associations");
        finished.ForEach(Season.ProcessEndOfSeason);
    }
}
