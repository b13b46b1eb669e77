namespace Zor.World;

/// <summary>How much the board and the fans of the user's club trust the user, from 0 to 100, and why.</summary>
public sealed partial class ClubConfidence
{
    private const int Neutral = 50;
    private const int MostHighlights = 3;

    public int BoardConfidence
    {
        get;
        set => field = Math.Clamp(value, 0, 100);
    } = Neutral;

    public int FanConfidence
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 100);
            RefreshFanConfidenceInfo();
        }
    } = Neutral;

    /// <summary>The user's rating as a manager, as it was last worked out.</summary>
    public int ManagerRating { get; set; }

    public int CurrentFormPoints { get; set; }

    /// <summary>Three at most, the oldest first.</summary>
    public List<ConfidenceHighlight> BoardHighlights { get; set; } = [];

    public List<ConfidenceHighlight> FanHighlights { get; set; } = [];

    /// <summary>Whether the board trusts the user and has not found him wanting lately.</summary>
    public bool IsContent => BoardConfidence >= Neutral && !BoardHighlights.Contains(ConfidenceHighlight.NotMeetingExpectations);

    /// <summary>What the board asked for last season and got, or did not get.</summary>
    public List<ClubObjectivesData> LastObjectives { get; set; } = [];

    /// <summary>The board does not judge the league before this day.</summary>
    public DateTime BoardConfidenceMonth { get; set; }

    public List<DebugConfidenceData> DebugConfidenceData { get; set; } = [];

    /// <summary>Whether the club won a trophy in the season that has ended last.</summary>
    private static bool HasJustWon
    {
        get
        {
            var profile = Game.GetInstance().ManagedClubProfile;
            return profile.GetSeasonTrophyCount(profile.CurrentClubID, Season.GetPreviousSeasonID(Season.GetCurrentSeasonID())) > 0;
        }
    }

    /// <summary>The trust and its reasons at the end of a season. What was reached or missed before it no longer counts.</summary>
    public ClubConfidence Copy(List<ClubObjectivesData> objectives) =>
        new()
        {
            BoardConfidence = BoardConfidence,
            FanConfidence = FanConfidence,
            BoardHighlights = BoardHighlights.FindAll(reason =>
                reason switch
                {
                    ConfidenceHighlight.CompletedObjective => objectives.Exists(objective => objective.Completed),
                    ConfidenceHighlight.FailedObjective => objectives.Exists(objective => objective.Failed),
                    ConfidenceHighlight.WonComp => HasJustWon,
                    _ => true,
                }
            ),
            FanHighlights = [.. FanHighlights],
            LastObjectives = [.. objectives],
        };

    public void ApplyMatchResultBoardConfidence(Matchday.MatchResult result, short userClubID, short oppClubID)
    {
        int points = GetMatchResultClubConfidencePoints(result, userClubID, oppClubID);
        BoardConfidence += points;
        DebugConfidenceData.Add(
            new DebugConfidenceData
            {
                Result = $"{result}",
                PointsAwarded = points,
                UserClubID = userClubID,
                OppClubID = oppClubID,
                UserClubRating = Game.clubData(userClubID)!.AverageRating,
                OppClubRating = Game.clubData(oppClubID)!.AverageRating,
            }
        );
    }

    public void ApplyMatchResultFanConfidence(Matchday.MatchResult result, short userClubID, short oppClubID) =>
        FanConfidence += GetMatchResultClubConfidencePoints(result, userClubID, oppClubID);

    /// <summary>The stronger the opponent, the more a result is worth.</summary>
    public static int GetMatchResultClubConfidencePoints(Matchday.MatchResult result, short userClubID, short oppClubID)
    {
        var (win, draw, loss) = (Game.clubData(oppClubID)!.AverageRating - Game.clubData(userClubID)!.AverageRating) switch
        {
            >= 5 => (
                ClubConfidenceConstants.OppHighRatedWin,
                ClubConfidenceConstants.OppHighRatedDraw,
                ClubConfidenceConstants.OppHighRatedLoss
            ),
            >= 1 => (
                ClubConfidenceConstants.OppHighMidRatedWin,
                ClubConfidenceConstants.OppHighMidRatedDraw,
                ClubConfidenceConstants.OppHighMidRatedLoss
            ),
            >= -1 => (
                ClubConfidenceConstants.OppSameRatedWin,
                ClubConfidenceConstants.OppSameRatedDraw,
                ClubConfidenceConstants.OppSameRatedLoss
            ),
            >= -4 => (
                ClubConfidenceConstants.OppLowMidRatedWin,
                ClubConfidenceConstants.OppLowMidRatedDraw,
                ClubConfidenceConstants.OppLowMidRatedLoss
            ),
            _ => (ClubConfidenceConstants.OppLowRatedWin, ClubConfidenceConstants.OppLowRatedDraw, ClubConfidenceConstants.OppLowRatedLoss),
        };
        return result switch
        {
            Matchday.MatchResult.Win => win,
            Matchday.MatchResult.Draw => draw,
            _ => loss,
        };
    }

    /// <param name="compID">The kind of the competition, a value of <see cref="CompetitionType"/>.</param>
    public void AwardCompetitionWinConfidence(int compID)
    {
        int reward = (CompetitionType)compID switch
        {
            CompetitionType.League => ClubConfidenceConstants.LeagueWin,
            CompetitionType.Cup => ClubConfidenceConstants.DomesticCup,
            CompetitionType.Continental => ClubConfidenceConstants.ContWin,
            _ => 0,
        };
        if (reward != 0)
        {
            BoardConfidence += reward;
            FanConfidence += reward;
        }
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.WinCompetition);
        AddBoardHighlight(ConfidenceHighlight.WonComp);
    }

    public void CalculateObjectivesCompleteBoardConfidence(ClubObjectiveLength length)
    {
        BoardConfidence +=
            length == ClubObjectiveLength.Short
                ? ClubConfidenceConstants.ObjectiveShortCompleteAmount
                : ClubConfidenceConstants.ObjectiveLongCompleteAmount;
        AddBoardHighlight(ConfidenceHighlight.CompletedObjective);
    }

    public void CalculateObjectivesFailedBoardConfidence(ClubObjectiveLength length)
    {
        BoardConfidence +=
            length == ClubObjectiveLength.Short
                ? ClubConfidenceConstants.ObjectiveShortFailAmount
                : ClubConfidenceConstants.ObjectiveLongFailAmount;
        AddBoardHighlight(ConfidenceHighlight.FailedObjective);
    }

    /// <summary>
    /// The user's rating as a manager: the strength of his club, less while he is new there or the board does not trust him.
    /// </summary>
    public int GetManagerRating()
    {
        const int Settled = 49;
        byte club = Game.LastUserClub!.Club.AverageRating;
        int games = Game.GetInstance().ManagedClubProfile.GetGamesPlayedCurrentClub();
        double trust = BoardConfidence / 100.0 * 0.2 + 0.9;
        ManagerRating = games <= Settled ? (int)((games / 200f + 0.75f) * (float)trust * club) : (int)(trust * club);
        LimitManagerRating();
        return ManagerRating;
    }

    public void LimitManagerRating() => ManagerRating = Math.Clamp(ManagerRating, 0, Game.LastUserClub!.Club.AverageRating);

    public void AddBoardHighlight(ConfidenceHighlight highlight) => Add(BoardHighlights, highlight);

    public void AddFanHighlight(ConfidenceHighlight highlight) => Add(FanHighlights, highlight);

    public void RefreshFanConfidenceInfo()
    {
        bool isBad = FanConfidence < Neutral;
        AddFanHighlight(isBad ? ConfidenceHighlight.NotMeetingExpectations : ConfidenceHighlight.MeetingExpectations);
        AddFanHighlight(isBad ? ConfidenceHighlight.BadResults : ConfidenceHighlight.GoodResults);
    }

    /// <summary>The text of a reason; if it is about an objective, the text names that.</summary>
    public string Explain(ConfidenceHighlight highlight)
    {
        return highlight switch
        {
            ConfidenceHighlight.CompletedObjective => Outcome(
                objective => objective.Completed,
                "objective-reached",
                "objective-reached-before"
            ),
            ConfidenceHighlight.FailedObjective => Outcome(objective => objective.Failed, "objective-missed", "objective-missed-before"),
            _ => GetHighlightString(highlight),
        };

        // The board may ask for the same thing two seasons in a row, so the text says which season it means.
        string Outcome(Func<ClubObjectivesData, bool> isIt, TextKey now, TextKey before) =>
            MostTelling(Game.GetInstance().ManagedClubProfile.ObjectivesList.ClubObjectives, isIt) is { } objective
                ? Written.Named(Translation.GetText(now), objective.GetTitle())
            : MostTelling(LastObjectives, isIt) is { } last ? Written.Named(Translation.GetText(before), last.GetTitle())
            : GetHighlightString(highlight);
    }

    /// <summary>The last one of them, but a place in the table or a cup says more than money and youths.</summary>
    private static ClubObjectivesData? MostTelling(List<ClubObjectivesData> objectives, Func<ClubObjectivesData, bool> isIt) =>
        objectives.Where(isIt).OrderBy(objective => objective.ObjType == ClubObjectiveType.Comp).LastOrDefault();

    public static string GetHighlightString(ConfidenceHighlight highlight) =>
        highlight switch
        {
            ConfidenceHighlight.WonComp => Translation.GetText("won-competition"),
            ConfidenceHighlight.GoodResults => Translation.GetText("good-results"),
            ConfidenceHighlight.MeetingExpectations => Translation.GetText("meeting-expectations"),
            ConfidenceHighlight.CompletedObjective => Translation.GetText("completed-objective"),
            ConfidenceHighlight.BadResults => Translation.GetText("bad-results"),
            ConfidenceHighlight.NotMeetingExpectations => Translation.GetText("not-meeting-expectations"),
            ConfidenceHighlight.FailedObjective => Translation.GetText("failed-objective"),
            _ => "",
        };

    /// <summary>Adds a reason. The oldest one makes room, and a good and a bad reason of one kind never stand together.</summary>
    private static void Add(List<ConfidenceHighlight> highlights, ConfidenceHighlight highlight)
    {
        if (!highlights.Contains(highlight))
        {
            if (highlights.Count >= MostHighlights)
                highlights.RemoveAt(0);
            highlights.Add(highlight);
        }
        if (highlight is ConfidenceHighlight.GoodResults or ConfidenceHighlight.MeetingExpectations)
            highlights.RemoveAll(other => other is ConfidenceHighlight.BadResults or ConfidenceHighlight.NotMeetingExpectations);
        else if (highlight is ConfidenceHighlight.BadResults or ConfidenceHighlight.NotMeetingExpectations)
            highlights.RemoveAll(other => other is ConfidenceHighlight.GoodResults or ConfidenceHighlight.MeetingExpectations);
    }
}
