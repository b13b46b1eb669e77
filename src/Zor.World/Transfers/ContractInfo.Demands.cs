namespace Zor.World;

/// <remarks>What a player asks for, and what he says to less.</remarks>
public partial class ContractInfo
{
    /// <summary>Who wants to leave stays only for so many times his demand.</summary>
    public const int PriceOfStaying = 2;

    private const int PatientOffers = 4;

    /// <summary>From where the talks with the user begin; null when no contract fits the player's age.</summary>
    public static ContractInfo? GetDefaultNewContractDemands(PlayerData playerData)
    {
        if (playerData.MaximumContractOfferLength < playerData.MinimumContractOfferLength)
            return null;
        var terms = new ContractInfo();
        RecalculateContract(playerData, terms, (int)playerData.CalculateExpectedNewContractLength(playerData.IsOwnedByManagedClub));
        var available = PlayerSquadStatus.GetAvailableSquadStatuses(playerData, PlayerSquadStatus.Mode.TransferBid);
        var expected = playerData.GetExpectedSquadStatusForClub(Game.GetCurrentUserClubID());
        terms.SquadStatus = available.Contains(expected) ? expected : available[^1];
        return terms;
    }

    /// <summary>A longer contract costs more a week.</summary>
    public static void RecalculateContract(PlayerData playerData, ContractInfo contractObj, int contractLength)
    {
        contractObj.DemandedWages = playerData.GetLeastWageOfUser(contractLength);
        contractObj.ContractLength = (byte)contractLength;
    }

    /// <summary>Weighs the terms of a club that the user does not manage.</summary>
    public void ConsiderWage() =>
        RejectionReason =
            Wage >= DemandedWages ? eContractRejectReason.Accepted
            : IsInsult ? eContractRejectReason.Insulted
            : NegotiationCount >= PatientOffers ? eContractRejectReason.Negotiations
            : eContractRejectReason.Wages;

    /// <summary>What he says to the user's offer.</summary>
    public eContractRejectReason WillAcceptWage(bool isTransferWanted) =>
        IsInsult ? eContractRejectReason.Insulted
        : Wage < DemandedWages || isTransferWanted && Wage < (long)PriceOfStaying * DemandedWages ? eContractRejectReason.Wages
        : eContractRejectReason.Accepted;

    private bool IsInsult => DemandedWages * 0.5 >= Wage;
}
