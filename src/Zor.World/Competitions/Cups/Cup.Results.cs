namespace Zor.World;

/// <remarks>What a result means for the cup, and for the user who has won or lost.</remarks>
public partial class Cup
{
    /// <summary>The user gets news of a result only within these hours of the kick-off.</summary>
    private const int HoursOfNews = 2;

    /// <param name="fixturetime">The kick-off.</param>
    public static void PostFixture(Fixture fix, DateTime fixturetime)
    {
        var cup = GetCupFromCompID(fix.CompetitionID)!;
        int legs = LegsOf(cup, cup.CurrentRound);
        if (legs == 1)
            EndTie(cup, fix, IsHomeWinner(fix), (Game.GetInstance().CurrentDate - fixturetime).TotalHours <= HoursOfNews);
        else if (legs == 2 && !IsCurrentRoundSecondLeg(cup))
            EndFirstLeg(cup, fix);
        else if (legs == 2)
            EndTie(cup, fix, IsHomeWinnerOfBothLegs(fix), isNews: true);
    }

    private static void EndFirstLeg(Cup cup, Fixture fix)
    {
        cup.Turn[cup.CurrentTurnIx + 1]
            .Fixture.Find(other => other.HomeTeamID == fix.AwayTeamID && other.AwayTeamID == fix.HomeTeamID)
            ?.setleg1Score((sbyte)fix.homeScore, (sbyte)fix.awayScore);
        if (AreAllMatchesInCurrentTurnPlayed(cup))
            cup.CurrentTurnIx++;
    }

    private static void EndTie(Cup cup, Fixture fix, bool isHomeWinner, bool isNews)
    {
        var (winner, loser) = isHomeWinner ? (fix.HomeTeamID, fix.AwayTeamID) : (fix.AwayTeamID, fix.HomeTeamID);
        cup.InCup.Remove(loser);
        if (cup.InCup.Count == 1)
        {
            EndCup(cup, fix, winner, loser, isNews);
            return;
        }
        cup.DrawIsDue = AreAllMatchesInCurrentTurnPlayed(cup);
        if (!fix.IsUserTeamInvolved)
            return;
        if (!Game.IsUserClub(winner))
        {
            if (isNews)
                MessageManager.CupKnockedOut(fix);
            return;
        }
        if (isNews)
        {
            MessageManager.CupProgress(fix, (int)Economy.GetPrizeMoney4Cup(cup, cup.CurrentRound), cup, Messages.ChoseCupRoundMessage(cup));
            CreateTask(TaskType.CompRoundProgression);
        }
        Economy.AwardPrizeMoney4Cup(cup, cup.CurrentRound, award: true);
    }

    /// <summary>Writes down the winner and pays him. That also happens when the final was played late, but then without news.</summary>
    private static void EndCup(Cup cup, Fixture fix, short winner, short loser, bool isNews)
    {
        string season = Association.GetCurrentSeasonID(fix.countryid);
        Season.CreateOrGetSeasonLog((short)fix.countryid, season).CupRunnersUp[fix.CompetitionID] = loser;
        new HonoursHelper().AddWinnerToHonours(cup, winner, season);
        if (Game.IsUserClub(winner))
            Celebrate(cup, fix, isNews);
        else if (isNews && Game.IsUserClub(loser))
            MessageManager.CupFinalLost(fix);
        else if (isNews)
            MessageManager.CupFinalResult(fix);
    }

    private static void Celebrate(Cup cup, Fixture fix, bool isNews)
    {
        var profile = Game.GetInstance().ManagedClubProfile;
        int prize = (int)Economy.AwardPrizeMoney4Cup(cup, cup.CurrentRound, award: true);
        if (isNews)
        {
            new CompetitionWin(CompetitionType.Cup, cup.CupDataID, prize).Celebrate();
            MessageManager.CupFinalWon(fix, prize);
            CreateTask(TaskType.CompCompletion);
        }
        profile.AddCupTrophy(CupData.GetCupData(cup.CupDataID)!);
        profile.CurrentClubConfidence.AwardCompetitionWinConfidence((int)CompetitionType.Cup);
        AnalyticsController.LogEvent("cupWon", ("cupName", fix.CompetitionName), EventParam.SaveID);
    }

    private static void CreateTask(TaskType type) =>
        TasklistManager.CreateTask(type, true, Constants.INBOX_SCREEN, Messages.GetNewestMessage()?.Id ?? -1);

    /// <summary>
    /// Whether the home club wins a tie. If neither goals nor penalties have decided it, the user's club wins, or else chance decides.
    /// </summary>
    private static bool IsHomeWinner(Fixture fix)
    {
        int lead = fix.homeScore - fix.awayScore is not 0 and var goals ? goals : fix.homePenalty - fix.awayPenalty;
        if (lead != 0)
            return lead > 0;
        bool isUsers = fix.IsUserTeamInvolved;
        bool isHome = isUsers ? fix.HomeTeamID == fix.UserTeamID : Game.GetInstance().Random.GetRand(0, 1) == 0;
        fix.setPenalties((sbyte)(isHome ? 5 : 4), (sbyte)(isHome ? 4 : 5));
        DebugZor.LogError(
            $"CUP_postfixure() - managed club were {(isUsers ? "" : "not ")}involved. Putting {(isUsers ? "them" : "random team")} through"
        );
        return isHome;
    }

    private static bool IsHomeWinnerOfBothLegs(Fixture fix)
    {
        var tie = new Fixture2LegHelper(fix);
        return tie.penaltiesRequired && fix.homePenalty <= 0 && fix.awayPenalty <= 0
            ? Game.IsUserClub(fix.HomeTeamID)
            : tie.winningClub == fix.HomeTeamID;
    }
}
