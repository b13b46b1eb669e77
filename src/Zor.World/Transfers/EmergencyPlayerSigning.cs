namespace Zor.World;

/// <summary>Gets a player to a club that lacks one, at once.</summary>
public static class EmergencyPlayerSigning
{
    /// <summary>The best free agent who would come, else a bought player, else a new one.</summary>
    /// <param name="gap">What the club lacks, for the user to read.</param>
    public static int TrySignPlayer(Club club, PlayerPosition position, SquadGap gap = default)
    {
        var market = TransfersController.GetInstance();
        // Keepers are asked for only where one is missing.
        var candidates = market.UnattachedPlayerManager.freeAgentManager.SuitablePlayersForClub(
            club,
            position | PlayerPosition.AnyOutField
        );
        candidates.Shuffle();
        var inProgress = market.TransfersInProgressList;
        foreach (int id in candidates.OrderByDescending(id => Game.playerData(id).RatingQuick))
        {
            var player = Game.playerData(id);
            if (inProgress.Contains(id) || player.IsOnShortList || (player.PreferredPosition & (int)position) == 0)
                continue;
            // Whom the user has let go stays away.
            if (club.IsUserManaged && player.PreviousClubs is [.., var last] && last == club.ID)
                continue;
            UnattachedPlayerManager.SignFreeAgentForClub(id, club);
            if (club.IsUserManaged)
                MessageManager.ChairmanSignsPlayer(id, gap.Kind, gap.Number, gap.Wanted);
            return id;
        }
        // The user spends his money himself.
        int bought = club.IsTransferWindowOpen && !club.IsUserManaged ? market.TryBuyAPlayer(club, position) : 0;
        // A bid for a star is not yet a player.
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
