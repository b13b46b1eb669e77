namespace Zor.World;

public partial class Game
{
    private ActivePlayers? activePlayers;
    private NamesakeIds? namesakeIds;

    public ActivePlayers ActivePlayers => activePlayers ??= new ActivePlayers(this);

    /// <summary>When the user is warned next of contracts that end; see <see cref="Player.NextContractExpiryWarningDate"/>.</summary>
    public DateTime NextContractExpiryWarningDate { get; set; }

    /// <summary>What the world began with, so that newcomers keep its shape.</summary>
    public PlayerRespawnProfile g_player_respawnprofile { get; set; } = new();

    public NamesakeIds NamesakeIds => namesakeIds ??= new NamesakeIds(this);

    public PlayerRespawnClubManager PlayerRespawnClubManager { get; set; } = new();
}
