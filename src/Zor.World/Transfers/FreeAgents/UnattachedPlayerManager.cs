namespace Zor.World;

/// <summary>How clubs that the user does not manage sign players without a club.</summary>
public sealed class UnattachedPlayerManager
{
    private const int SmallSquad = 22;
    private const int MostPlayersAboveUsual = 4;

    public FreeAgentManager freeAgentManager { get; } = new();

    private static TransfersController Market => TransfersController.GetInstance();

    public bool IsFreeAgent(int playerId) => freeAgentManager.allFreeAgentsList.ContainsKey(playerId);

    /// <summary>Since when a player has had no club; the minimum date if he is not on the list.</summary>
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

    /// <summary>Signs players from a list until the squad is large enough.</summary>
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

    /// <summary>Signs a player without a club, if the club lacks players. What it lacks must have been worked out before.</summary>
    /// <returns>The player's id; 0 for none.</returns>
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

    /// <summary>A small chance that a club signs a player whom it does not need. It is smaller if the squad has grown.</summary>
    public static bool RandomChanceShouldSignFreeAgent(int squadSizeDifference) =>
        Game.GetInstance().Random.GetRand(0, squadSizeDifference < 0 ? 400 : 200) < 10;

    /// <summary>Whether the club signs players of his age: the young and the old must be from its own country.</summary>
    private static bool IsOfRightAge(PlayerData player, Club club) =>
        player.Age switch
        {
            < 22 => player.CountryDataID == club.AssociationID,
            < 33 => true,
            _ => player.CountryDataID == club.AssociationID && player.PreviousClub?.AssociationID == club.AssociationID,
        };
}
