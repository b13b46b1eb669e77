namespace Zor.World;

/// <summary>Sends messages about the clubs' world cup, which the user gets even if his club does not take part.</summary>
public static class ClubWorldCupMessageHandler
{
    private const int ScheduleMessageMonth = 12;
    private const int Id = (int)CompetitionID.ClubWorldCup;

    /// <param name="turn">The round with the semi-finals.</param>
    public static void TriggerDrawMessage(Turn turn, List<short> entrants)
    {
        if (Game.CurrentUserClub is not { } user)
            return;
        var (semiFinals, final) = DatesOf(turn);
        if (entrants.Contains(user.ClubID))
            MessageManager.CWCDraw(semiFinals, final, GetOpponentId(turn, user.ClubID));
        else
            MessageManager.NotInCWCDraw(entrants, semiFinals, final);
    }

    public static void TriggerScheduleMessageStartDecember(int month)
    {
        if (
            Game.CurrentUserClub is not { } user
            || month != ScheduleMessageMonth
            || !Game.GetInstance().g_competitions.TryGetValue(Id, out var competition)
            || competition.Cup.Turn is not [var turn, ..]
        )
            return;
        var (semiFinals, final) = DatesOf(turn);
        // In some years the semi-finals were played in November, so they are over already.
        if (semiFinals < Game.GetInstance().CurrentDate)
            return;
        if (competition.Cup.InCup.Contains(user.ClubID))
            MessageManager.CWCSchedule(semiFinals, final);
        else
            MessageManager.NotInCWCSchedule(semiFinals, final);
    }

    /// <summary>Sends the result of the semi-finals. If the user's club has lost, it gets its prize money here.</summary>
    public static void TriggerSemiFinalsMessage(Competition competition)
    {
        if (Game.CurrentUserClub is not { } user)
            return;
        var final = competition.Cup.Turn[1].Fixture[0];
        if (GetManagedClubWorldSemiFixture(competition, user.ClubID) is not { } own)
            MessageManager.NotInCWCSemiFinal(final);
        else if (competition.Cup.InCup.Contains(user.ClubID))
            MessageManager.CWCSemiFinalWon(own, final);
        else
            MessageManager.CWCSemiFinalLost(
                own,
                final,
                Economy.AwardPrizeMoneyForContinentalCompetition(Id, Economy.GetContCupPrizeMoneyIndex(Id, "SEMI_FINAL"))
            );
    }

    /// <summary>Sends the result of the final. This method and the next do nothing for finals of other competitions.</summary>
    public static void TriggerFinalMessage(Fixture finalFixture, Competition comp, int prizeMoney, bool managedClubWon)
    {
        if (comp.ID != Id)
            return;
        if (managedClubWon)
            MessageManager.CWCFinalWon(finalFixture, prizeMoney);
        else
            MessageManager.CWCFinalLost(finalFixture, prizeMoney);
    }

    public static void TriggerNotInFinalMessage(Fixture finalFixture, Competition comp)
    {
        if (comp.ID == Id)
            MessageManager.NotInCWCFinal(finalFixture);
    }

    /// <summary>The club's opponent in a round; 0 when it does not play.</summary>
    public static short GetOpponentId(Turn turn, short managedClubId) =>
        turn.Fixture.Find(match => match.IsForSpecificTeam(managedClubId))?.OpponentId(managedClubId) ?? 0;

    /// <summary>The semi-final of the user's club; null when it did not play in one.</summary>
    public static Fixture? GetManagedClubWorldSemiFixture(Competition competition, short managedClubId) =>
        competition.Cup.Turn[0].Fixture.Find(match => match.IsForSpecificTeam(managedClubId));

    private static (DateTime SemiFinals, DateTime Final) DatesOf(Turn semiFinals) =>
        (semiFinals.Date, semiFinals.Date.AddDays(Competition.DaysBetweenClubWorldCupSemiAndFinal));
}
