namespace Zor.World;

public partial class TransferTier
{
    /// <summary>By how many points a player without a club may be better than the players that clubs of the tier buy.</summary>
    private const int FreeAgentBonus = 3;

    /// <summary>
    /// The highest potential of players created in an emergency. The best clubs need most of them, when players are away with national
    /// teams; without a limit the world would get too many talents.
    /// </summary>
    private const int MostInAHurry = 80;

    /// <summary>
    /// Draws a potential for a player created in an emergency. It is near that of the tier's other young players, but never a great one.
    /// </summary>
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
        // This comes last, since it takes longest: the club's best team has to be chosen for it.
        && SquadComposition.IsPlayerSuitableForClub(playerData, clubData);

    public bool IsFreeAgentSuitableForClub(PlayerData playerData, Club clubData) =>
        Skill.IsInRange(playerData.CacheRating - FreeAgentBonus)
        && Potential.IsInRange(playerData.SupposedPotential - FreeAgentBonus)
        && CheckValueAndSquadCount(playerData, clubData);

    /// <summary>Whether a newly created player may join the club. The best ones join clubs that are good at developing talents.</summary>
    public bool RespawnIsSuitable(PlayerData playerData, Club clubData) =>
        Potential.IsInRange(playerData.SupposedPotential)
        || playerData.SupposedPotential > MaximumPotential && clubData.IsClubForTopRespawns;

    /// <summary>Whether the club can afford him, and does not have too many players of his age.</summary>
    public bool CheckValueAndSquadCount(PlayerData playerData, Club clubData) =>
        playerData.Value
            < playerData.Age switch
            {
                < 23 => Under23Value,
                < 30 => Under30Value,
                _ => Over29Value,
            }
        && playerData.Age switch
        {
            < 23 => clubData.squad.Under23Count < Under23Count,
            < 30 => true,
            _ => clubData.squad.Over30Count < Over30Count,
        };
}
