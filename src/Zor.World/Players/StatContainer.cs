namespace Zor.World;

/// <summary>A player's counters for one club and one competition.</summary>
public partial class StatContainer
{
    private const double WeightOfAppearances = 0.7;
    private const int MatchMinutes = 90;

    /// <summary>
    /// How many counters every entry has. The other ones are only counted in fully simulated matches, which few players are in.
    /// </summary>
    private const int Common = (int)StatType.CleanSheets + 1;

    /// <summary>
    /// The counters by <see cref="StatType"/>. Those past the end of the array are 0, which saves memory: a world has fifty thousand of
    /// these entries.
    /// </summary>
    public int[] Stats { get; set; } = new int[Common];

    public CompetitionStatsInfo CompetitionStatsInfo { get; set; } = new();

    public short ClubId { get; set; }

    public int TotalAppearances => this[StatType.Appearances] + this[StatType.SubstituteAppearances];

    /// <summary>A counter as it stands.</summary>
    public int this[StatType type]
    {
        get => (int)type < Stats.Length ? Stats[(int)type] : 0;
        set
        {
            if ((int)type >= Stats.Length)
                Stats = [.. Stats, .. new int[(int)StatType.Max - Stats.Length]];
            Stats[(int)type] = value;
        }
    }

    public static StatContainer SumOf(IEnumerable<StatContainer> entries)
    {
        var sum = new StatContainer();
        foreach (var entry in entries)
            sum.AddAllStats(entry);
        return sum;
    }

    /// <summary>Resets all counters, for another club and competition.</summary>
    public void Begin(short clubId, CompetitionStatsInfo competition)
    {
        ClubId = clubId;
        (CompetitionStatsInfo.Type, CompetitionStatsInfo.Id) = (competition.Type, competition.Id);
        Array.Clear(Stats);
    }

    public void ChangeStat(StatType type, int value) => this[type] += value;

    public void IncStat(StatType type) => ChangeStat(type, 1);

    public void AddMatch(int performance, int minsPlayed, bool isSub)
    {
        ChangeStat(StatType.TotalPerformance, performance);
        ChangeStat(StatType.MinutesPlayed, minsPlayed);
        IncStat(isSub ? StatType.SubstituteAppearances : StatType.Appearances);
    }

    public void AddAllStats(StatContainer statsToAdd)
    {
        for (int i = 0; i < statsToAdd.Stats.Length; i++)
            ChangeStat((StatType)i, statsToAdd.Stats[i]);
    }

    /// <summary>The value of a counter. For <see cref="StatType.TotalPerformance"/> it is an average per appearance.</summary>
    public int GetStat(StatType type) => type == StatType.TotalPerformance ? GetStatAverage(type) : this[type];

    public int GetStatAverage(StatType type)
    {
        int appearances = (int)(TotalAppearances * WeightOfAppearances);
        return appearances < 1 ? 0 : this[type] / appearances;
    }

    /// <summary>The average performance; 0 for a player with no more than so many appearances.</summary>
    public double GetAveragePerformance(int minimumAppearances) =>
        AveragePerformance(this[StatType.TotalPerformance], TotalAppearances, minimumAppearances);

    /// <summary>The same for counters that are kept elsewhere.</summary>
    public static double AveragePerformance(int performance, int appearances, int minimumAppearances) =>
        appearances > minimumAppearances ? performance / (double)appearances : 0;

    /// <summary>
    /// The average performance for awards, with extra points for goals or clean sheets, as his role demands, and for being man of the
    /// match.
    /// </summary>
    public float GetAveragePerformance(ePlayerPosition primaryRole)
    {
        int appearances = (int)(this[StatType.SubstituteAppearances] * WeightOfAppearances + this[StatType.Appearances]);
        if (appearances < 1)
            return 0;
        // Every appearance counts fully here. With the reduced number above, players who often come on late would get too high an average.
        float average = this[StatType.TotalPerformance] / (float)TotalAppearances;
        bool shines = primaryRole switch
        {
            ePlayerPosition.Goalkeeper => this[StatType.CleanSheets] > appearances / 3,
            ePlayerPosition.Defender => this[StatType.CleanSheets] > appearances / 2,
            ePlayerPosition.Midfielder => this[StatType.Goal] > appearances / 4,
            ePlayerPosition.Attacker => this[StatType.Goal] > appearances / 2,
            _ => false,
        };
        if (shines)
            average++;
        if (this[StatType.ManOfTheMatch] > appearances / 3)
            average++;
        if (this[StatType.OwnGoals] > appearances / 6)
            average--;
        if (this[StatType.Reds] > appearances / 4)
            average--;
        return average;
    }

    /// <summary>
    /// The average minutes per match. Matches that he could not play count as played in full, so that injuries do not lower it.
    /// </summary>
    /// <param name="missed">How many matches that was.</param>
    public static int AverageGameTime(int minutes, int appearances, int missed) =>
        appearances < 1 ? 0 : (minutes + missed * MatchMinutes) / (appearances + missed);
}
