namespace Zor.World;

/// <summary>A player's rating when he went out on loan, to show how he develops.</summary>
public sealed class LoanReport
{
    public int PlayerID { get; set; }

    public double StartRating { get; set; }
}
