namespace Zor.World;

/// <summary>A player who is out on loan, as he was when he left.</summary>
public sealed class LoanReport
{
    public int PlayerID { get; set; }

    public double StartRating { get; set; }
}
