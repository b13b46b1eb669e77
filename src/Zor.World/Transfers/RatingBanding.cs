namespace Zor.World;

/// <summary>The players of a squad within one band of ratings.</summary>
public sealed class RatingBanding
{
    public byte numKeepers { get; set; }

    public byte numDefenders { get; set; }

    public byte numMidfielders { get; set; }

    public byte numForwards { get; set; }

    public short averageAge { get; set; }
}
