/*
 * Keeps the number of active players per position in step with retirements and arrivals, and tops
 * up countries that have a national team. A retirement lowers the count first and then tests the
 * need, so the test sees the squad without that player.
 */
namespace Zor.World;

public partial class CountryData
{
    private const int LeastPlayers = 25;
    private const int LeastOutfieldPlayers = 22;
    private const int AgeOfReplacement = 21;

    /// <summary>Whether the country has enough players for a national team.</summary>
    public bool IsSquadAdequate =>
        !IsInternational
        || PositionCounts[(int)ePlayerPosition.Goalkeeper] >= MinimumPositionCounts[(int)ePlayerPosition.Goalkeeper]
            && OutfieldPlayerCount >= LeastOutfieldPlayers;

    /// <summary>
    /// A shortage in the totals makes a player of any role needed, even where that role has its
    /// minimum.
    /// </summary>
    public bool RequiresInternationalPlayer(ePlayerPosition role) =>
        IsInternational
        && (
            PositionCounts[(int)role] < MinimumPositionCounts[(int)role]
            || TotalPlayerCount < LeastPlayers
            || OutfieldPlayerCount < LeastOutfieldPlayers
        );

    /// <summary>Counts a retired player out. If his country needs him, a new adult player without a club takes his place.</summary>
    public void PlayerRetired(PlayerData playerData)
    {
        var role = playerData.PrimaryRole;
        Debug.Assert(PositionCounts[(int)role] > 0, $"{Name} had no {role} to lose");
        PositionCounts[(int)role]--;
        // With a minimum of 3 goalkeepers, going from 3 to 2 calls for a replacement, while 4 to 3
        // does so only if a total is short.
        if (!RequiresInternationalPlayer(role))
            return;
        int id = PlayerRespawnController.RespawnPlayer(
            playerData.Id,
            AgeOfReplacement,
            playerData.CountryDataID,
            RespawnReason.InternationalRetirement
        );
        TransfersController.GetInstance().UnattachedPlayerManager.freeAgentManager.Add(Game.playerData(id), 0);
    }

    public void PlayerRespawned(PlayerData playerData)
    {
        if (!playerData.IsRetired)
            PositionCounts[(int)playerData.PrimaryRole]++;
    }
}
