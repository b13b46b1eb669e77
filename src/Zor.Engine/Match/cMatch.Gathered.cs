namespace ME;

/// <content>What players see of the match when they decide without the ball.</content>
public sealed partial class cMatch
{
    /// <summary>The last picture taken. Time only goes forward while states are made, so no older one could serve.</summary>
    private readonly cMatchGatheredData gatheredData = new();

    /// <summary>The match as players see it at a time.</summary>
    public cMatchGatheredData GatherMatchData(float matchTime)
    {
        if (!gatheredData.Serves(matchTime))
            gatheredData.PopulateMatchData(this, matchTime);
        return gatheredData;
    }
}
