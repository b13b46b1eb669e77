namespace Zor.World;

/// <summary>One group of a group stage, its table kept by the club's place in <see cref="TeamIDs"/>.</summary>
public partial class CupGroup
{
    public const int PlacesThatGoOn = 2;

    public int NumClubs { get; set; }

    public List<short> TeamIDs { get; set; } = [];

    /// <summary>
    /// The clubs' indexes in <see cref="TeamIDs"/>, in the order of the table. Until it is first counted, they give the clubs' slots for
    /// the matches.
    /// </summary>
    public List<byte> ClubIndex { get; set; } = [];

    public List<byte> GamesPlayed { get; set; } = [];

    public List<byte> GamesWon { get; set; } = [];

    public List<byte> GamesDrawn { get; set; } = [];

    public List<short> GoalsFor { get; set; } = [];

    public List<short> GoalsAgainst { get; set; } = [];

    public List<string> Form { get; set; } = ["", "", "", ""];

    /// <summary>Six matchdays, as four clubs need that meet twice.</summary>
    public List<Turn> Turns { get; set; } = [new(), new(), new(), new(), new(), new()];

    public int GroupNumber { get; set; }

    public bool Finished { get; set; }
}
