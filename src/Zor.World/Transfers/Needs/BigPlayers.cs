namespace Zor.World;

/// <summary>The best players of the year, who move between the greatest clubs in the middle of a transfer window.</summary>
public sealed class BigPlayers
{
    private const int LowestTier = 4;
    private const int MostBids = 6;

    private readonly InterestedUnmanagedClubsForPlayer interested = new() { ThinksLater = true };

    public PlayerIdList PlayersList { get; } = new();

    /// <summary>The year of the present list; 0 before the first day of transfers.</summary>
    public int PlayersYear { get; set; }

    /// <summary>Draws up the list once a year.</summary>
    public void SetupBigPlayers()
    {
        var game = Game.GetInstance();
        if (PlayersYear >= game.CurrentDate.Year)
            return;
        PlayersYear = game.CurrentDate.Year;
        PlayersList.Clear();
        foreach (var player in game.g_PlayerData.Values)
            if (player.IsSuitableBigPlayer)
                PlayersList.Add(player.Id, false);
    }

    public void TryProcess(int assocId, List<short> potentialClubs)
    {
        if (Game.GetInstance().g_association[assocId].IsBigPlayerBidPeriod)
            Process(potentialClubs);
    }

    /// <summary>
    /// Finds clubs that would bid for the listed players, until some have a bid. Players who are too good for their clubs come first.
    /// </summary>
    public void Process(List<short> potentialClubs)
    {
        var clubs = potentialClubs.FindAll(id => Game.clubData(id)!.transferTier < LowestTier);
        PlayersList.Shuffle();
        int bids = 0;
        var stars = PlayersList.List.ConvertAll(Game.playerData).ToLookup(player => player.IsTransferWanted);
        foreach (var player in stars[true].Concat(stars[false]))
        {
            if (!player.IsEligibleForTransferBids || !player.CanTransfer || !PlayersSuitableForClub.ShouldBidForUserPlayer(player))
                continue;
            interested.Process(player, 0, false, clubs);
            if (interested.TryTransferBigPlayer() && ++bids == MostBids)
                return;
        }
    }

    public void RemovePlayer(int playerId) => PlayersList.Remove(playerId);
}
