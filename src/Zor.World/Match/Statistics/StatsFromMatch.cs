using ME;

namespace Zor.World;

/// <summary>The statistics of one player in one match of the match engine.</summary>
public sealed class StatsFromMatch(int playerID)
{
    public int playerID { get; } = playerID;
    public int goalsScored { get; set; }
    public int tacklesMade { get; set; }
    public int passesMade { get; set; }
    public int passesRecived { get; set; }
    public int crosses { get; set; }
    public int intercepts { get; set; }
    public int assists { get; set; }
    public int shotsOnGoal { get; set; }
    public int ownGoals { get; set; }
    public int clearances { get; set; }
    public int challengesWon { get; set; }
    public int challengesLost { get; set; }
    public int smothers { get; set; }
    public int failedPasses { get; set; }
    public int penaltiesTaken { get; set; }
    public int penaltiesFaced { get; set; }
    public int redCards { get; set; }
    public int yellowCards { get; set; }
    public int warnings { get; set; }
    public int injuries { get; set; }
    public int injured { get; set; }
    public int foulsWon { get; set; }
    public int foulsConceded { get; set; }
    public int sprints { get; set; }
    public int dribbleCount { get; set; }
    public int goalsConceded { get; set; }

    /// <summary>In metres.</summary>
    public float distanceDribbled { get; set; }

    // The results of his shots.
    public int shotsOnTarget { get; set; }
    public int shotsOffTarget { get; set; }
    public int shotsBlocked { get; set; }

    /// <summary>The number of events of one type. Dribbles count in whole metres, and types that are not counted give 0.</summary>
    public int CountOf(MatchEventType type) =>
        type switch
        {
            MatchEventType.Goal => goalsScored,
            MatchEventType.Pass => passesMade,
            MatchEventType.Tackle => tacklesMade,
            MatchEventType.Shot => shotsOnGoal,
            MatchEventType.Intercept => intercepts,
            MatchEventType.Cross => crosses,
            MatchEventType.Dribble => (int)MathF.Round(distanceDribbled),
            MatchEventType.Clearance => clearances,
            MatchEventType.FailedTackle => challengesLost,
            MatchEventType.Smother => smothers,
            _ => 0,
        };
}
