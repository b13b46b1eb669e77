namespace Zor.World;

/// <remarks>The price that his club asks for him.</remarks>
public partial class PlayerData
{
    /// <summary>
    /// The price that a bid must reach. It is above his value if the club needs him, and below it if the club wants to sell him.
    /// </summary>
    /// <param name="fixSeed">Whether the random part is always the same for him; else it is drawn again.</param>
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
