namespace Zor.World;

/// <remarks>The draws of the play-offs and of the knockout.</remarks>
public partial class Competition
{
    private const string Final = "final";
    private const string SemiFinal = "semi-final";
    private const int WinnersWhoWait = 8;
    private const int DaysBetweenLegs = 14;

    /// <summary>The last round before the groups.</summary>
    /// <remarks>The career's random numbers continue from the seed of this draw.</remarks>
    public void DrawPlayoffRound()
    {
        GameHealthCheck.SetPlayoffSuccessState(ID, false);
        Game.GetInstance().Random.SetSeed(ID);
        var round = QualifiersConfig[1];
        AddAutoPlayoffClubs();
        Expect(Qualifiers.InCup, round.NumTeams, "places in the play-offs");
        Qualifiers.InCup.Shuffle();
        AddRoundOfNeighbours(Qualifiers, KickOffsOf(round), round.RoundName);
        Status = ContinentalCompStatus.PlayOffs;
        Qualifiers.CurrentRound++;
        GameHealthCheck.SetPlayoffSuccessState(ID, GameHealthCheck.RunContinentalPlayoffChecks(this));
    }

    /// <summary>Adds the clubs that only enter in this round, and one more when the number of clubs is odd.</summary>
    public void AddAutoPlayoffClubs()
    {
        const int OneTooFew = 11;
        Qualifiers.InCup.AddRange(PlayoffAutoQualifyClubIDs);
        if (Qualifiers.InCup.Count == OneTooFew)
            Qualifiers.InCup.Add(GetClubFromLeaguePosition(CountryData.GetCountryIDFromCode(BackupCountry), 1));
    }

    /// <summary>
    /// Draws the first knockout round: each runner-up meets the winner of the neighbouring group. In the lower European competitions the
    /// winners wait for a round, and the third-placed clubs of the competition above come in.
    /// </summary>
    public static void DrawCupFromGroups(int compid)
    {
        var game = Game.GetInstance();
        var competition = game.g_competitions[compid];
        UpdateGroupTables(compid);
        game.Random.DrawFrom(compid + game.Seed, competition.DrawFirstKnockout);
        competition.Status = ContinentalCompStatus.CupStage;
        competition.TellOfDraw();
        // The groups have decided which clubs go on to other competitions, so these can begin.
        foreach (var next in game.g_competitions.Values.Where(next => next.Rules.BeginsWithKnockoutOf == (CompetitionID)compid).ToList())
            next.CreateCompetition(game.g_season.SeasonID);
    }

    /// <param name="currentTurnID">The leg that was played last.</param>
    public static void DrawNextRound(int compid, int currentTurnID)
    {
        var game = Game.GetInstance();
        game.Random.DrawFrom(currentTurnID + compid, () => game.g_competitions[compid].DrawNextKnockout(currentTurnID + 1));
    }

    /// <param name="nextTurnIx">The place of the final among the turns of the knockout.</param>
    public static void DrawContinentalCupFinal(Competition competition, int nextTurnIx)
    {
        var cup = competition.Cup;
        var time =
            competition.KnockoutConfig.Count > 0
                ? competition.KickOffsOf(competition.KnockoutConfig[nextTurnIx / 2])[nextTurnIx % 2]
                : InMonthAfter(cup.Turn[nextTurnIx - 1].Date, 2, DayOfWeek.Wednesday);
        competition.AddFinal(time, DrawGround(competition.StadiumIDs));
        competition.Status = ContinentalCompStatus.CupStage;
        cup.CurrentRound++;
    }

    private Fixture AddFinal(DateTime time, int ground)
    {
        var turn = new Turn { Date = time };
        Cup.Turn.Add(turn);
        var final = AddMatch(turn, Cup.InCup[0], Cup.InCup[1], Final, ground);
        final.finalCompetitionFixture = true;
        return final;
    }

    private void DrawFirstKnockout()
    {
        var (winners, runnersUp) = (ClubsAt(0), ClubsAt(1));
        Cup = new Cup { NumRounds = 2 };
        var opponents = winners;
        if (Above is { } above)
        {
            Cup.GroupWinners = winners;
            opponents = above.ThirdWhoAreOut();
        }
        Cup.InCup = [.. runnersUp, .. opponents];
        foreach (short club in Cup.InCup)
            Game.clubData(club)!.QualifiedForContinentalCupPhase2(ID);
        var round = KnockoutConfig.FirstOrDefault();
        if (round != null)
            Expect(Cup.InCup, round.NumTeams, "places in the knockout");
        var ties = runnersUp.Select((club, group) => (club, opponents[group % 2 == 0 ? group + 1 : group - 1])).ToList();
        AddRound(Cup, ties, round != null ? KickOffsOf(round) : UnplannedKnockout(), round?.RoundName ?? "");
    }

    private void DrawNextKnockout(int turn)
    {
        bool areWinnersDue = Above != null && Cup.GroupWinners.Count == WinnersWhoWait;
        var round = KnockoutConfig.ElementAtOrDefault(turn / 2);
        List<short> clubs = [.. Cup.InCup, .. areWinnersDue ? Cup.GroupWinners : []];
        if (round != null)
            Expect(clubs, round.NumTeams, "places in the next round");
        if (Cup.InCup.Count == 2)
        {
            DrawContinentalCupFinal(this, turn);
            return;
        }
        Cup.InCup.Shuffle();
        if (areWinnersDue)
        {
            Cup.InCup.AddRange(Cup.GroupWinners);
            Cup.GroupWinners = [];
        }
        // Pairs the clubs from both ends of the list, so that each group winner plays the first leg at home.
        var left = Cup.InCup;
        var ties = Enumerable.Range(0, left.Count / 2).Select(place => (left[^(place + 1)], left[place])).ToList();
        var first = round == null ? InMonthAfter(Cup.Turn[turn - 1].Date, 2, DayOfWeek.Tuesday) : default;
        AddRound(Cup, ties, round != null ? KickOffsOf(round) : [first, first.AddDays(DaysBetweenLegs)], round?.RoundName ?? "");
        TellOfDraw();
        Status = ContinentalCompStatus.CupStage;
        Cup.CurrentRound++;
    }

    /// <summary>The competition whose third-placed clubs go on here; null where there is none.</summary>
    private Competition? Above => Rules.Above is { } above ? Game.GetInstance().g_competitions[(int)above] : null;

    /// <summary>
    /// The competition in which clubs go on that lose the play-offs here or end third in their group; null where there is none.
    /// </summary>
    private Competition? Below =>
        Game.GetInstance()
            .g_competitions.Values.FirstOrDefault(next =>
                next.Rules.Above == (CompetitionID)ID || next.Rules.BeginsWithKnockoutOf == (CompetitionID)ID
            );

    private List<short> ClubsAt(int place) => Groups.ConvertAll(group => group.ClubAt(place));

    /// <summary>
    /// The clubs in third place that leave the competition. Where such a club still goes on here, the fourth of its group takes its place.
    /// </summary>
    private List<short> ThirdWhoAreOut()
    {
        UpdateGroupTables(ID);
        return Groups.ConvertAll(group => group.ClubAt(Cup.InCup.Contains(group.ClubAt(ThirdPlace)) ? ThirdPlace + 1 : ThirdPlace));
    }

    /// <summary>The days of the first knockout round in a competition without planned days.</summary>
    private List<DateTime> UnplannedKnockout()
    {
        var start = Groups[0].Turns[0].Date;
        var (years, month) = Rules.UnplannedKnockout;
        var first = TimeDateHelpers
            .GetNthDayOfMonth(2, DayOfWeek.Wednesday, month, start.Year + years)
            .AddDays(-1)
            .AddHours(MidweekKickOff);
        return [first, first.AddDays(DaysBetweenLegs)];
    }

    private static DateTime InMonthAfter(DateTime date, int week, DayOfWeek day)
    {
        var month = date.AddMonths(1);
        return TimeDateHelpers.GetNthDayOfMonth(week, day, month.Month, month.Year).AddHours(MidweekKickOff);
    }

    private void TellOfDraw()
    {
        if (Game.CurrentUserClub is { } club && Continents.Contains(CountryData.GetContinent(club.AssociationID)))
            MessageManager.ContiCupRoundDrawn(ID);
    }
}
