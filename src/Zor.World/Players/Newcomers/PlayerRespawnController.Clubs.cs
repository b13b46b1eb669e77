namespace Zor.World;

public static partial class PlayerRespawnController
{
    private const int SmallSquad = 22;

    /// <summary>Finds a club for a new player and moves him there; false when no club is simulated in his part of the world.</summary>
    public static bool PickClubForRespawn(PlayerData player)
    {
        var candidates = Game.PlayerRespawnClubManager.SuitableClubsForRespawn(player);
        candidates.Remove(World.Game.GetCurrentUserClubID());
        int seed = Game.Random.GetSeed();
        Game.Random.SetSeed(unchecked(player.PlayerSeed * 1234) % Constants.MAX_SEED);
        candidates.Shuffle();
        Game.Random.SetSeed(seed);
        if ((FindClubInNeed(player) ?? ChooseClub(player, candidates)) is not { } club)
            return false;
        new TransferPlayer { PlayerId = player.Id }.TransferRespawnToClub(club.ID);
        return true;
    }

    /// <summary>
    /// The club of his country with the smallest squad, if any is too small. Clubs whose league is not simulated buy nobody, and depend on
    /// new players.
    /// </summary>
    private static Club? FindClubInNeed(PlayerData player) =>
        Game
            .g_ClubData.Values.Where(club =>
                club.AssociationID == player.CountryDataID
                && !club.IsUserManaged
                && club.squad.Count <= SmallSquad
                && club.TransferTier.RespawnIsSuitable(player, club)
            )
            .MinBy(club => club.squad.Count);

    /// <summary>The first suitable club that lacks young players, else the suitable one with the most room, else any club.</summary>
    private static Club? ChooseClub(PlayerData player, List<short> candidates)
    {
        Club? choice = null;
        bool choiceFits = false;
        foreach (short id in candidates)
        {
            var club = World.Game.clubData(id)!;
            bool fits = club.TransferTier.RespawnIsSuitable(player, club);
            if (choice == null)
                (choice, choiceFits) = (club, fits);
            else if (!fits)
                continue;
            else if (!choiceFits || club.squad.CapacityForTransferTier > choice.squad.CapacityForTransferTier)
                (choice, choiceFits) = (club, true);
            if (fits && club.squad.Under21ActualCount < club.TransferTier.SquadComposition.SquadU21Composition.AverageCount.Calculate)
                return club;
        }
        return choice;
    }
}
