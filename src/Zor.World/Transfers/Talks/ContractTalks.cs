namespace Zor.World;

/// <summary>The user offers a player a contract. Every offer costs patience, and without patience the talks are over.</summary>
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
        terms.SigningFee = (int)player.CalculateTotalSigningFee(Game.GetCurrentUserClubID());
        Patience = new PlayerPatience(terms, isOwn && player.HasNonWageConcern, isOwn && !player.WillPlayerRenewContract());
        HighestWage = terms.DemandedWages * MaxWageModifier * AppState.CurrencyConversionRate;
        WantedStatus = terms.SquadStatus;
        WantedLength = terms.ContractLength;
        Statuses = PlayerSquadStatus.GetAvailableSquadStatuses(player, Mode);
        // A better one that he has already is not taken from him unasked.
        bool hasBetter = player.IsAtUserClub && PlayerSquadStatus.Compare(player.SquadStatus, terms.SquadStatus) > 0;
        SetStatus(hasBetter ? player.SquadStatus : terms.SquadStatus);
    }

    public PlayerSquadStatus.Mode Mode { get; }

    /// <summary>What is on the table.</summary>
    public ContractInfo Terms { get; }

    public PlayerPatience Patience { get; }

    public ePlayerSquadStatus WantedStatus { get; }

    public int WantedLength { get; }

    public IReadOnlyList<ePlayerSquadStatus> Statuses { get; }

    public int ShortestLength => player.MinimumContractOfferLength;

    public int LongestLength => player.MaximumContractOfferLength;

    /// <summary>When the contract on the table would end.</summary>
    public DateTime LastDay => PlayerContract.ConvertContractYearsToDate(Terms.ContractLength, -1);

    /// <summary>A week, in the user's own currency.</summary>
    public double OfferedWage { get; private set; }

    /// <summary>More than this nobody needs to offer; in the user's own currency.</summary>
    public double HighestWage { get; }

    /// <summary>Why he refused the last offer.</summary>
    public eContractRejectReason LastAnswer { get; private set; }

    /// <summary>The wage that he asks for: more than he would take, and always the same as long as he is worth the same.</summary>
    public int WantedWage
    {
        get
        {
            int wage = Terms.DemandedWages;
            double wish = new RNG(Game.GetInstance().Seed + player.Id).GetRand(wage * LeastDemand, wage * HighestDemand);
            // Never below what he would take, which matters where players earn little.
            return wage < DemandStep * SmallDemandStep
                ? MonetaryHelpers.toNearestUp(wish, SmallDemandStep)
                : MonetaryHelpers.toNearest(wish, DemandStep);
        }
    }

    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>Null when no contract fits his age, or when he ends his career here.</summary>
    public static ContractTalks? Open(PlayerData player) =>
        !(player.IsOwnedByManagedClub && player.IsRetiring) && ContractInfo.GetDefaultNewContractDemands(player) is { } terms
            ? new(player, terms)
            : null;

    public void SetStatus(ePlayerSquadStatus status)
    {
        Terms.SquadStatus = status;
        Patience.OnSquadStatusChanged(status);
    }

    /// <summary>A longer contract costs more a week.</summary>
    public void SetLength(int years)
    {
        ContractInfo.RecalculateContract(player, Terms, years);
        Patience.OnContractLengthChanged(years);
    }

    public void SetWage(double wage)
    {
        OfferedWage = wage;
        Patience.OnWageOfferChanged((int)(wage / AppState.CurrencyConversionRate));
    }

    /// <summary>Puts the offer to the player.</summary>
    public TalksResult Submit()
    {
        Patience.CalculatePatience();
        var bid = Market.ConfirmContractOffer(new Negotiation(player, Terms, OfferedWage));
        LastAnswer = bid.TryAcceptContractOffer();
        if (LastAnswer == eContractRejectReason.Accepted)
        {
            if (bid.Processed == eBidStatus.InsufficientFunds)
            {
                Market.TransferBidManager.RemoveBidFromClub(Game.GetCurrentUserClubID(), player.Id);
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

    /// <summary>Nothing comes of it, and the fee that the clubs had agreed on is void.</summary>
    public void BreakOff()
    {
        Messages.DeleteContractMessagesForPlayer(player.Id);
        Market.TransferBidManager.RemoveBidFromClub(Game.GetCurrentUserClubID(), player.Id);
    }
}
