namespace Zor.World;

/// <remarks>What happens after the user's club has entered.</remarks>
public sealed partial class PreSeasonCompetition
{
    private const int WinPoints = 3,
        DrawPoints = 1;
    private const int AllTournamentLeagueGames = 6;

    /// <summary>Puts the matches into the calendar. The clubs' friendlies are cancelled, and a tour pays at once.</summary>
    public void ScheduleTournamentFixtures()
    {
        foreach (short club in tournamentTeamsList)
            CancelPreSeasonFriendlies(club);
        if (IsTour)
            ApplyPrizeMoneyReward();
        isTournamentActive = !IsTour;
        PreSeason.isPreseasonTournamentActive = true;
        foreach (var fixture in tournamentFixtures.Where(fixture => !fixture.IsPlayed))
            Schedule.AddFixture(fixture, fixture.Time);
    }

    /// <summary>Enters the result of a match into the table.</summary>
    public void UpdateTableWithMatchResult(Fixture fixture)
    {
        if (IsTour)
        {
            if (tournamentFixtures.TrueForAll(match => match.IsPlayed))
                EndPreSeasonTournament();
            return;
        }
        if (isPlayingFinalMatch)
        {
            TournamentWinner(fixture);
            return;
        }
        AddPointsBasedOnResult(fixture);
        SortTournamentTableScore();
        if (++tournamentMatchCounter == AllTournamentLeagueGames)
            FinalMatchSetup();
    }

    /// <summary>
    /// After a load, the calendar holds copies of the matches, whose results would be missing here. This joins them again.
    /// </summary>
    public void LoadTournamentFixtureReferences() => Schedule.JoinWithCalendar([new Turn { Fixture = tournamentFixtures }]);

    /// <summary>Cancels a club's friendlies from the start of its season to the day of the final.</summary>
    private void CancelPreSeasonFriendlies(short clubToCancel)
    {
        var start = PreSeason.SeasonStart(Club.GetAssociationID(clubToCancel));
        var end = finalMatchDateTime.Date.AddDays(1).AddTicks(-1);
        foreach (
            var friendly in Schedule.Index.OfTeamBetween(clubToCancel, GameMode.Club, start, end).Where(PreSeason.IsOpenFriendly).ToList()
        )
            Schedule.RemoveFixture(friendly, friendly.Time);
    }

    private void ApplyPrizeMoneyReward() => Economy.AwardSpecificMoneyReward((int)rewardMoneyPrize);

    private void AddPointsBasedOnResult(Fixture fixture)
    {
        var result = fixture.GetFixtureResult();
        if (result != Fixture.FixtureResult.AwayWin)
            tournamentLeagueTable[fixture.HomeTeamID] += result == Fixture.FixtureResult.Draw ? DrawPoints : WinPoints;
        if (result != Fixture.FixtureResult.HomeWin)
            tournamentLeagueTable[fixture.AwayTeamID] += result == Fixture.FixtureResult.Draw ? DrawPoints : WinPoints;
    }

    private void SortTournamentTableScore() =>
        tournamentLeagueTable = new(tournamentLeagueTable.OrderByDescending(entry => entry.Value).ToList());

    /// <summary>Adds the final, in which the first two clubs of the table meet again.</summary>
    private void FinalMatchSetup()
    {
        short second = GetRunnerUpID();
        if (tournamentLeagueTable.GetAt(1).Key != second)
            MoveOriginalRunnerUpToThirdPlace();
        var final = PreSeason.CreateTournamentFixture(
            hostCountry,
            hostTeamStadium,
            tournamentLeagueTable.GetAt(0).Key,
            second,
            finalMatchDateTime
        );
        final.finalCompetitionFixture = true;
        tournamentFixtures.Add(final);
        Schedule.AddFixture(final, finalMatchDateTime);
        isPlayingFinalMatch = true;
        if (!final.IsUserTeamInvolved && tournamentFixtures.FindLast(match => match.IsUserTeamInvolved) is { } last)
            MessageManager.CupGroupLost(last);
        Schedule.UpdateUnplayedFixtureDateForDisplayAndCustomer(Game.CurrentDate);
    }

    private short GetRunnerUpID()
    {
        var (second, third) = (tournamentLeagueTable.GetAt(1), tournamentLeagueTable.GetAt(2));
        return second.Value == third.Value ? DecideSecondFinalist(second.Key, third.Key) : second.Key;
    }

    private void MoveOriginalRunnerUpToThirdPlace()
    {
        var (club, points) = tournamentLeagueTable.GetAt(1);
        tournamentLeagueTable.RemoveAt(1);
        tournamentLeagueTable.Insert(2, club, points);
    }

    /// <summary>
    /// Decides between two clubs level on points: by goal difference, by goals, by the match between them, and at last by chance.
    /// </summary>
    private short DecideSecondFinalist(short teamRankedTwo, short teamRankedThree)
    {
        int order = Total(teamRankedTwo, Difference).CompareTo(Total(teamRankedThree, Difference));
        if (order == 0)
            order = Total(teamRankedTwo, Goals).CompareTo(Total(teamRankedThree, Goals));
        if (order != 0)
            return order > 0 ? teamRankedTwo : teamRankedThree;
        var match = tournamentFixtures.Find(fixture =>
            fixture.IsForSpecificTeam(teamRankedTwo) && fixture.IsForSpecificTeam(teamRankedThree)
        )!;
        bool isHomeAhead = match.GetFixtureResult() switch
        {
            Fixture.FixtureResult.HomeWin => true,
            Fixture.FixtureResult.AwayWin => false,
            _ => PreSeason.RandomiseHomeAwayTeam(),
        };
        return isHomeAhead ? match.HomeTeamID : match.AwayTeamID;

        int Total(short club, Func<Fixture, short, int> count) =>
            tournamentFixtures.Where(fixture => fixture.IsPlayed && fixture.IsForSpecificTeam(club)).Sum(fixture => count(fixture, club));

        static int Difference(Fixture fixture, short club) => fixture.GetGoalDifferenceForClub(club);

        static int Goals(Fixture fixture, short club) => fixture.GetGoalsForClub(club);
    }

    private void TournamentWinner(Fixture fixture)
    {
        short winner = fixture.homeActualScore > fixture.awayActualScore ? fixture.HomeTeamID : fixture.AwayTeamID;
        SendInboxMessageWithResult(fixture, winner);
        EndPreSeasonTournament();
    }

    private void SendInboxMessageWithResult(Fixture fixture, short winnerClubID)
    {
        int prize = (int)rewardMoneyPrize;
        if (!fixture.IsUserTeamInvolved)
        {
            MessageManager.PreSeasonFinalResult(fixture, competitionName, winnerClubID);
        }
        else if (World.Game.IsUserClub(winnerClubID))
        {
            new CompetitionWin(CompetitionType.PreSeasonComp, -1, prize).Celebrate();
            ApplyPrizeMoneyReward();
            MessageManager.CupFinalWon(fixture, prize);
        }
        else
        {
            MessageManager.CupFinalLost(fixture);
        }
    }

    private void EndPreSeasonTournament()
    {
        PreSeason.preSeasonCompetitionList.Clear();
        PreSeason.isPreseasonTournamentActive = isTournamentActive = false;
    }
}
