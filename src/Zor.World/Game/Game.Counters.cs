namespace Zor.World;

/// <remarks>What the user has won and lost in this career.</remarks>
public partial class Game
{
    public int NumSeasonsPlayedThisSave { get; set; }

    public int NumGamesPlayedThisSeason { get; set; }

    /// <summary>How many matches the user's teams have played.</summary>
    public int NumGamesPlayedThisSave { get; set; }

    public int NumLeaguesWonThisSave { get; set; }

    public int NumCupsWonThisSave { get; set; }

    public int NumTimesPromotedThisSave { get; set; }

    public int NumTimesRelegatedThisSave { get; set; }
}
