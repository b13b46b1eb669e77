namespace Zor.World;

/// <summary>A league's running season; its columns are kept by the club's place in <see cref="ClubID"/>.</summary>
public partial class ChosenLeague
{
    public const int MaxClubs = 29;

    public ChosenLeague() { }

    /// <summary>A league without results; its table is in random order.</summary>
    public ChosenLeague(int leagueDataID, byte numTeams)
    {
        LeagueDataID = (short)leagueDataID;
        ClubIX = [.. Helpers.CreateShuffledRangedList(numTeams)];
        ClubID = [.. LeagueData.ClubIDs];
    }

    public short LeagueDataID { get; set; }

    public short[] ClubID { get; set; } = [];

    /// <summary>The table: which club stands in each place.</summary>
    public byte[] ClubIX { get; set; } = [];

    public byte[] GamesPld { get; set; } = new byte[MaxClubs];

    public byte[] GamesWon { get; set; } = new byte[MaxClubs];

    public byte[] GamesDrawn { get; set; } = new byte[MaxClubs];

    public short[] GoalsFor { get; set; } = new short[MaxClubs];

    public short[] GoalsAgainst { get; set; } = new short[MaxClubs];

    /// <summary>One letter for each match: W, D or L.</summary>
    public string[] Form { get; set; } = Enumerable.Repeat("", MaxClubs).ToArray();

    /// <summary>The expected table.</summary>
    public List<ClubRating> PredictedStandings { get; set; } = [];
}
