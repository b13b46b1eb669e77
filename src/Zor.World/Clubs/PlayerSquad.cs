namespace Zor.World;

/// <summary>The players of one team by id, weakest first.</summary>
public partial class PlayerSquad
{
    public const byte SquadRatingA = 91;
    public const byte SquadRatingB = 87;
    public const byte SquadRatingC = 82;
    public const byte SquadRatingD = 75;
    public const byte MaxNumLoanedInPlayers = 5;
    public const byte MinSquadSize = 22;
    public const byte MaxSquadSize = 150;
    public const byte SquadCap = 100;
    public const int RequiredMinKeepers = 2;
    public const int RequiredMinDefenders = 6;
    public const int RequiredMinMidfielders = 7;
    public const int RequiredMinForwards = 4;

    public static readonly SquadStatusManager SquadStatusManager = new();

    public PlayerSquad(GameMode mode) => SquadMode = mode;

    /// <summary>Raised with the player and his team.</summary>
    public static event Action<int, int>? OnPlayerAdded;

    /// <summary>Raised with the player and his team.</summary>
    public static event Action<int, int>? OnPlayerRemoved;

    public GameMode SquadMode { get; }

    /// <summary>0 for a national team.</summary>
    public short ClubId { get; set; }

    public List<int> players { get; set; } = [];

    public SquadActivity SquadActivity { get; set; } = new();

    public Club Club => Game.GetInstance().g_ClubData[ClubId];

    public int Count => players.Count;

    public int this[int index] => players[index];

    public List<PlayerData> playerData => players.ConvertAll(Game.playerData);

    public void AddPlayer(int playerid, eSquadAction action)
    {
        Debug.Assert(Game.GetInstance().g_PlayerData.ContainsKey(playerid), "Trying to add a non-existent player");
        if (players.Contains(playerid))
            return;
        players.Add(playerid);
        OnPlayerAdded?.Invoke(playerid, TeamId(playerid));
        Sort();
    }

    public void RemovePlayer(int playerid, eSquadAction action)
    {
        if (!players.Remove(playerid))
            return;
        OnPlayerRemoved?.Invoke(playerid, TeamId(playerid));
        Sort();
    }

    public long TotalValue => playerData.Sum(player => (long)player.Value);

    /// <summary>By cached rating, weakest first; of equal players the one with the higher id first.</summary>
    public void Sort()
    {
        var career = Game.GetInstance().g_PlayerData;
        players.StableSort((a, b) =>
        {
            int byRating = Rating(a).CompareTo(Rating(b));
            return byRating != 0 ? byRating : b.CompareTo(a);
        });

        byte Rating(int id) => career.TryGetValue(id, out var player) ? player.CacheRating : (byte)0;
    }

    private int TeamId(int playerid) => SquadMode == GameMode.Club ? ClubId : Game.playerData(playerid).CountryDataID;
}
