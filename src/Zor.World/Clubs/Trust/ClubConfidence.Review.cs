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

    /// <summary>How many places below its aim a club is far behind, and between which limits the board's trust then lies.</summary>
    private const int FarBehind = 3,
        MostTrustBehind = 60,
        LeastTrustBehind = 30;

    /// <summary>What each month costs when the club was far behind last season too.</summary>
    private const int Impatient = -1;

    public int numClubs { get; set; }

    /// <summary>The last place of the top band.</summary>
    public int numTopClubs { get; set; }

    public int numTopMidClubs { get; set; }

    public int numLowMidClubs { get; set; }

    private static byte Position => LeagueList.GetLeaguePosition(Game.GetCurrentUserClubID());

    /// <summary>Whether the club stands in a place from which it may be relegated. No board has hoped for that.</summary>
    private static bool IsGoingDown => Helpers.FindCurrentLeague(0) is { } league && Position > league.LeagueData.LastSafePlace;

    /// <summary>The lowest place that fulfils the board's hopes; null when it hopes for no place in the upper half.</summary>
    private int? Aim =>
        Game.GetInstance().ManagedClubProfile.SeasonObjective switch
        {
            SeasonObjective.ChallengeForTitle => ClubAmbition.NumLeagueTitleChallengers,
            SeasonObjective.Playoffs => numTopClubs,
            SeasonObjective.TopHalfTable => numTopMidClubs,
            _ => null,
        };

    /// <summary>The place in which the user's last season with the club ended; 0 when there was none.</summary>
    private static int LastPlace => ClubSacking.IsFirstSeason ? 0 : CompClubObjective.FinalPlace();

    /// <summary>
    /// The most trust that a relegation would leave, while the club stands where it threatens and has more trust than that; null otherwise.
    /// </summary>
    public int? TrustAtStake => BoardConfidence > Neutral && IsJudgedOn(Game.GetInstance().CurrentDate) && IsGoingDown ? Neutral : null;

    /// <summary>Whether the club stands several places below its board's aim. Small clubs have no aim.</summary>
    public bool IsFarBehind() => IsFarBehind(Position);

    public void CalculateBoardConfidenceMonthly()
    {
        if (!IsJudgedOn(Game.GetInstance().CurrentDate))
            return;
        int before = BoardConfidence;
        Judge();
        // Trust from earlier successes does not make a bad place a good one.
        AddBoardHighlight(
            BoardConfidence >= Neutral && BoardConfidence >= before && !IsGoingDown
                ? ConfidenceHighlight.MeetingExpectations
                : ConfidenceHighlight.NotMeetingExpectations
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
        if (IsFarBehind(Position))
        {
            BoardConfidence = Math.Min(BoardConfidence, MostTrustBehind);
            if (IsFarBehind(LastPlace))
                BoardConfidence += Impatient;
            // One bad season is forgiven, unless the club may be relegated.
            else if (Position <= numLowMidClubs)
                BoardConfidence = Math.Max(BoardConfidence, LeastTrustBehind);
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
            // The board is outraged when a side that should win the title fights against relegation.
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

    private bool IsFarBehind(int place) => place >= Aim + FarBehind;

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
