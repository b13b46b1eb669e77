namespace Zor.World;

/// <remarks>What his club wants for him.</remarks>
public partial class PlayerData
{
    /// <summary>What a bid must reach: more than he is worth for whom the club needs, less for whom it wants to sell.</summary>
    /// <param name="fixSeed">Whether it is always the same for him, or drawn anew.</param>
    public int RequiredTransferBidAmount(bool fixSeed)
    {
        Debug.Assert(HasClub, "No club for bid amount!!!");
        var (least, most) = AskingRange();
        var random = fixSeed ? new RNG(PlayerSeed) : Game.GetInstance().Random;
        int draw = random.GetRand(1, 100);
        return MonetaryHelpers.RoundMonetaryValue((least + (most - least) * draw / 100f) * Value);
    }

    private (float Least, float Most) AskingRange()
    {
        bool isListed = IsTransferListed;
        if (IsTransferBanned && !isListed)
            return (2.5f, 3f);
        if ((int)Contract.RemainingDays < 366)
            return (0.55f, 0.8f);
        bool isImportant = ClubData?.IsAmongBest(this, 5) == true;
        return (isImportant, isListed) switch
        {
            (true, true) => (1.1f, 1.4f),
            (true, false) => (1.3f, 1.5f),
            (false, true) => (0.65f, 0.85f),
            (false, false) => (1.1f, 1.35f),
        };
    }
}
