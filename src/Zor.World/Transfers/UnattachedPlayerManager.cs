namespace Zor.World;

/// <summary>How clubs that the user does not manage sign free agents.</summary>
public sealed class UnattachedPlayerManager
{
    private const int SmallSquad = 22;
    private const int MostPlayersAboveUsual = 4;

    public FreeAgentManager freeAgentManager { get; } = new();

    private static TransfersController Market => TransfersController.GetInstance();

    public bool IsFreeAgent(int playerId) => freeAgentManager.allFreeAgentsList.ContainsKey(playerId);

    /// <summary>The minimum date for somebody whom nobody has registered.</summary>
    public DateTime FreeSince(int playerId) =>
        freeAgentManager.allFreeAgentsList.GetValueOrDefault(playerId)?.DateAdded ?? DateTime.MinValue;

    public void RemovePlayer(int playerId) => freeAgentManager.Remove(playerId);

    public void RebuildLists() => freeAgentManager.RebuildList();

    public void GivePlayersToSmallSquads(Club clubData)
    {
        EmergencyPlayerSigning.TrySignPlayer(clubData, PlayerPosition.AnyOutField);
        TrySignFromList(
            freeAgentManager.SuitablePlayersForClub(clubData, PlayerPosition.AnyOutField),
            clubData,
            PlayerPosition.AnyOutField
        );
    }

    /// <summary>Signs one after another until the squad is no longer small.</summary>
    public void TrySignFromList(List<int> list, Club clubData, PlayerPosition playerPosition)
    {
        var inProgress = Market.TransfersInProgressList;
        foreach (int id in list)
        {
            if (clubData.squad.Count > SmallSquad)
                return;
            var player = Game.playerData(id);
            if ((player.Position & (int)playerPosition) != 0 && !player.HasPlayedForClub(clubData.ID) && !inProgress.Contains(id))
                SignFreeAgentForClub(id, clubData);
        }
    }

    /// <summary>A club that lacks players looks among those without a club first. It has just worked out whom it lacks.</summary>
    /// <returns>Who was signed, 0 for nobody.</returns>
    public int TrySignPlayer(Club clubData, PlayerPosition playerPosition)
    {
        var bands = clubData.profile.RequiredBands!;
        if (bands.NumberPlayersRequired < 1 || clubData.RemainingSquadCapacity > MostPlayersAboveUsual)
            return 0;
        var inProgress = Market.TransfersInProgressList;
        foreach (int id in freeAgentManager.SuitablePlayersForClub(clubData, playerPosition))
        {
            var player = Game.playerData(id);
            if (
                inProgress.Contains(id)
                || !clubData.squad.NeedsPosition(player.PrimaryRole)
                    && !(player.IsGoalKeeper && bands.NeedsKeeper(RatingBandingGroup.getPlayerRatingBandingId(player.RatingQuick)))
                    && !RandomChanceShouldSignFreeAgent(clubData.profile.SquadSizeDifference)
                || !IsOfRightAge(player, clubData)
            )
                continue;
            SignFreeAgentForClub(id, clubData);
            return id;
        }
        return 0;
    }

    public static void SignFreeAgentForClub(int playerId, Club clubData) =>
        new TransferPlayer { Type = eType.FreeAgent, ClubBidFromId = clubData.ID }.MakeUnmanagedClubOfferForFreeAgent(playerId);

    /// <summary>A rare whim, rarer in a squad that has grown.</summary>
    public static bool RandomChanceShouldSignFreeAgent(int squadSizeDifference) =>
        Game.GetInstance().Random.GetRand(0, squadSizeDifference < 0 ? 400 : 200) < 10;

    /// <summary>The young and the old only sign at home.</summary>
    private static bool IsOfRightAge(PlayerData player, Club club) =>
        player.Age switch
        {
            < 22 => player.CountryDataID == club.AssociationID,
            < 33 => true,
            _ => player.CountryDataID == club.AssociationID && player.PreviousClub?.AssociationID == club.AssociationID,
        };
}
