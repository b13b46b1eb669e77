namespace Zor.World;

/// <remarks>The club's records, and its totals for the season.</remarks>
public sealed partial class ManagedClubProfile
{
    /// <summary>In the first matches of a season, the board's trust does not change with the results.</summary>
    private const int MatchesWithoutJudgement = 9;

    private const int AttendanceUnit = 1000;

    public int RecordSigningAmount { get; set; }

    public int RecordSigningPlayerID { get; set; }

    public int RecordSigningReceivedAmount { get; set; }

    public int RecordSigningReceivedPlayerID { get; set; }

    public short GoalsScoredSeason { get; set; }

    public short GoalsConcededSeason { get; set; }

    public short CleanSheetsSeason { get; set; }

    /// <summary>The sum of the spectators of all home matches of the season, in thousands.</summary>
    public short AverageAttendanceSeason { get; set; }

    public short HomeMatchesSeason { get; set; }

    public override void PlayedHomeMatch(Fixture fixture)
    {
        HomeMatchesSeason++;
        AverageAttendanceSeason += (short)(fixture.attendance / AttendanceUnit);
        base.PlayedHomeMatch(fixture);
    }

    public override void PostMatch(Matchday.MatchResult result, short userTeamID, short oppTeamID)
    {
        base.PostMatch(result, userTeamID, oppTeamID);
        var (own, opposing) = GoalsOf(userTeamID);
        GoalsScoredSeason += (short)own;
        GoalsConcededSeason += (short)opposing;
        if (opposing == 0)
            CleanSheetsSeason++;
        if (GetCurrentSeasonHistory() is { GamesPlayed: > MatchesWithoutJudgement })
            CurrentClubConfidence.ApplyMatchResultBoardConfidence(result, userTeamID, oppTeamID);
        CurrentClubConfidence.ApplyMatchResultFanConfidence(result, userTeamID, oppTeamID);
        if (Save.SaveSlotLoaded)
            TellAccount(GetCurrentCareerEntry()!);
    }

    public int GetAverageAttendance() => HomeMatchesSeason == 0 ? 0 : AverageAttendanceSeason * AttendanceUnit / HomeMatchesSeason;

    public void CheckRecordSigning(int value, int playerID)
    {
        if (value > RecordSigningAmount)
            (RecordSigningAmount, RecordSigningPlayerID) = (value, playerID);
    }

    public void CheckRecordSigningReceived(int value, int playerID)
    {
        if (value > RecordSigningReceivedAmount)
            (RecordSigningReceivedAmount, RecordSigningReceivedPlayerID) = (value, playerID);
    }

    /// <summary>Copies the job into the user's account, which outlasts this career. Careers with only a few matches are left out.</summary>
    private void TellAccount(CareerEntry job)
    {
        if (UserManagerProfileController.UserHasCareerEntry(Save.saveUID))
            UserManagerProfileController.UpdateCareerEntry(Save.saveUID, job);
        else if (GetCurrentSeasonHistory() is { GamesPlayed: >= UserManagerProfileController.GamesNeedForCareerEntry })
            UserManagerProfileController.AddNewCareerEntry(Save.saveUID, job);
    }

    private void ResetRecords()
    {
        SetRecordAttendance(0, 0);
        SetRecordWin([0, 0], 0);
        SetRecordLoss([0, 0], 0);
        RecordSigningAmount = RecordSigningPlayerID = RecordSigningReceivedAmount = RecordSigningReceivedPlayerID = 0;
        CurrentWinStreak = HighestWinStreak = CurrentUnbeatenStreak = HighestUnbeatenStreak = 0;
    }

    private void ResetSeasonRecords() =>
        GoalsScoredSeason = GoalsConcededSeason = CleanSheetsSeason = AverageAttendanceSeason = HomeMatchesSeason = 0;
}
