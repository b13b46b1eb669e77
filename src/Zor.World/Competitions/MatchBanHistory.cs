namespace Zor.World;

/// <summary>A ban that a player has served.</summary>
public sealed class MatchBanHistory
{
    public DateTime Date { get; set; }

    public int Length { get; set; }
}
