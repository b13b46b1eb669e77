namespace ME;

/// <summary>The running record of a match as its viewer knows it.</summary>
public sealed class cMatchStats
{
    public void updateFitness(TeamID homeAway, int playerID, float fitness)
    {
    }
}
