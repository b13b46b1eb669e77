namespace Zor.World;

public partial class Game
{
    private ActivePlayers? activePlayers;
    private NamesakeIds? namesakeIds;

    public ActivePlayers ActivePlayers => activePlayers ??= new ActivePlayers(this);

    /// <summary>When the user is next warned of contracts that end soon; see <see cref="Player.NextContractExpiryWarningDate"/>.</summary>
    public DateTime NextContractExpiryWarningDate { get; set; }

    /// <summary>
    /// The nationalities and talents with which the world began. New players are created so that these shares stay the same.
    /// </summary>
    public PlayerRespawnProfile g_player_respawnprofile { get; set; } = new();

    public NamesakeIds NamesakeIds => namesakeIds ??= new NamesakeIds(this);

    public PlayerRespawnClubManager PlayerRespawnClubManager { get; set; } = new();
}
