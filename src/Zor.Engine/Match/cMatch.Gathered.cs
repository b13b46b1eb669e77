namespace ME;

/// <content>What players see of the match when they decide without the ball.</content>
public sealed partial class cMatch
{
    /// <summary>The latest snapshot. States are made forwards in time, so an older one is never needed.</summary>
    private readonly cMatchGatheredData gatheredData = new();

    /// <summary>The match as players see it at a time.</summary>
    public cMatchGatheredData GatherMatchData(float matchTime)
    {
        if (!gatheredData.Serves(matchTime))
            gatheredData.PopulateMatchData(this, matchTime);
        return gatheredData;
    }
}
