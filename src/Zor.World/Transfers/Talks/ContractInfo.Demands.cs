namespace Zor.World;

/// <remarks>What a player demands, and how he answers an offer.</remarks>
public partial class ContractInfo
{
    /// <summary>A player who wants to leave only stays for this many times the wage that he would otherwise accept.</summary>
    public const int PriceOfStaying = 2;

    private const int PatientOffers = 4;

    /// <summary>The terms with which talks with the user begin; null when no contract fits the player's age.</summary>
    public static ContractInfo? GetDefaultNewContractDemands(PlayerData playerData)
    {
        if (playerData.MaximumContractOfferLength < playerData.MinimumContractOfferLength)
            return null;
        var terms = new ContractInfo();
        RecalculateContract(playerData, terms, playerData.FirstOfferedLength);
        var available = PlayerSquadStatus.GetAvailableSquadStatuses(playerData, PlayerSquadStatus.Mode.TransferBid);
        var expected = playerData.GetExpectedSquadStatusForClub(Game.GetCurrentUserClubID());
        terms.SquadStatus = available.Contains(expected) ? expected : available[^1];
        return terms;
    }

    /// <summary>Changes the length, and with it the wage that he demands: a longer contract costs more each week.</summary>
    public static void RecalculateContract(PlayerData playerData, ContractInfo contractObj, int contractLength)
    {
        contractObj.DemandedWages = playerData.GetLeastWageOfUser(contractLength);
        contractObj.ContractLength = (byte)contractLength;
    }

    /// <summary>Sets the player's answer to the terms of a club that the user does not manage.</summary>
    public void ConsiderWage() =>
        RejectionReason =
            Wage >= DemandedWages ? eContractRejectReason.Accepted
            : IsInsult ? eContractRejectReason.Insulted
            : NegotiationCount >= PatientOffers ? eContractRejectReason.Negotiations
            : eContractRejectReason.Wages;

    /// <summary>The player's answer to the wage that the user offers.</summary>
    public eContractRejectReason WillAcceptWage(bool isTransferWanted) =>
        IsInsult ? eContractRejectReason.Insulted
        : Wage < DemandedWages || isTransferWanted && Wage < (long)PriceOfStaying * DemandedWages ? eContractRejectReason.Wages
        : eContractRejectReason.Accepted;

    private bool IsInsult => DemandedWages * 0.5 >= Wage;
}
