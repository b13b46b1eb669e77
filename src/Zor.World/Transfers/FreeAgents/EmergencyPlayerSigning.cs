namespace Zor.World;

/// <summary>Finds a player at once for a club that is short of players.</summary>
public static class EmergencyPlayerSigning
{
    /// <summary>
    /// Signs any suitable player without a club. If there is none, the club buys one, and otherwise a new player is created.
    /// </summary>
    /// <param name="gap">What the club lacks, for the message to the user.</param>
    public static int TrySignPlayer(Club club, PlayerPosition position, SquadGap gap = default)
    {
        var market = TransfersController.GetInstance();
        // The search includes outfield players in any case. Goalkeepers are only included if one is needed.
        var candidates = market.UnattachedPlayerManager.freeAgentManager.SuitablePlayersForClub(
            club,
            position | PlayerPosition.AnyOutField
        );
        candidates.Shuffle();
        var inProgress = market.TransfersInProgressList;
        foreach (int id in candidates)
        {
            var player = Game.playerData(id);
            if (inProgress.Contains(id) || player.IsOnShortList || (player.PreferredPosition & (int)position) == 0)
                continue;
            // A player whom the user has released does not come back like this.
            if (club.IsUserManaged && player.PreviousClubs is [.., var last] && last == club.ID)
                continue;
            UnattachedPlayerManager.SignFreeAgentForClub(id, club);
            if (club.IsUserManaged)
                MessageManager.ChairmanSignsPlayer(id, gap);
            return id;
        }
        // Only other clubs buy a player here; the user decides himself how to spend his money.
        int bought = club.IsTransferWindowOpen && !club.IsUserManaged ? market.TryBuyAPlayer(club, position) : 0;
        // For stars the club has only made a bid, so it still needs a player.
        return bought != 0 && Game.playerData(bought).ClubId == club.ID ? bought : GenerateRespawn(club, position, gap);
    }

    public static int GenerateRespawn(Club club, PlayerPosition position, SquadGap gap = default)
    {
        int id =
            Game.CurrentUserClubData == club
                ? PlayerRespawnController.GiveRespawnToManagedClub(club.ID, (int)position, gap)
                : PlayerRespawnController.GiveRespawnToClub(club.ID, (int)position, club.RandomRespawnPotential);
        Debug.Assert(id > 0, "Failed to generate emergency respawn");
        return id;
    }
}
