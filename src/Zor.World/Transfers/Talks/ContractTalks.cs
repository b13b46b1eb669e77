namespace Zor.World;

/// <summary>
/// Contract talks between the user and a player. Every offer costs some of his patience; when it runs out, the talks are over.
/// </summary>
public sealed class ContractTalks
{
    private const double LeastDemand = 1.1;
    private const double HighestDemand = 1.25;
    private const int DemandStep = 100;
    private const int SmallDemandStep = 10;
    private const int MaxWageModifier = 3;

    private readonly PlayerData player;

    private ContractTalks(PlayerData player, ContractInfo terms)
    {
        (this.player, Terms) = (player, terms);
        bool isOwn = player.IsOwnedByManagedClub;
        Mode = isOwn ? PlayerSquadStatus.Mode.OwnPlayer : PlayerSquadStatus.Mode.TransferBid;
        terms.SigningFee = SigningFeeFor(player);
        Patience = new PlayerPatience(terms, isOwn && player.HasNonWageConcern, isOwn && !player.WillPlayerRenewContract());
        HighestWage = terms.DemandedWages * MaxWageModifier * AppState.CurrencyConversionRate;
        WantedStatus = terms.SquadStatus;
        WantedLength = terms.ContractLength;
        Statuses = PlayerSquadStatus.GetAvailableSquadStatuses(player, Mode);
        // If he already has a better squad status, the offer begins with that one.
        bool hasBetter = player.IsAtUserClub && PlayerSquadStatus.Compare(player.SquadStatus, terms.SquadStatus) > 0;
        SetStatus(hasBetter ? player.SquadStatus : terms.SquadStatus);
    }

    public PlayerSquadStatus.Mode Mode { get; }

    /// <summary>The terms that are being discussed.</summary>
    public ContractInfo Terms { get; }

    public PlayerPatience Patience { get; }

    public ePlayerSquadStatus WantedStatus { get; }

    public int WantedLength { get; }

    public IReadOnlyList<ePlayerSquadStatus> Statuses { get; }

    public int ShortestLength => player.MinimumContractOfferLength;

    public int LongestLength => player.MaximumContractOfferLength;

    /// <summary>When a contract with these terms would end.</summary>
    public DateTime LastDay => PlayerContract.ConvertContractYearsToDate(Terms.ContractLength, -1);

    /// <summary>The weekly wage that the user offers, in his currency.</summary>
    public double OfferedWage { get; private set; }

    /// <summary>The highest wage that can be offered, in the user's currency.</summary>
    public double HighestWage { get; }

    /// <summary>The player's answer to the last offer.</summary>
    public eContractRejectReason LastAnswer { get; private set; }

    /// <summary>The wage that he asks for.</summary>
    public int WantedWage => WishOf(player, Terms.DemandedWages);

    /// <summary>The transfer fee on which the clubs have agreed; 0 for the user's own players and those without a club.</summary>
    public int TransferFee => FeeFor(player);

    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>The text for a user whose club cannot pay what the player's signature costs at once; null when it can.</summary>
    public static TextKey? FindLackOfMoney(PlayerData player) =>
        Game.CurrentUserClub!.CanPay((double)FeeFor(player) + SigningFeeFor(player)) ? null : "contract-too-dear";

    /// <summary>
    /// The wage that a player asks for. It is a little more than he would accept, by a factor that is always the same for him, but no more
    /// than he has asked for in a letter.
    /// </summary>
    public static int WishOf(PlayerData player, int least)
    {
        double wish = new RNG(Game.GetInstance().Seed + player.Id).GetRand(least * LeastDemand, least * HighestDemand);
        // Low wages are rounded up in small steps, so that he never asks for less than he would accept.
        int step = least < DemandStep * SmallDemandStep ? SmallDemandStep : DemandStep;
        int wanted = step == SmallDemandStep ? MonetaryHelpers.toNearestUp(wish, step) : MonetaryHelpers.toNearest(wish, step);
        return ConcernContractWageEvent.NamedBy(player) is { } named
            ? Math.Min(wanted, Math.Max(named, MonetaryHelpers.toNearestUp(least, step)))
            : wanted;
    }

    /// <summary>Begins talks; null when no contract fits his age, or when he is about to retire.</summary>
    public static ContractTalks? Open(PlayerData player) =>
        !(player.IsOwnedByManagedClub && player.IsRetiring) && ContractInfo.GetDefaultNewContractDemands(player) is { } terms
            ? new(player, terms)
            : null;

    public void SetStatus(ePlayerSquadStatus status)
    {
        Terms.SquadStatus = status;
        Patience.OnSquadStatusChanged(status);
    }

    /// <summary>Sets the length of the contract. A longer one costs more each week.</summary>
    public void SetLength(int years)
    {
        ContractInfo.RecalculateContract(player, Terms, years);
        Patience.OnContractLengthChanged(years);
        Patience.OnWageDemandChanged(Terms.DemandedWages);
    }

    public void SetWage(double wage)
    {
        OfferedWage = wage;
        Patience.OnWageOfferChanged((int)(wage / AppState.CurrencyConversionRate));
    }

    /// <summary>Makes the offer to the player.</summary>
    public TalksResult Submit()
    {
        Patience.CalculatePatience();
        var bid = Market.ConfirmContractOffer(new Negotiation(player, Terms, OfferedWage));
        LastAnswer = bid.TryAcceptContractOffer();
        if (LastAnswer == eContractRejectReason.Accepted)
        {
            if (bid.Processed == eBidStatus.InsufficientFunds)
            {
                BreakOff();
                return TalksResult.NoMoney;
            }
            Messages.DeleteContractMessagesForPlayer(player.Id);
            return TalksResult.Signed;
        }
        if (LastAnswer != eContractRejectReason.Insulted && !Patience.PatienceHasRunOut)
            return TalksResult.GoOn;
        BreakOff();
        return TalksResult.BrokenOff;
    }

    /// <summary>Ends the talks without a contract. The transfer fee on which the clubs had agreed is no longer valid.</summary>
    public void BreakOff()
    {
        Messages.DeleteContractMessagesForPlayer(player.Id);
        Market.TransferBidManager.RemoveBidFromClub(Game.GetCurrentUserClubID(), player.Id);
    }

    private static int SigningFeeFor(PlayerData player) => (int)player.CalculateTotalSigningFee(Game.GetCurrentUserClubID());

    private static int FeeFor(PlayerData player) =>
        player.IsOwnedByManagedClub ? 0 : Market.TransferBidManager.GetTransferBid(Game.GetCurrentUserClubID(), player.Id)?.Amount ?? 0;
}
