namespace ME;

/// <summary>What one player did in a match.</summary>
public sealed class cPlayerStats
{
    public int assists;
    public int passes;
    public int successfulPasses;
    public int shots;
    public int shotsOnTarget;
    public int yellowCards;
    public int redCards;
    public float fitness = 100f;

    /// <summary>His rating; -1 while he has none.</summary>
    public float performance = -1f;
    public int longBalls;
    public int crosses;
    public int touches;
    public int goalsScored;
    public int penalties;
    public int freekicks;
    public int offsides;
    public int dribbles;
    public int tackles;
    public int intercepts;
    public int fouls;
    public int blocks;
    public int fouled;
    public int ownGoals;
    public int clearances;
    public int saves;
    public int oneOnOnes;
    public int punches;
    public int distribution;
}
