namespace Zor.World;

/// <summary>A trophy that a team has won, once or more often.</summary>
public sealed class Trophy
{
    public enum TrophyType
    {
        League = 0,
        Cup = 1,
        Continental = 2,
    }

    /// <summary>The same for every win of one competition.</summary>
    public string TrophyID { get; set; } = "";

    public string TrophyImagePath { get; set; } = "";

    public int TimesWon { get; set; }

    public List<string> SeasonsWon { get; set; } = [];

    public TrophyType Type { get; set; }

    public int CompID { get; set; }
}
