using System.Runtime.InteropServices;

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

    private readonly SortableClubPlayerList sortable = new();

    public PlayerSquad(GameMode mode)
    {
        SquadMode = mode;
        ranking = new SquadFigure<List<(PlayerData, int)>>(this, RankByDisplayRating);
    }

    /// <summary>Raised with the player and his team.</summary>
    public static event Action<int, int>? OnPlayerAdded;

    /// <summary>Raised with the player and his team.</summary>
    public static event Action<int, int>? OnPlayerRemoved;

    public GameMode SquadMode { get; }

    /// <summary>0 for a national team.</summary>
    public short ClubId { get; set; }

    public List<int> players
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    } = [];

    /// <summary>Counts the changes of the squad, so that its figures are worked out again after each of them.</summary>
    public int Version { get; private set; }

    public SquadActivity SquadActivity { get; set; } = new();

    public Club Club => Game.GetInstance().g_ClubData[ClubId];

    public int Count => players.Count;

    public int this[int index] => players[index];

    /// <summary>A new list, which the caller may change.</summary>
    public List<PlayerData> playerData
    {
        get
        {
            List<PlayerData> records = [];
            CollectionsMarshal.SetCount(records, players.Count);
            var places = CollectionsMarshal.AsSpan(records);
            for (int i = 0; i < places.Length; i++)
                places[i] = Game.playerData(players[i]);
            records.Fetch(player => player.Id ^ player.ClubId ^ player.CacheRating);
            return records;
        }
    }

    public void AddPlayer(int playerid, eSquadAction action)
    {
        Debug.Assert(Game.GetInstance().g_PlayerData.ContainsKey(playerid), "Trying to add a non-existent player");
        if (players.Contains(playerid))
            return;
        players.Add(playerid);
        SquadActivity.Add(action);
        Changed();
        OnPlayerAdded?.Invoke(playerid, TeamId(playerid));
        Sort();
    }

    public void RemovePlayer(int playerid, eSquadAction action)
    {
        if (!players.Remove(playerid))
            return;
        SquadActivity.Add(action);
        Changed();
        OnPlayerRemoved?.Invoke(playerid, TeamId(playerid));
        Sort();
    }

    public void PlayerReturnFromLoan(int playerId) => AddPlayer(playerId, eSquadAction.LoanComplete);

    public void Changed() => Version++;

    public void Sort() => ClubPlayerSort.Sort(this);

    /// <summary>
    /// The ids in squad order. Every call returns the same list, so the caller must be done with it before the next call.
    /// </summary>
    public SortableClubPlayerList GetPlayersAsSortableListStatic()
    {
        sortable.Clear();
        players.ForEach(sortable.Add);
        return sortable;
    }

    /// <summary>Counts without making a list, because clubs need such numbers all the time.</summary>
    private int CountWhere(Predicate<PlayerData> counts)
    {
        int count = 0;
        foreach (int id in players)
            if (counts(Game.playerData(id)))
                count++;
        return count;
    }

    private int TeamId(int playerid) => SquadMode == GameMode.Club ? ClubId : Game.playerData(playerid).CountryDataID;
}
