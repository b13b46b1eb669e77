using SQLite;

namespace Zor.World;

/// <summary>What a player did for one club in one competition of a past season.</summary>
public class CareerItemRec
{
    /// <summary>How many figures are stored: all but the goals conceded, which come last.</summary>
    public const int Counters = (int)StatType.GoalsConceded;

    private readonly int[] counters = new int[Counters];

    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    [Indexed]
    public int PlayerId { get; set; }

    public int ClubId { get; set; }

    /// <summary>The season's place among all that were started, see <see cref="SeasonIDStringManager"/>.</summary>
    public int SeasonId { get; set; }

    public int CompetitionId { get; set; }

    /// <summary>A value of <see cref="World.CompetitionType"/>.</summary>
    public int CompetitionType { get; set; }

    public int Goals
    {
        get => this[StatType.Goal];
        set => this[StatType.Goal] = value;
    }

    public int Assists
    {
        get => this[StatType.Assist];
        set => this[StatType.Assist] = value;
    }

    public int Appearances
    {
        get => this[StatType.Appearances];
        set => this[StatType.Appearances] = value;
    }

    public int SubstituteAppearances
    {
        get => this[StatType.SubstituteAppearances];
        set => this[StatType.SubstituteAppearances] = value;
    }

    public int Yellows
    {
        get => this[StatType.Yellows];
        set => this[StatType.Yellows] = value;
    }

    public int Reds
    {
        get => this[StatType.Reds];
        set => this[StatType.Reds] = value;
    }

    public int TotalPerformance
    {
        get => this[StatType.TotalPerformance];
        set => this[StatType.TotalPerformance] = value;
    }

    public int ManOfTheMatch
    {
        get => this[StatType.ManOfTheMatch];
        set => this[StatType.ManOfTheMatch] = value;
    }

    public int MinutesPlayed
    {
        get => this[StatType.MinutesPlayed];
        set => this[StatType.MinutesPlayed] = value;
    }

    public int CleanSheets
    {
        get => this[StatType.CleanSheets];
        set => this[StatType.CleanSheets] = value;
    }

    public int OwnGoals
    {
        get => this[StatType.OwnGoals];
        set => this[StatType.OwnGoals] = value;
    }

    public int NotAvailable
    {
        get => this[StatType.NotAvail];
        set => this[StatType.NotAvail] = value;
    }

    public int AveragePerformance
    {
        get => this[StatType.AveragePerformance];
        set => this[StatType.AveragePerformance] = value;
    }

    public int TacklesMade
    {
        get => this[StatType.TacklesMade];
        set => this[StatType.TacklesMade] = value;
    }

    public int PassesMade
    {
        get => this[StatType.PassesMade];
        set => this[StatType.PassesMade] = value;
    }

    public int PassesReceived
    {
        get => this[StatType.PassesReceived];
        set => this[StatType.PassesReceived] = value;
    }

    public int Crosses
    {
        get => this[StatType.Crosses];
        set => this[StatType.Crosses] = value;
    }

    public int Intercepts
    {
        get => this[StatType.Intercepts];
        set => this[StatType.Intercepts] = value;
    }

    public int ShotsOnGoal
    {
        get => this[StatType.ShotsOnGoal];
        set => this[StatType.ShotsOnGoal] = value;
    }

    public int Clearances
    {
        get => this[StatType.Clearances];
        set => this[StatType.Clearances] = value;
    }

    public int ChallengesWon
    {
        get => this[StatType.ChallengesWon];
        set => this[StatType.ChallengesWon] = value;
    }

    public int ChallengesLost
    {
        get => this[StatType.ChallengesLost];
        set => this[StatType.ChallengesLost] = value;
    }

    public int Smothers
    {
        get => this[StatType.Smothers];
        set => this[StatType.Smothers] = value;
    }

    public int FailedPasses
    {
        get => this[StatType.FailedPasses];
        set => this[StatType.FailedPasses] = value;
    }

    public int PenaltiesTaken
    {
        get => this[StatType.PenaltiesTaken];
        set => this[StatType.PenaltiesTaken] = value;
    }

    public int PenaltiesFaced
    {
        get => this[StatType.PenaltiesFaced];
        set => this[StatType.PenaltiesFaced] = value;
    }

    public int Warnings
    {
        get => this[StatType.Warnings];
        set => this[StatType.Warnings] = value;
    }

    public int Injuries
    {
        get => this[StatType.Injuries];
        set => this[StatType.Injuries] = value;
    }

    public int Injured
    {
        get => this[StatType.Injured];
        set => this[StatType.Injured] = value;
    }

    public int FoulsWon
    {
        get => this[StatType.FoulsWon];
        set => this[StatType.FoulsWon] = value;
    }

    public int FoulsConceded
    {
        get => this[StatType.FoulsConceded];
        set => this[StatType.FoulsConceded] = value;
    }

    public int Sprints
    {
        get => this[StatType.Sprints];
        set => this[StatType.Sprints] = value;
    }

    public int Dribbles
    {
        get => this[StatType.Dribbles];
        set => this[StatType.Dribbles] = value;
    }

    public int DistanceDribbled
    {
        get => this[StatType.DistanceDribbled];
        set => this[StatType.DistanceDribbled] = value;
    }

    private int this[StatType type]
    {
        get => counters[(int)type];
        set => counters[(int)type] = value;
    }

    public StatContainer ToStatContainer() =>
        new()
        {
            ClubId = (short)ClubId,
            CompetitionStatsInfo = new CompetitionStatsInfo { Type = (CompetitionType)CompetitionType, Id = CompetitionId },
            Stats = [.. counters],
        };
}
