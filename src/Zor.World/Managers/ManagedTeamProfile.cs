namespace Zor.World;

/// <summary>The user's record with teams of one kind.</summary>
public abstract class ManagedTeamProfile
{
    /// <summary>His jobs by team.</summary>
    public OrderedDictionary<short, CareerEntry> CareerHistory { get; set; } = [];

    /// <summary>By team.</summary>
    public OrderedDictionary<short, TrophyList> WonTrophies { get; set; } = [];

    public int RecordAttendance { get; set; }

    public int RecordAttendanceID { get; set; }

    /// <summary>His own team's goals first.</summary>
    public int[] RecordWinScore { get; set; } = new int[2];

    public short RecordWinOppositionID { get; set; }

    public int HighestWinStreak { get; set; }

    public int HighestUnbeatenStreak { get; set; }

    public int[] RecordLossScore { get; set; } = new int[2];

    public short RecordLossOppositionID { get; set; }

    public int CurrentUnbeatenStreak { get; set; }

    public int CurrentWinStreak { get; set; }
}
