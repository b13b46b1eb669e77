namespace Zor.World;

/// <summary>A row of the table that moves while the user's match is on.</summary>
public sealed class LiveTableOutput
{
    public short clubID { get; set; }

    public int leagueID { get; set; }

    public string clubName { get; set; } = "";

    public int played { get; set; }

    public int currentPosition { get; set; }

    public int currentPoints { get; set; }

    public int currentGoalDifference { get; set; }

    public int startingPoints { get; set; }

    public int StartPosition { get; set; }

    public int StartingGD { get; set; }
}
