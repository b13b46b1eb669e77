namespace Zor.World;

/// <remarks>Updates the records after a match.</remarks>
public abstract partial class ManagedTeamProfile
{
    /// <summary>Updates the attendance records after a match at the team's own ground.</summary>
    public virtual void PlayedHomeMatch(Fixture fixture)
    {
        if (fixture.attendance > RecordAttendance)
            SetRecordAttendance(fixture.attendance, fixture.AwayTeamID);
    }

    /// <summary>Updates the records after the match that the user has just played.</summary>
    public virtual void PostMatch(Matchday.MatchResult result, short userTeamID, short oppTeamID)
    {
        var season = AddNewSeasonHistory(userTeamID);
        season.GamesPlayed++;
        int[] score = ScoreOf(Game.GetInstance().g_matchday_nextfix!);
        switch (result)
        {
            case Matchday.MatchResult.Win:
                season.Wins++;
                CurrentWinStreak++;
                CurrentUnbeatenStreak++;
                if (score.Max() > RecordWinScore.Max())
                    SetRecordWin(score, oppTeamID);
                break;
            case Matchday.MatchResult.Lose:
                season.Loses++;
                CurrentWinStreak = CurrentUnbeatenStreak = 0;
                if (score.Max() > RecordLossScore.Max())
                    SetRecordLoss(score, oppTeamID);
                break;
            default:
                season.Draws++;
                CurrentUnbeatenStreak++;
                CurrentWinStreak = 0;
                break;
        }
        SetPostMatchRecords();
        season.SetShares();
    }

    public void SetRecordAttendance(int attendance, int clubID) => (RecordAttendance, RecordAttendanceID) = (attendance, clubID);

    public void SetRecordWin(int[] score, short oppClub) => (RecordWinScore, RecordWinOppositionID) = (score, oppClub);

    public void SetRecordLoss(int[] score, short oppClub) => (RecordLossScore, RecordLossOppositionID) = (score, oppClub);

    /// <summary>The goals of the last match, seen from the team. The shoot-out does not count.</summary>
    protected static (int Own, int Opposing) GoalsOf(short teamID)
    {
        int[] score = ScoreOf(Game.GetInstance().g_matchday_nextfix!);
        return Game.GetInstance().g_matchday_nextfix!.HomeTeamID == teamID ? (score[0], score[1]) : (score[1], score[0]);
    }

    private static int[] ScoreOf(Fixture match) => [match.homeScore, match.awayScore];

    private void SetPostMatchRecords()
    {
        HighestWinStreak = Math.Max(HighestWinStreak, CurrentWinStreak);
        HighestUnbeatenStreak = Math.Max(HighestUnbeatenStreak, CurrentUnbeatenStreak);
    }
}
