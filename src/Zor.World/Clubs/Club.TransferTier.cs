namespace Zor.World;

public partial class Club
{
    private const int TopRespawnClubs = 5;

    /// <summary>The number of the club's tier; the lower it is, the richer the club.</summary>
    public byte transferTier
    {
        get => unchecked((byte)BaseTier);
        set => BaseTier = value;
    }

    public TransferTier TransferTier => Market.TransferTierList.list[transferTier];

    public TransferTier TransferTierData => Market.TransferTierList.Tier(transferTier);

    /// <summary>A potential for a newcomer of a club like this.</summary>
    public byte RandomRespawnPotential => TransferTier.RandomPotential;

    /// <summary>By how many players the squad has grown since the career began.</summary>
    public int RemainingSquadCapacity => squad.Count - profile.OriginalProfile.NumPlayers;

    /// <summary>Whether the best newcomers may begin here.</summary>
    public bool IsClubForTopRespawns =>
        League.IsTopDivision
        && (Archetype is not (ClubArchetype.Founders or ClubArchetype.Generic) || League.IsAmongTopRated(this, TopRespawnClubs));

    /// <summary>Puts the club into the tier that its squad's value earns.</summary>
    public void CalculateTransferTier() =>
        transferTier = Market.TransferTierList.CalculateTier((int)Math.Min(squad.TotalValue, int.MaxValue));

    /// <summary>1 when this club stands in the richer tier, -1 when the other one does.</summary>
    public short CompareWithClub(Club compareClub) => (short)Math.Sign(compareClub.transferTier - transferTier);
}
