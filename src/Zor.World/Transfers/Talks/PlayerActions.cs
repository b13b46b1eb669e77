namespace Zor.World;

/// <summary>What the user can do with a player.</summary>
public enum PlayerActions
{
    AddToTransferList = 0,
    RemoveFromTransferList = 1,
    AddToLoanList = 2,
    RemoveFromLoanList = 3,
    ReleasePlayer = 4,
    ScoutPlayer = 5,
    AddToShortlist = 6,
    RemoveFromShortlist = 7,
    MakeContractOffer = 8,
    MakeTransferBid = 9,
    MakeLoanBid = 10,
    MoveToReserve = 11,
    MoveToFirst = 12,
    RespondToBid = 13,
    RecallFromLoan = 14,
    WithdrawBid = 15,
    GetCoachReport = 16,
    OfferNewContract = 17,
    WithdrawContract = 18,
    TerminateLoan = 19,
    OfferPreContract = 20,
    ComparePlayer = 21,
    InternationalCallUp = 22,
}
