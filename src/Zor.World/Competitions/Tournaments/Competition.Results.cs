namespace Zor.World;

/// <remarks>What a result means for the competition, and for the user who has won or lost.</remarks>
public partial class Competition
{
    private const string PlayoffPrize = "PLAYOFF_LOSE";

    /// <param name="fixturetime">The kick-off.</param>
    public static void PostFixture(Fixture fix, DateTime fixturetime)
    {
        var competition = Game.GetInstance().g_competitions[fix.CompetitionID];
        switch (competition.Status)
        {
            case ContinentalCompStatus.GroupStage:
                competition.EndGroupMatch(fix, fixturetime);
                break;
            case ContinentalCompStatus.Qualifiers or ContinentalCompStatus.PlayOffs:
                competition.EndQualifier(fix);
                break;
            case ContinentalCompStatus.WorldSemiStage:
                PostWorldSemiStage(competition, fix);
                break;
            case var _ when competition.Cup.InCup.Count == 2:
                competition.EndFinal(fix);
                break;
            default:
                competition.EndKnockoutMatch(fix);
                break;
        }
    }

    private void EndGroupMatch(Fixture fix, DateTime fixturetime)
    {
        UpdateGroupTables(ID);
        Economy.AwardAllPrizeMoneyForContinentalCompetitionMatch(fix, fixturetime, ID);
        if (!AreGroupGamesFinished(ID))
            return;
        Status = ContinentalCompStatus.GroupStageComplete;
        short user = Game.GetCurrentUserClubID();
        if (Groups.Find(group => group.TeamIDs.Contains(user)) is not { } own)
            return;
        if (own.ClubAt(0) == user || own.ClubAt(1) == user)
            Award("GROUP");
        else
            MessageManager.CupGroupLost(
                own.Turns.SelectMany(turn => turn.Fixture).Last(match => match.IsForSpecificTeam(user)),
                own.ClubAt(ThirdPlace) == user ? Below : null
            );
    }

    private void EndQualifier(Fixture fix)
    {
        CurrentQualiferTurnID = TurnOf(fix, Qualifiers);
        if (CurrentQualiferTurnID % 2 == 0)
        {
            KeepFirstLeg(fix, Qualifiers.Turn[CurrentQualiferTurnID + 1]);
            return;
        }
        bool isPlayoff = Status == ContinentalCompStatus.PlayOffs,
            isOver = Qualifiers.Turn[CurrentQualiferTurnID].Fixture.TrueForAll(match => match.IsPlayed);
        short loser = LoserOfBothLegs(fix);
        Qualifiers.InCup.Remove(loser);
        if (isPlayoff)
            LeavePlayoffs(loser);
        if (Game.IsUserClub(loser))
            MessageManager.CupKnockedOut(fix, isPlayoff ? Below : null);
        if (!isOver)
            return;
        if (isPlayoff)
            BeginGroups();
        else
            Status = ContinentalCompStatus.AwaitingPlayoffDraw;
    }

    /// <summary>A club that loses the play-offs of one competition plays in the groups of the next.</summary>
    private void LeavePlayoffs(short loser)
    {
        if (Game.IsUserClub(loser))
            Award(PlayoffPrize);
        Below?.ClubIDs.Add(loser);
    }

    private void BeginGroups()
    {
        Status = ContinentalCompStatus.GroupStage;
        ClubIDs.AddRange(Qualifiers.InCup);
        CompleteClubs();
        if (GameHealthCheck.RunContinentalGroupStageChecks(this))
            DrawGroupStage(Game.GetInstance().g_season.SeasonID);
    }

    private void EndKnockoutMatch(Fixture fix)
    {
        CurrentCupTurnID = TurnOf(fix, Cup);
        bool isSingle = !Rules.HasTwoLegs;
        if (!isSingle && CurrentCupTurnID % 2 == 0)
        {
            KeepFirstLeg(fix, Cup.Turn[CurrentCupTurnID + 1]);
            return;
        }
        short loser = isSingle
            ? fix.homeActualScore < fix.awayActualScore
                ? fix.HomeTeamID
                : fix.AwayTeamID
            : LoserOfBothLegs(fix);
        Cup.InCup.Remove(loser);
        if (Game.IsUserClub(loser))
            MessageManager.CupKnockedOut(fix);
        if (!isSingle && Game.IsUserClub(fix.OpponentId(loser)))
            AwardProgress();
        if (Cup.Turn[CurrentCupTurnID].Fixture.TrueForAll(match => match.IsPlayed))
            Status = ContinentalCompStatus.AwaitingCupDraw;
    }

    /// <summary>Pays the user for reaching a round, which follows from the number of clubs that are left.</summary>
    private void AwardProgress()
    {
        string? code = Cup.InCup.Count switch
        {
            3 or 4 => "SEMI_FINAL",
            >= 5 and <= 8 => "QUARTER_FINAL",
            _ when !Rules.Prizes.PaysEarlyRounds => null,
            >= 9 and <= 16 => "ROUND_16",
            >= 17 and <= 32 => "ROUND_32",
            _ => null,
        };
        if (code != null)
            Award(code);
    }

    /// <returns>The amount; 0 for a stage that is not paid.</returns>
    private int Award(string code) => Economy.AwardPrizeMoneyForContinentalCompetition(ID, Economy.GetContCupPrizeMoneyIndex(ID, code));

    private static int TurnOf(Fixture fix, Cup cup) =>
        Math.Max(
            cup.Turn.FindLastIndex(turn =>
                turn.Fixture.Exists(match => match.HomeTeamID == fix.HomeTeamID && match.AwayTeamID == fix.AwayTeamID)
            ),
            0
        );

    private static void KeepFirstLeg(Fixture fix, Turn secondLegs) =>
        secondLegs
            .Fixture.Find(match => match.HomeTeamID == fix.AwayTeamID && match.AwayTeamID == fix.HomeTeamID)
            ?.setleg1Score((sbyte)fix.homeScore, (sbyte)fix.awayScore);

    /// <summary>The loser of a tie. If neither goals nor penalties have decided it, the user's club wins, or else chance decides.</summary>
    private static short LoserOfBothLegs(Fixture fix)
    {
        var tie = new Fixture2LegHelper(fix);
        if (!tie.penaltiesRequired || fix.homePenalty > 0 || fix.awayPenalty > 0)
            return tie.losingClub;
        bool isHomeOut = fix.IsUserTeamInvolved ? fix.AwayTeamID == fix.UserTeamID : Game.GetInstance().Random.GetRand(0, 1) == 0;
        return isHomeOut ? fix.HomeTeamID : fix.AwayTeamID;
    }
}
