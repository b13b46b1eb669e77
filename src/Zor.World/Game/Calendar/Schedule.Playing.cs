namespace Zor.World;

/// <remarks>How the world's matches are played, and how a season comes to its end.</remarks>
public partial class Schedule
{
    private static readonly TimeSpan Patience = TimeSpan.FromHours(2);

    /// <summary>Plays what is left behind by two hours; until then the user may see it.</summary>
    public void EnsureUpToDate()
    {
        if (UnplayedScheduleDate != DateTime.MinValue && UnplayedScheduleDate <= Game.GetInstance().CurrentDate - Patience)
            BringUpToDate();
    }

    /// <summary>Plays every match up to now but the user's own, and ends the leagues and seasons that have nothing left to play.</summary>
    public void BringUpToDate()
    {
        var now = Game.GetInstance().CurrentDate;
        for (int i = FirstOpenSet(); i < schedule.Count() && schedule[i].Date <= now; i++)
            if (schedule[i].Date >= UnplayedScheduleDate)
                Play(schedule[i], schedule.List.ElementAtOrDefault(i + 1)?.Date, now);
        Helpers.calculateTableEntries();
        EndLeagues();
        EndSeasons();
    }

    /// <summary>Without a next date nothing should be left but a match that the user has missed.</summary>
    private int FirstOpenSet()
    {
        if (UnplayedScheduleDate != DateTime.MinValue)
            return FirstSetFrom(UnplayedScheduleDate);
        int place = schedule.List.FindIndex(set => set.Fixtures.Exists(fixture => !fixture.IsPlayed));
        return place < 0 ? schedule.Count() : place;
    }

    private void Play(FixtureSet set, DateTime? next, DateTime now)
    {
        // The dates go ahead first: a match may add others before them.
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

    /// <summary>Every match has a seed of its own, so that neither the order of matches nor the career's own chance plays a part.</summary>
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

    /// <summary>Where the league programme is over, the play-offs get their clubs. The conferences of one country have play-offs of their own.</summary>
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
            Season.TellOfChampion(id);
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
