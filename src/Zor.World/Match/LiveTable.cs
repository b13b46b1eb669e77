namespace Zor.World;

/// <summary>A club's place in the table before the matches of the day.</summary>
public sealed class LiveTable
{
    public short clubID { get; set; }

    public int leagueID { get; set; }

    public string clubName { get; set; } = "";

    public int StartPosition { get; set; }

    public int currentPosition { get; set; }

    public int played { get; set; }

    public int points { get; set; }

    public int goalDifference { get; set; }
}
