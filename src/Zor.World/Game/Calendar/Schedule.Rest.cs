namespace Zor.World;

/// <remarks>Nobody plays on two days running, and whoever has played has two free days wherever the week has room.</remarks>
public partial class Schedule
{
    internal const int DaysOfRest = 2;

    /// <summary>How far a match may move for another free day, and how far when its clubs would have none at all.</summary>
    private const int NearDays = 3,
        FarDays = 10;

    /// <summary>From the first to the third of three matches that are too many.</summary>
    private const int FewDays = 4;

    /// <summary>A league has a break where it does not play for so long.</summary>
    private const int DaysOfWeek = 7;

    private readonly Dictionary<int, Fixture> lastMatches = [];
    private (DateTime Day, int Sets) lastMatchesOf;

    /// <summary>The match in which a player was on the pitch yesterday or earlier today, for whichever side.</summary>
    public Fixture? LastMatchOf(int player)
    {
        var now = Game.GetInstance().CurrentDate;
        int begun = schedule.FirstFrom(now, near: lastMatchesOf.Sets);
        if (lastMatchesOf != (now.Date, begun))
        {
            lastMatchesOf = (now.Date, begun);
            lastMatches.Clear();
            var matches = SetsBetween(now.Date.AddDays(-1), now.AddTicks(-1))
                .SelectMany(set => set.Fixtures)
                .Where(match => match.IsPlayed)
                .ToList();
            if (matches.FindAll(match => match.IsOnlyStored) is { Count: > 0 } stored)
                SQLiteService.Current.fixtureTableManager.Restore(stored);
            foreach (var match in matches)
            foreach (var side in match.fixtureClubs ?? [])
            foreach (var man in side.playerFixtureData)
                if (man.TimePlayed > 0)
                    lastMatches[man.Id] = match;
        }
        return lastMatches.GetValueOrDefault(player);
    }

    /// <summary>A club's matches on a day and on those around it.</summary>
    public IEnumerable<Fixture> MatchesAround(short club, DateTime day, int days) =>
        Index.OfTeamBetween(club, GameMode.Club, day.Date.AddDays(-days), day.Date.AddDays(days + 1).AddTicks(-1));

    /// <summary>Whether a club has no match that counts from one day to another, nor so near them that friendlies would be called off.</summary>
    public bool IsFreeForFriendlies(short club, DateTime first, DateTime last) =>
        Index
            .OfTeamBetween(club, GameMode.Club, first.Date.AddDays(-DaysOfRest), last.Date.AddDays(DaysOfRest + 1).AddTicks(-1))
            .All(PreSeason.IsOpenFriendly);

    /// <summary>Friendlies are called off for a match that counts.</summary>
    private void CallOffFriendliesNear(Fixture fixture)
    {
        if (!Counts(fixture))
            return;
        foreach (short club in fixture.TeamIDs)
        foreach (var friendly in MatchesAround(club, fixture.Time, DaysOfRest).Where(PreSeason.IsOpenFriendly).ToList())
            RemoveFixture(friendly, friendly.Time);
    }

    /// <summary>Of two matches that are too near each other, the lesser one looks for another day.</summary>
    public void KeepRest(Fixture fixture)
    {
        if (!Counts(fixture))
            return;
        foreach (short club in fixture.TeamIDs)
        foreach (var other in MatchesAround(club, fixture.Time, DaysOfRest).ToList())
        {
            var lesser = !other.IsPlayed && Importance(other) <= Importance(fixture) ? other : fixture;
            if (other != fixture && Counts(other) && Importance(lesser) < Importance(CompetitionType.Continental))
                GiveRest(lesser);
        }
    }

    private static bool Counts(Fixture fixture) =>
        fixture is { IsClubMode: true, TeamsInitialised: true } && fixture.competitiontype != (int)CompetitionType.Friendly;

    private static int Importance(Fixture fixture) => Importance((CompetitionType)fixture.competitiontype);

    private static int Importance(CompetitionType type) =>
        type switch
        {
            CompetitionType.League => 0,
            CompetitionType.PromotionPlayoff or CompetitionType.RelegationPlayoff => 1,
            CompetitionType.Cup => 2,
            _ => 3,
        };

    /// <summary>To the nearest day that leaves its clubs more free days than they have now; without one it stays, and a league match in a crowded week is put off.</summary>
    private void GiveRest(Fixture match)
    {
        var planned = match.Time.Date;
        int rest = RestAround(match, planned);
        // Of equally good days the first, which is the nearest.
        var day = DaysFor(match, rest == 0 ? FarDays : NearDays).Prepend(planned).MaxBy(day => RestAround(match, day));
        if (match.competitiontype == (int)CompetitionType.League && IsSqueezedIn(match, day))
            day = LaterDayFor(match) ?? day;
        if (day == planned)
            return;
        RemoveFixture(match, match.Time);
        Place(match, day.AddHours(GetCountryKickOffTime(Club.GetAssociationID(match.HomeTeamID), day.DayOfWeek)));
    }

    /// <summary>Whether it would be one of three matches within five days for one of its clubs.</summary>
    private bool IsSqueezedIn(Fixture match, DateTime day) =>
        match.TeamIDs.Any(club =>
        {
            var days = MatchesAround(club, day, FewDays)
                .Where(other => other != match && Counts(other))
                .Select(other => other.Time.Date)
                .Append(day)
                .Order()
                .ToList();
            return days.Zip(days.Skip(2)).Any(three => (three.Second - three.First).Days <= FewDays);
        });

    /// <summary>The first day on which its clubs have all their rest, in a week in which their league plays; null when the season has none left.</summary>
    private DateTime? LaterDayFor(Fixture match)
    {
        var days = FixturesOfLeague(match.CompetitionID).Select(other => other.Time.Date).Distinct().ToList();
        var rounds = match.TeamIDs.SelectMany(RoundsAheadOf).ToList();
        for (var day = match.Time.Date.AddDays(1); day < days[^1]; day = day.AddDays(1))
            if (
                RestAround(match, day) == DaysOfRest
                && !IsDayOfCountries(day)
                && !rounds.Exists(round => Math.Abs((round.Date - day).Days) < DaysOfRest)
                && (days.Find(next => next > day) - days.FindLast(last => last <= day)).Days <= DaysOfWeek
            )
                return day;
        return null;
    }

    /// <summary>Where a club may have to play, once it has got so far and the round is drawn.</summary>
    private static IEnumerable<DateTime> RoundsAheadOf(short club)
    {
        var game = Game.GetInstance();
        var cups = game
            .g_season.Cups.Where(cup => Cup.IsClubInCup(cup.CupDataID, club))
            .SelectMany(cup => cup.Turn)
            .Select(turn => turn.Date);
        return game
            .g_competitions.Values.Where(competition => competition.IsClubMode && competition.IsStillIn(club))
            .SelectMany(competition => competition.KickOffsAhead)
            .Concat(cups);
    }

    /// <summary>The free days before and after it, as far as they matter; -1 when one of the clubs plays on the day itself.</summary>
    private int RestAround(Fixture match, DateTime day) =>
        match
            .TeamIDs.SelectMany(club => MatchesAround(club, day, DaysOfRest))
            .Where(other => other != match && Counts(other))
            .Select(other => Math.Abs((other.Time.Date - day.Date).Days) - 1)
            .Append(DaysOfRest)
            .Min();

    /// <summary>The nearest first, and between the matches of the same competition around it. Countries want their players for themselves.</summary>
    private List<DateTime> DaysFor(Fixture match, int furthest)
    {
        var same = match
            .TeamIDs.SelectMany(club => MatchesAround(club, match.Time, furthest))
            .Where(other => other != match && other.competitiontype == match.competitiontype && other.CompetitionID == match.CompetitionID)
            .Select(other => other.Time)
            .ToList();
        var today = Game.GetInstance().CurrentDate.Date;
        var from = same.Where(time => time < match.Time).Append(today).Max().Date;
        var to = same.Where(time => time > match.Time).Append(LastDayFor(match)).Min().Date;
        return Enumerable
            .Range(1, furthest)
            .SelectMany(days => new[] { match.Time.Date.AddDays(days), match.Time.Date.AddDays(-days) })
            .Where(day => day > from && day < to && !IsDayOfCountries(day))
            .ToList();
    }

    /// <summary>A league ends for all its clubs on one day, and the play-offs with a final, whose clubs nobody knows yet.</summary>
    private DateTime LastDayFor(Fixture match) =>
        (CompetitionType)match.competitiontype switch
        {
            CompetitionType.League => FixturesOfLeague(match.CompetitionID)[^1].Time.AddDays(1),
            CompetitionType.PromotionPlayoff when !match.finalCompetitionFixture => Index
                .OfCompetition(CompetitionType.PromotionPlayoff, match.CompetitionID)[^1]
                .Time.AddDays(-1),
            _ => DateTime.MaxValue,
        };

    private bool IsDayOfCountries(DateTime day) =>
        SetsBetween(day.AddDays(-1), day.AddDays(2).AddTicks(-1)).Any(set => set.Fixtures.Exists(match => match.IsInternationalMode));
}
