namespace Zor.World;

/// <remarks>The draws of all rounds but the first.</remarks>
public partial class Cup
{
    /// <summary>
    /// Makes the draws that are due. The calendar stops for every draw in the country of the user's club, but not for a final, whose clubs are
    /// known.
    /// </summary>
    public static void DrawNextRoundIfDue() =>
        Game.GetInstance()
            .DoForEach(
                "cup draw",
                Game.GetInstance().g_season.Cups,
                cup =>
                {
                    cup.ValidateAndCorrectIsDrawDue();
                    if (!cup.DrawIsDue || DrawNextRound(cup) == DateTime.MinValue)
                        return;
                    if (cup.InCup.Count > 2 && Game.HasUserClub(cup.AssocID))
                        GameLoopController.Instance.PauseGameLoopForCupDraw(cup);
                }
            );

    /// <summary>Marks the draw of a final as due when its clubs are known but not filled in.</summary>
    public void ValidateAndCorrectIsDrawDue()
    {
        if (InCup.Count == 2 && Turn is [.., { Fixture: [{ HomeTeamInitialised: false }, ..] }])
            DrawIsDue = true;
    }

    /// <returns>
    /// The day of the new round. The minimum date when the draw has failed: the cup has not changed, and the draw is still due.
    /// </returns>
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

    /// <summary>Makes the number of clubs fit: adds others of the country, or removes the first of the list.</summary>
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

    /// <summary>Neighbours of the list meet, and change grounds for the second leg. A club without a neighbour goes through.</summary>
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
            // Rounds without a planned time only have a day.
            match.Time =
                turn.Date.Hour == 0 ? turn.Date.AddHours(Schedule.GetCountryKickOffTime(cup.AssocID, turn.Date.DayOfWeek)) : turn.Date;
            Game.GetInstance().g_season.Schedule.AddFixture(match, match.Time);
        }
    }
}
