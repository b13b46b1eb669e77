namespace Zor.World;

/// <summary>The matches and trophies of one or more careers.</summary>
public sealed record CareerTotals(int Games, int Wins, int Draws, int Loses, int TrophyCount)
{
    /// <summary>100 before the first match.</summary>
    public float WinPercentage => Games == 0 ? 100 : (float)Wins / Games * 100;

    public float DrawPercentage => Games == 0 ? 0 : (float)Draws / Games * 100;
}
