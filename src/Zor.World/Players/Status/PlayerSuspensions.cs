namespace Zor.World;

/// <summary>The cards and bans of a tournament of national teams.</summary>
public partial class PlayerSuspensions
{
    /// <summary>How many matches each player still has to miss. Players without an entry may play.</summary>
    public OrderedDictionary<int, int> MatchBan { get; set; } = [];

    /// <summary>Yellow cards that have not yet led to a ban.</summary>
    public OrderedDictionary<int, int> YellowCards { get; set; } = [];

    public PlayerSuspensionsConfig Config { get; set; } = new();

    public void Configure(PlayerSuspensionsConfig config) => Config = config;

    public bool IsPlayerSuspended(int playerId) => MatchBan.ContainsKey(playerId);

    public int MatchBanCount(int playerID) => MatchBan.GetValueOrDefault(playerID);

    public void AddRedCardBan(int playerId) => AddBan(playerId, Config.RedCardBanLength);

    public void AddTwoYellowCardInMatchBan(int playerId) => AddBan(playerId, Config.TwoYellowCardInMatchBanLength);

    /// <summary>Adds a ban, after one that is still running.</summary>
    public void AddBan(int playerId, int length) => MatchBan[playerId] = MatchBanCount(playerId) + length;

    public void AddYellowCard(int playerId)
    {
        int cards = YellowCards.GetValueOrDefault(playerId) + 1;
        if (cards < Config.NumYellowCardsForBan)
        {
            YellowCards[playerId] = cards;
            return;
        }
        YellowCards.Remove(playerId);
        AddBan(playerId, Config.YellowCardsBanLength);
    }

    public void ReduceMatchBans(List<int> players) => players.ForEach(ReduceMatchBans);

    /// <summary>Counts one match of a ban as served.</summary>
    public void ReduceMatchBans(int playerID) => MatchBans.Serve(MatchBan, playerID);

    public void ResetYellowCards() => YellowCards.Clear();

    public void ResetYellowCardsAndBans()
    {
        ResetYellowCards();
        MatchBan.Clear();
    }
}
