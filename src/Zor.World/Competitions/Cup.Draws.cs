namespace Zor.World;

/// <remarks>The draws of all rounds but the first.</remarks>
public partial class Cup
{
    /// <summary>A draw with the user's club stops the calendar, but who meets in a final is no secret.</summary>
    public static void DrawNextRoundIfDue()
    {
        foreach (var cup in Game.GetInstance().g_season.Cups.ToList())
        {
            cup.ValidateAndCorrectIsDrawDue();
            if (!cup.DrawIsDue || DrawNextRound(cup) == DateTime.MinValue)
                continue;
            if (cup.InCup.Count > 2 && Game.CurrentUserClub is { } user && cup.InCup.Contains(user.ClubID))
                GameLoopController.Instance.PauseGameLoopForCupDraw(cup);
        }
    }

    /// <summary>Finds a final that was never drawn.</summary>
    public void ValidateAndCorrectIsDrawDue()
    {
        if (InCup.Count == 2 && Turn is [.., { Fixture: [{ HomeTeamInitialised: false }, ..] }])
            DrawIsDue = true;
    }

    /// <returns>The day of the new round. The minimum date when it could not be drawn: the cup is then as it was, and its draw still due.</returns>
    public static DateTime DrawNextRound(Cup cup)
    {
        byte round = (byte)(cup.CurrentRound + 1),
            first = (byte)(cup.CurrentTurnIx + 1);
        var turns = cup.Turn.Skip(first).Take(LegsOf(cup, round)).ToList();
        try
        {
            int entering = 0,
                expected = round < cup.NumTeamsPerRound.Count ? cup.NumTeamsPerRound[round] : turns[0].Fixture.Count * 2;
            if (cup.InCup.Count != expected)
                entering = cup.LeagueTeamsForRound.GetValueOrDefault(round) + cup.ContinentalTeamsForRound.GetValueOrDefault(round);
            List<short> clubs = [.. cup.InCup, .. cup.TeamsLeftToJoin.Take(entering).Select(entrant => entrant.ClubId)];
            if (clubs.Count != expected && !FitTo(expected, clubs, cup))
                return DateTime.MinValue;
            var order = Enumerable.Range(0, expected).ToList();
            order.Shuffle();
            Pair(cup, round, turns, order.ConvertAll(place => clubs[place]));
            cup.InCup = clubs;
            cup.TeamsLeftToJoin.RemoveRange(0, Math.Min(entering, cup.TeamsLeftToJoin.Count));
            (cup.CurrentRound, cup.CurrentTurnIx, cup.DrawIsDue) = (round, first, false);
            return turns[0].Date;
        }
        catch (Exception fault)
        {
            Debug.LogException(new InvalidOperationException($"Cup.DrawNextRound for cup: {cup.CupDataID}. {fault.Message}", fault));
            foreach (var match in turns.SelectMany(turn => turn.Fixture).Where(match => match.HomeTeamInitialised))
            {
                Game.GetInstance().g_season.Schedule.RemoveFixture(match);
                match.SetTeams(0, 0);
            }
            return DateTime.MinValue;
        }
    }

    /// <summary>Lets others of the country in where clubs are missing, and leaves out the first where there are too many.</summary>
    private static bool FitTo(int expected, List<short> clubs, Cup cup)
    {
        Debug.LogError($"Cup::DrawNextRound() clubs expected: {expected}, actual: {clubs.Count}, cup: {cup.CupDataID}");
        if (clubs.Count > expected)
            clubs.RemoveRange(0, clubs.Count - expected);
        else
            clubs.AddRange(
                Association.GetClubList(cup.AssocID).Where(club => !IsClubInCup(cup, club)).Take(expected - clubs.Count).ToList()
            );
        return clubs.Count == expected;
    }

    /// <summary>Two neighbours meet, in the second leg at the other's ground. Whoever is left over goes through.</summary>
    private static void Pair(Cup cup, byte round, List<Turn> turns, List<short> drawn)
    {
        short user = Game.GetCurrentUserClubID();
        foreach (var (leg, turn) in turns.Index())
        foreach (var (place, match) in turn.Fixture.Index())
        {
            var (home, away) = (drawn[2 * place + leg], drawn[2 * place + 1 - leg]);
            match.SetTeamsAndStadium(home, away);
            if (leg == 0 && match.IsForSpecificTeam(user))
                RandomEvent.SendMediaQuestion(RandomEvent.QuestionType.Cup, match, cup.AssocID, round, user, match.OpponentId(user));
            if (turn.Fixture.Count == 1)
                match.stadiumid = GetCupFinalStadiumID(cup.CupDataID);
            match.StageName = cup.StageOf(round);
            // Rounds that nobody has planned have a day only.
            match.Time =
                turn.Date.Hour == 0 ? turn.Date.AddHours(Schedule.GetCountryKickOffTime(cup.AssocID, turn.Date.DayOfWeek)) : turn.Date;
            Game.GetInstance().g_season.Schedule.AddFixture(match, match.Time);
        }
    }
}
