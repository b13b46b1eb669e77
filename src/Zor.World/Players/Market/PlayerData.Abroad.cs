namespace Zor.World;

public partial class PlayerData
{
    private const int HighestTierAbroad = 7;

    /// <summary>Whether he would go abroad: he already plays there, or he is good enough for it.</summary>
    public bool WillMoveOverseas => ClubData is { } club && (OverseasMoveAppropriate(club) || club.AssociationID != CountryDataID);

    /// <summary>Whether he is so good that clubs all over the world bid for him.</summary>
    public bool IsSuitableBigPlayer =>
        GeneratedPotential > 89 || HasClub && !IsAtUserClub && !IsTransferBanned && CacheRating > 90 && YearsToRetirement > 2 && Age < 32;

    public bool OverseasMoveAppropriate(Club clubData) =>
        clubData.transferTier <= HighestTierAbroad
        && Market.TransferTierList.RatingHighEnoughForOverseasBid(RatingQuick)
        && Age is >= 18 and <= 33;
}
