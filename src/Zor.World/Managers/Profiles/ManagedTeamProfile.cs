namespace Zor.World;

/// <summary>The user's record with his clubs, or with his national teams.</summary>
public abstract partial class ManagedTeamProfile
{
    /// <summary>The user's jobs, by team.</summary>
    public OrderedDictionary<short, CareerEntry> CareerHistory { get; set; } = [];

    /// <summary>The user's trophies, by team.</summary>
    public OrderedDictionary<short, TrophyList> WonTrophies { get; set; } = [];

    public int RecordAttendance { get; set; }

    /// <summary>The visiting team at the record attendance.</summary>
    public int RecordAttendanceID { get; set; }

    /// <summary>The home side's goals first.</summary>
    public int[] RecordWinScore { get; set; } = new int[2];

    public short RecordWinOppositionID { get; set; }

    public int HighestWinStreak { get; set; }

    public int HighestUnbeatenStreak { get; set; }

    public int[] RecordLossScore { get; set; } = new int[2];

    public short RecordLossOppositionID { get; set; }

    public int CurrentUnbeatenStreak { get; set; }

    public int CurrentWinStreak { get; set; }

    public static string CurrentSeasonID => Season.GetCurrentSeasonID();

    /// <summary>The season to which today's results and trophies belong.</summary>
    public virtual string RunningSeasonID => CurrentSeasonID;

    /// <summary>Begins a job. If the user has led the team before, the old entry is continued.</summary>
    public void AddNewCareerEntry(short teamID)
    {
        if (!CareerHistory.TryGetValue(teamID, out var entry))
        {
            CareerHistory[teamID] = new CareerEntry(teamID, Game.GetInstance().CurrentDate, RunningSeasonID);
            return;
        }
        entry.EndDate = default;
        AddNewSeasonHistory(teamID);
    }

    /// <summary>
    /// The team that the user led at a time; 0 for none. The hour of a change still belongs to the old team, because its letters came in
    /// that hour.
    /// </summary>
    public short LedOn(DateTime date) =>
        CareerHistory
            .Values.Where(job => job.StartDate <= date && (job.EndDate == default || date <= job.EndDate))
            .MaxBy(job => (job.StartDate < date, job.StartDate))
            ?.ClubID
        ?? 0;

    public virtual void InitNewSeason(short teamID) => AddNewSeasonHistory(teamID);

    public void AddOrUpdateTrophy(Trophy trophy, short teamID)
    {
        if (!WonTrophies.TryGetValue(teamID, out var cabinet))
            WonTrophies[teamID] = cabinet = new TrophyList();
        cabinet.AddOrUpdate(trophy);
        if (!CareerHistory.ContainsKey(teamID))
            AddNewCareerEntry(teamID);
        if (CareerHistory[teamID].seasonHistory.TryGetValue(RunningSeasonID, out var season))
            season.TrophiesWon++;
    }

    public int GetSeasonTrophyCount(short teamID, string seasonID) =>
        WonTrophies.GetValueOrDefault(teamID)?.Trophies.Count(trophy => trophy.SeasonsWon.Contains(seasonID)) ?? 0;

    /// <summary>The team's results of this season. The first call creates them.</summary>
    private SeasonHistory AddNewSeasonHistory(short teamID)
    {
        if (!CareerHistory.TryGetValue(teamID, out var entry))
            CareerHistory[teamID] = entry = new CareerEntry(teamID, Game.GetInstance().CurrentDate, RunningSeasonID);
        if (!entry.seasonHistory.TryGetValue(RunningSeasonID, out var season))
            entry.seasonHistory[RunningSeasonID] = season = new SeasonHistory(RunningSeasonID);
        return season;
    }
}
