namespace Zor.World;

public partial class TransferTier
{
    /// <summary>A free agent may be this much better than the players that clubs of the tier buy.</summary>
    private const int FreeAgentBonus = 3;

    /// <summary>The best clubs miss most men, who are away with their countries; they would else flood the world with talent.</summary>
    private const int MostInAHurry = 80;

    /// <summary>A potential for a boy whom such a club calls up because it is a man short: around that of its others, but no great talent.</summary>
    public byte RandomPotential
    {
        get
        {
            var random = Game.GetInstance().Random;
            int usual = (int)SquadComposition.SquadU21Composition.Potential.Calculate;
            int most = Math.Min(usual > MinimumPotential ? 2 * usual - MinimumPotential : MaximumPotential, MostInAHurry);
            most = Math.Max(most, MinimumPotential);
            return (byte)((random.Range(MinimumPotential, most) + random.Range(MinimumPotential, most)) / 2);
        }
    }

    /// <summary>Whether a club of the tier would buy him.</summary>
    public bool IsPlayerSuitableForClub(PlayerData playerData, Club clubData) =>
        Skill.IsInRange(playerData.CacheRating)
        && Potential.IsInRange(playerData.GeneratedPotential)
        && CheckValueAndSquadCount(playerData, clubData)
        // Last, as the club's best side must be picked for it.
        && SquadComposition.IsPlayerSuitableForClub(playerData, clubData);

    public bool IsFreeAgentSuitableForClub(PlayerData playerData, Club clubData) =>
        Skill.IsInRange(playerData.CacheRating - FreeAgentBonus)
        && Potential.IsInRange(playerData.SupposedPotential - FreeAgentBonus)
        // He costs no fee, so his value keeps nobody from signing him.
        && HasRoomForAge(playerData.Age, clubData);

    /// <summary>Whether a new player may begin there; the best ones begin at clubs that make the most of them.</summary>
    public bool RespawnIsSuitable(PlayerData playerData, Club clubData) =>
        Potential.IsInRange(playerData.SupposedPotential)
        || playerData.SupposedPotential > MaximumPotential && clubData.IsClubForTopRespawns;

    /// <summary>Whether he is affordable, and young and old players have not become too many.</summary>
    public bool CheckValueAndSquadCount(PlayerData playerData, Club clubData) =>
        playerData.Value
            < playerData.Age switch
            {
                < 23 => Under23Value,
                < 30 => Under30Value,
                _ => Over29Value,
            }
        && HasRoomForAge(playerData.Age, clubData);

    private bool HasRoomForAge(int age, Club clubData) =>
        age switch
        {
            < 23 => clubData.squad.Under23Count < Under23Count,
            < 30 => true,
            _ => clubData.squad.Over30Count < Over30Count,
        };
}
