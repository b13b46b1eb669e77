namespace Zor.World;

/// <remarks>From the seeds to the final.</remarks>
public partial class MLSPlayoffs
{
    private const int KickOff = 12;
    private const int matchPerDayInterval = 2;

    /// <summary>What the user's club is paid when it goes out, by round.</summary>
    private static readonly int[] losingPrizeArray = [10_000, 25_000, 50_000];

    public void StartMLSPlayOffs()
    {
        if (isMLSPlayoffsActive || isMLSPlayoffsFinished)
            return;
        ResetPlayoffsInstance();
        SetDates(Game.GetInstance().CurrentDate);
        isMLSPlayoffsActive = true;
        var east = GetListOfTeamsFromConferenceRanking(LeagueConference.Eastern, Seeds);
        var west = GetListOfTeamsFromConferenceRanking(LeagueConference.Western, Seeds);
        clubsInPlayoffsList.AddRange([.. west, .. east]);
        var turn = new Turn { Date = MLSPlayoffsStartDate.AddDays(DaysBetweenLegs) };
        RoundTurnsDictionary[0] = new TurnListWrapper { turnList = [turn] };
        foreach (var seeds in new[] { east, west })
            for (int better = 1, worse = Seeds - 1; better < worse; better++, worse--)
                CreateFixtureForRound(turn, turn.Date, seeds[better], seeds[worse]);
        MLSMessages.MLSBeginsMessage();
    }

    /// <summary>Takes the result of a match of the play-offs.</summary>
    public void PostFixture(Fixture fixture)
    {
        if (!isMLSPlayoffsActive)
            return;
        if (fixture.finalCompetitionFixture)
        {
            PostFinalFixture(fixture);
            return;
        }
        var legs = LegsOf(CurrentRound);
        if (CurrentTurnIx == legs.Count - 1)
            EndTie(fixture);
        else
            foreach (var second in legs[CurrentTurnIx + 1].Fixture.Where(match => match.IsForSpecificTeam(fixture.HomeTeamID)))
                second.setleg1Score((sbyte)fixture.homeScore, (sbyte)fixture.awayScore);
        if (!legs[CurrentTurnIx].Fixture.TrueForAll(match => match.IsPlayed) || ++CurrentTurnIx < legs.Count)
            return;
        SetUpNextRound();
        if (CurrentRound == 1)
            MLSMessages.FirstRoundEndedMessage();
    }

    private void EndTie(Fixture fixture)
    {
        short loser = fixture.IsHomeAggregateScoreSecondLegWinner() ? fixture.AwayTeamID : fixture.HomeTeamID;
        clubsInPlayoffsList.Remove(loser);
        if (Game.IsUserClub(loser))
            Economy.AwardSpecificMoneyReward(losingPrizeArray[CurrentRound]);
        MLSMessages.MLSNextRoundMessage(fixture);
    }

    private void SetUpNextRound()
    {
        var today = Game.GetInstance().CurrentDate;
        (CurrentRound, CurrentTurnIx) = ((byte)(CurrentRound + 1), 0);
        var turns = Enumerable
            .Range(0, LegsOfCurrentRound)
            .Select(leg => new Turn { Date = today.AddDays(leg * DaysBetweenLegs) })
            .ToList();
        RoundTurnsDictionary[CurrentRound] = new TurnListWrapper { turnList = turns };
        foreach (var (leg, turn) in turns.Index())
        {
            // The second legs begin earlier the more ties there are, as each needs its own evening.
            var day =
                clubsInPlayoffsList.Count == 2 ? MLSPlayoffsEndDate : today.AddDays((leg + 1) * DaysBetweenLegs - turns[0].NumFixtures / 2);
            day = day.Date.AddHours(KickOff);
            foreach (var (tie, pair) in clubsInPlayoffsList.Chunk(2).Index())
            {
                var match =
                    leg == 0 ? CreateFixtureForRound(turn, day, pair[0], pair[1]) : CreateFixtureForRound(turn, day, pair[1], pair[0]);
                if (leg == 0 && Game.GetCurrentUserClubID() is not 0 and var user && pair.Contains(user))
                    RandomEvent.SendMediaQuestion(
                        RandomEvent.QuestionType.Cup,
                        match,
                        match.countryid,
                        CurrentRound + 1,
                        user,
                        match.OpponentId(user)
                    );
                if (tie % matchPerDayInterval == 0)
                    day = day.AddDays(1);
            }
        }
    }

    private Fixture CreateFixtureForRound(Turn turn, DateTime date, short homeClubID, short awayClubID)
    {
        bool isFinal = clubsInPlayoffsList.Count == 2;
        var match = new Fixture
        {
            countryid = Association.UnitedStatesID,
            competitiontype = (int)CompetitionType.PromotionPlayoff,
            CompetitionID = ChosenLeague.ConferenceLeague,
            finalCompetitionFixture = isFinal,
            Time = date,
        };
        match.SetTeamsAndStadium(homeClubID, awayClubID);
        if (isFinal)
            match.stadiumid = StadiumData.LargestOf(Association.UnitedStatesID);
        turn.Fixture.Add(match);
        Game.GetInstance().g_season.Schedule.AddFixture(match, date);
        return match;
    }
}
