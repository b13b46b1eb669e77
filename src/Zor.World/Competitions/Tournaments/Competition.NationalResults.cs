using static Zor.World.InternationalTeam;

namespace Zor.World;

/// <remarks>From the first group match to the winner.</remarks>
public partial class Competition
{
    private const int MatchesOfTurn = 2;

    private bool IsManagedAssociationInCompetition => ClubIDs.Exists(team => Game.IsUserCountry(team));

    /// <summary>Takes the result of a match into account, once.</summary>
    public static void ProcessInternationalCompetitionFixture(Fixture fixture)
    {
        if (fixture.InternationalFixturePlayedAndProcessed)
            return;
        var competition = Game.GetInstance().g_competitions[fixture.CompetitionID];
        bool isHomeWinner = fixture.homeActualScore > fixture.awayActualScore;
        var (winner, loser) = isHomeWinner ? (fixture.HomeTeamID, fixture.AwayTeamID) : (fixture.AwayTeamID, fixture.HomeTeamID);
        switch (competition.Status)
        {
            case ContinentalCompStatus.GroupStage:
                competition.EndNationalGroupMatch(fixture);
                break;
            case ContinentalCompStatus.CupStage:
                competition.AddWinnerToNextKnockoutRound(winner, loser);
                break;
            case ContinentalCompStatus.InternationalSemiFinal:
                competition.ProgressTeamsToFinalRound(winner, loser);
                break;
            case ContinentalCompStatus.InternationalFinal when fixture.finalCompetitionFixture:
                competition.EndNationalFinal(fixture, winner, loser);
                break;
        }
        fixture.InternationalFixturePlayedAndProcessed = true;
    }

    private void EndNationalGroupMatch(Fixture fixture)
    {
        UpdateGroupTables(ID);
        foreach (var (number, group) in Groups.Index())
            if (!group.Finished && group.Turns.TrueForAll(turn => turn.Fixture.TrueForAll(match => match.IsPlayed)))
                EndGroup(group, Format.Places[number]);
        if (Groups.TrueForAll(group => group.Finished))
            AllInternationalGroupsFinished();
        bool isFirst = !Groups.Exists(group =>
            group.Turns.Exists(turn => turn.Fixture.Exists(match => match.InternationalFixturePlayedAndProcessed))
        );
        if (isFirst && fixture.Time.Date == StartDate.Date)
            MessageManager.InternationalOpeningCeremonyMatch(fixture);
    }

    /// <summary>
    /// Sends the first two teams of a group to their next matches. In a match that two groups share, the team that gets there first plays
    /// at home.
    /// </summary>
    private void EndGroup(CupGroup group, TournamentRules.GroupPlaces places)
    {
        short winner = group.ClubAt(0),
            runnerUp = group.ClubAt(1);
        if (Format.WinnersAreAtHome)
        {
            FirstRoundMatch(places.Winner).SetHomeTeamID(winner);
            FirstRoundMatch(places.RunnerUp).SetAwayTeamID(runnerUp);
        }
        else
        {
            OpenMatch(places.Winner).SetHomeOrAwayTeamID(winner);
            OpenMatch(places.RunnerUp).SetHomeOrAwayTeamID(runnerUp);
        }
        Cup.InCup.AddRange([winner, runnerUp]);
        group.Finished = true;
        SendOn(group, place: 1);
        SendOn(group, place: 2);
        // A team in third place may still go on.
        for (int place = Format.BestThirds > 0 ? 3 : 2; place < group.NumClubs; place++)
            SendHome(group.ClubAt(place), CompetitionResult.GROUP);
    }

    /// <summary>How many teams in third place will go on; 0 as soon as it is known which.</summary>
    public int ThirdsToGoOn => Groups.TrueForAll(group => group.Finished) ? 0 : TournamentRules.Of(ID)?.BestThirds ?? 0;

    /// <summary>Whether a team has played its group matches and hopes to go on from third place.</summary>
    public bool IsThirdForNow(short team) => ThirdsToGoOn > 0 && Groups.Exists(group => group.Finished && group.ClubAt(2) == team);

    private void SendOn(short team, bool isFinal = false)
    {
        if (Game.IsUserCountry(team))
            MessageManager.InternationalYouProgressToNextRound(ID, InternationalTeam.GetName(team), isFinal);
    }

    /// <summary>Tells the user in which place his team has come out of its group.</summary>
    private void SendOn(CupGroup group, int place)
    {
        short team = group.ClubAt(place - 1);
        if (Game.IsUserCountry(team))
            MessageManager.InternationalYouProgressFromGroup(
                ID,
                InternationalTeam.GetName(team),
                Helpers.GetCupGroupLetter(group.GroupNumber),
                place
            );
    }

    /// <summary>Ends the tournament for a team. The user learns so before his board judges him.</summary>
    private void SendHome(short team, CompetitionResult reached)
    {
        if (Game.IsUserCountry(team))
            MessageManager.InternationalYouGotKnockedOut(ID, InternationalTeam.GetName(team));
        Game.GetInstance().g_InternationalTeam[team].ProcessCompRemoval(reached);
    }

    private Fixture FirstRoundMatch(int index) => Cup.Turn[index / MatchesOfTurn].Fixture[index % MatchesOfTurn];

    /// <summary>
    /// The match for a team, or the first one with an open place: tournaments begun under older rules may have filled it already.
    /// </summary>
    private Fixture OpenMatch(int index) =>
        FirstRoundMatch(index) is { TeamsInitialised: false } match ? match : OpenMatches(round: 0).First();

    private void AllInternationalGroupsFinished()
    {
        if (Format.BestThirds > 0)
            ProgressBestFourThirdPlaceTeamsFromEurosGroups();
        Status = ContinentalCompStatus.CupStage;
        if (Cup.InCup.Exists(team => Game.IsUserCountry(team)))
            MessageManager.InternationalGroupsFinished(ID);
    }

    private void ProgressBestFourThirdPlaceTeamsFromEurosGroups()
    {
        var thirds = Groups
            .Select(group => (Team: group.ClubAt(2), Figures: Figures(group, group.ClubIndex[2])))
            .OrderByDescending(third => third.Figures)
            .Select(third => third.Team)
            .ToList();
        var best = thirds.Take(Format.BestThirds).ToList();
        bool isUserWaiting = thirds.Exists(team => Game.IsUserCountry(team));
        foreach (short team in best)
            OpenMatches(round: 0).First().SetHomeOrAwayTeamID(team);
        Cup.InCup.AddRange(best);
        foreach (var group in Groups.Where(group => best.Contains(group.ClubAt(2))))
            SendOn(group, place: 3);
        foreach (short team in thirds.Skip(Format.BestThirds))
            SendHome(team, CompetitionResult.GROUP);
        // The calendar stops, because a user in third place has waited for days for this news.
        if (isUserWaiting && Messages.GetNewestMessage() is { } told)
            GameLoopController.Instance.PauseGameLoopForResponseMessage(told.Id);

        static (int Points, int Difference, int Goals) Figures(CupGroup group, int team) =>
            (3 * group.GamesWon[team] + group.GamesDrawn[team], group.GoalsFor[team] - group.GoalsAgainst[team], group.GoalsFor[team]);
    }

    /// <summary>The matches of a round that still wait for a team.</summary>
    private IEnumerable<Fixture> OpenMatches(int round) =>
        GetTurnTrackerForRound(round, ID) is { } turns
            ? Cup.Turn[turns.FirstTurnIndex..(turns.LastTurnIndex + 1)]
                .SelectMany(turn => turn.Fixture)
                .Where(match => !match.TeamsInitialised)
            : [];

    /// <summary>Sends a winner to the next round, whose matches are filled in the order in which this round is played.</summary>
    private void AddWinnerToNextKnockoutRound(short winner, short loser)
    {
        if (OpenMatches(Cup.CurrentRound + 1).FirstOrDefault() is not { } next)
            return;
        next.SetHomeOrAwayTeamID(winner);
        Cup.InCup.Remove(loser);
        SendOn(winner);
        SendHome(loser, Cup.InCup.Count >= 8 ? CompetitionResult.R16 : CompetitionResult.QUARTER);
        if (Cup.InCup.Count is 8 or 4)
            Cup.CurrentRound++;
        if (Cup.InCup.Count != 4)
            return;
        Status = ContinentalCompStatus.InternationalSemiFinal;
        Suspensions.ResetYellowCards();
    }

    /// <summary>Sends the winner of a semi-final to the final. In some tournaments the losers play for third place.</summary>
    private void ProgressTeamsToFinalRound(short winner, short loser)
    {
        if (GetTurnTrackerForRound(Cup.CurrentRound + 1, ID) is not { } turns)
            return;
        var final = Cup.Turn[turns.LastTurnIndex].Fixture[0];
        final.finalCompetitionFixture = true;
        final.SetHomeOrAwayTeamID(winner);
        SendOn(winner, isFinal: true);
        if (turns.FirstTurnIndex < turns.LastTurnIndex)
        {
            var beaten = Game.GetInstance().g_InternationalTeam[loser];
            beaten.ProcessCompRemoval(CompetitionResult.SEMI);
            // Whoever is dismissed for the defeat has no match left.
            if (Game.IsUserCountry(loser) && beaten.Manager is not { IsToBeTold: true })
                MessageManager.InternationalYouPlayForThird(ID, InternationalTeam.GetName(loser));
            Cup.Turn[turns.FirstTurnIndex].Fixture[0].SetHomeOrAwayTeamID(loser);
            // The players stay for the match for third place, and go home when the final begins.
            beaten.SquadSelectionLockedEnd = beaten.InternationalDutyEnd = EndDate;
        }
        else
            SendHome(loser, CompetitionResult.SEMI);
        if (!final.TeamsInitialised)
            return;
        Cup.CurrentRound++;
        Status = ContinentalCompStatus.InternationalFinal;
    }

    private void EndNationalFinal(Fixture final, short winner, short loser)
    {
        var game = Game.GetInstance();
        Honours.TryAdd((short)final.Time.Year, winner);
        game.g_InternationalTeam[winner].ProcessCompRemoval(CompetitionResult.WIN);
        SendHome(loser, CompetitionResult.FINAL);
        Suspensions.ResetYellowCardsAndBans();
        if (!Game.IsUserCountry(winner))
        {
            MessageManager.InternationalTournamentWon(final, InternationalTeam.GetName(winner));
            return;
        }
        game.ManagedInternationalTeamProfile.AddTrophy(ID);
        MessageManager.InternationalYouWin(ID);
        new CompetitionWin(CompetitionType.International, ID, 0).Celebrate();
    }
}
