namespace Zor.World;

/// <remarks>Costs of a transfer or a new contract beside the transfer fee.</remarks>
public partial class PlayerData
{
    private const int ValueOfAnAgentPoint = 2_000_000;
    private const int OldestWithCompensation = 23;

    public int LoanOptionToBuyFee => IsLoanOptionToBuyCandidate ? MonetaryHelpers.RoundMonetaryValue(Value) : 0;
    public int LoanTerminationCost => LoanWeeksRemaining * PaidWage / 2;

    /// <summary>The signing fee that the player wants.</summary>
    public float CalculatePlayerSigningFee(short toClubId)
    {
        float fee = SigningShare(toClubId) * Value;
        if (Game.IsUserClub(toClubId))
            fee = (float)UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.TransferNegotiator, fee);
        return MonetaryHelpers.RoundMonetaryValue(fee);
    }

    /// <summary>The compensation that a young player's former clubs get when he signs without a transfer fee.</summary>
    public int CalculatePlayerCompensationFee() =>
        MonetaryHelpers.RoundMonetaryValue(IsFreeAgent && Age <= OldestWithCompensation ? Value * 0.2 : 0);

    public float CalculateTotalSigningFee(short toClubId) => CalculatePlayerSigningFee(toClubId) + CalculatePlayerCompensationFee();

    /// <summary>The fee of his agent, in credits. It is lower for a club that the player is less eager to join.</summary>
    public int CalculateAgentFee()
    {
        int fee = (int)Math.Round(Math.Pow(Value / ValueOfAnAgentPoint, AgentFeeAlgorithmPower));
        if (fee >= 2 && RatingForClub(Game.GetCurrentUserClubID()) < PlayerTalkToClubRequiredScore)
            fee /= 2;
        return Math.Max(fee, 1);
    }

    private float SigningShare(short toClubId)
    {
        if (IsFreeAgent)
            return Age < 23 ? 0.1f : 0.25f;
        if (toClubId != ClubId)
            return 0.1f;
        var random = new RNG(PlayerSeed);
        return (float)(GetRating() > ClubData!.AverageRating ? random.GetRand(0.05, 0.1) : random.GetRand(0.025, 0.05));
    }
}
