namespace Zor.World;

/// <remarks>Once a month the board compares the table with what it expects of the season.</remarks>
public sealed partial class ClubConfidence
{
    private const int Delighted = 10;
    private const int Pleased = 5;
    private const int Worried = -2;
    private const int Angry = -5;
    private const int Outraged = -10;
    private const int HopelessGap = 12;

    public int numClubs { get; set; }

    /// <summary>The last place of the top band.</summary>
    public int numTopClubs { get; set; }

    public int numTopMidClubs { get; set; }

    public int numLowMidClubs { get; set; }

    private static byte Position => LeagueList.GetLeaguePosition(Game.GetCurrentUserClubID());

    public void CalculateBoardConfidenceMonthly()
    {
        if (!IsJudgedOn(Game.GetInstance().CurrentDate))
            return;
        Judge();
        AddBoardHighlight(
            BoardConfidence >= Neutral ? ConfidenceHighlight.MeetingExpectations : ConfidenceHighlight.NotMeetingExpectations
        );
        TasklistManager.CreateTask(TaskType.BoardConfidenceChange, true, Constants.BOARD_SCREEN);
    }

    /// <summary>The board's trust after it has judged on a day to come, if the club keeps its place until then.</summary>
    public int TrustOn(DateTime day)
    {
        var then = new ClubConfidence { BoardConfidence = BoardConfidence };
        if (IsJudgedOn(day))
            then.Judge();
        return then.BoardConfidence;
    }

    /// <summary>There is nothing to judge before the club stands in a table, and nobody to judge as long as it has no board.</summary>
    private bool IsJudgedOn(DateTime day) => day >= BoardConfidenceMonth && Position != 0 && ManagedClubProfile.CanCreateObjectives();

    private void Judge()
    {
        numClubs = ClubAmbition.Standings(Game.GetCurrentUserClubID()).Count;
        numTopClubs = ShareOfClubs(ClubAmbition.LeaguePercentOfTopClubs);
        numTopMidClubs = ShareOfClubs(ClubAmbition.LeaguePercentOfMidToTopClubs);
        numLowMidClubs = ShareOfClubs(ClubAmbition.LeaguePercentOfLowToTopClubs);
        switch (Game.GetInstance().ManagedClubProfile.SeasonObjective)
        {
            case SeasonObjective.ChallengeForTitle:
                SetChallengeTitleBoardConfidence();
                break;
            case SeasonObjective.Playoffs:
                SetPlayoffBoardConfidence();
                break;
            case SeasonObjective.TopHalfTable:
                SetTopHalfBoardConfidence();
                break;
            case SeasonObjective.MidTable:
                SetMidTableBoardConfidence();
                break;
            case SeasonObjective.BattleRelegation:
                SetRelegationBoardConfidence();
                break;
        }
    }

    /// <summary>
    /// Clears the reasons for the board's trust after a season. Only trophies and objectives stay, since they still explain it.
    /// </summary>
    public void ForgetSeason(List<ClubObjectivesData> objectives)
    {
        BoardHighlights.Clear();
        LastObjectives = objectives.FindAll(objective => objective.Completed || objective.Failed);
        if (HasJustWon)
            AddBoardHighlight(ConfidenceHighlight.WonComp);
        if (objectives.Exists(objective => objective.Completed))
            AddBoardHighlight(ConfidenceHighlight.CompletedObjective);
        if (objectives.Exists(objective => objective.Failed))
            AddBoardHighlight(ConfidenceHighlight.FailedObjective);
        if (BoardHighlights.Count == 0)
            TasklistManager.DeleteAllTaskType(TaskType.BoardConfidenceChange);
    }

    public void SetChallengeTitleBoardConfidence() =>
        BoardConfidence += Position switch
        {
            1 => Delighted,
            2 => Pleased,
            var place when place < numTopClubs => 0,
            var place => place <= numTopMidClubs ? Worried : Outraged,
        };

    public void SetPlayoffBoardConfidence() =>
        BoardConfidence += Position switch
        {
            <= ClubAmbition.NumLeagueTitleChallengers => Delighted,
            var place when place <= numTopClubs => Pleased,
            var place when place <= numTopMidClubs => Worried,
            _ => Angry,
        };

    public void SetTopHalfBoardConfidence() => JudgeMiddle(Worried);

    /// <summary>A place in the lower middle is what the board expected, so it changes nothing.</summary>
    public void SetMidTableBoardConfidence() => JudgeMiddle(0);

    public void SetRelegationBoardConfidence() =>
        BoardConfidence += Position switch
        {
            var place when place <= numTopMidClubs => Delighted,
            var place when place <= numLowMidClubs => Pleased,
            var place when place < numClubs => 0,
            _ => PointsBehindSafety() >= HopelessGap ? Angry : Worried,
        };

    private void JudgeMiddle(int inLowerMiddle) =>
        BoardConfidence += Position switch
        {
            var place when place <= numTopClubs => Delighted,
            var place when place <= numTopMidClubs => Pleased,
            var place => place <= numLowMidClubs ? inLowerMiddle : Angry,
        };

    private int ShareOfClubs(double share) => (int)Math.Ceiling(share * numClubs);

    /// <summary>How many points the last club is behind the last safe place.</summary>
    private static int PointsBehindSafety()
    {
        if (Helpers.FindCurrentLeague(0) is not { } league)
            return 0;
        return PointsAt(league.LeagueData.LastSafePlace) - PointsAt(league.NumClubs);

        int PointsAt(int place) => league.Figures(league.ClubIX[place - 1]).Points;
    }
}
