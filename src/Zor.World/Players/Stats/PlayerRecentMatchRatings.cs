namespace Zor.World;

/// <summary>A player's last six performances.</summary>
public sealed class PlayerRecentMatchRatings
{
    private const int Matches = 6;

    public FixedLengthQueue<int> list { get; set; } = new(Matches);
}
