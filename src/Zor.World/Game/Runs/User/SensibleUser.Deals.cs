namespace Zor.World;

/// <remarks>Contracts, sales and purchases.</remarks>
public sealed partial class SensibleUser
{
    private const int DaysBeforeEnd = 300;
    private const int DaysBetweenTalks = 60;
    private const int MostOffers = 4;
    private const double StepOfWage = 1.12;
    private const int UsualSquad = 25;
    private const int SmallestSquad = 20;
    private const int Veteran = 31;
    private const int YoungMan = 22;
    private const int CandidatesWeighed = 36;
    private const int PurchasesTried = 3;
    private const int WorseReserves = 6;

    /// <summary>
    /// The fees that the user offers one after the other, as multiples of the lowest fee that the seller calls realistic.
    /// </summary>
    private static readonly double[] Offers = [1.2, 1.4, 1.7];

    private readonly Dictionary<int, DateTime> talks = [];

    /// <summary>Whether the team needs the player now or will need him later.</summary>
    private static bool IsWanted(PlayerData player) => IsWanted(player, new SquadPlan(Club));

    private static bool IsWanted(PlayerData player, SquadPlan plan) =>
        plan.IsRegular(player) || player.Age < Veteran && (plan.IsReserve(player) || IsPromising(player));

    private static bool IsPromising(PlayerData player) => player.Age <= YoungMan && player.SupposedPotential > Club.AverageRating + 2;

    private void RenewContracts()
    {
        foreach (
            var player in Club
                .squad.playerData.Where(player => !player.IsOnLoan && (Purse.IsReckless || player.Contract.RemainingDays < DaysBeforeEnd))
                .ToList()
        )
            if (IsWanted(player) && player is { CanExtendContract: true } && player.WillPlayerRenewContract() && MayTalk(player))
                Agree(player, Math.Max(Purse.FreeWage, 0) + player.Contract.Wage * 1.3);
    }

    private bool MayTalk(PlayerData player)
    {
        if (
            player.Age >= player.RetirementAge
            || player.RatingForClub(Club.ID) < PlayerData.PlayerTalkToClubRequiredScore
            || talks.TryGetValue(player.Id, out var last) && (game.CurrentDate - last).Days < DaysBetweenTalks
        )
            return false;
        talks[player.Id] = game.CurrentDate;
        return true;
    }

    /// <summary>Offers the player the wage that he asks for, and a little more each time he refuses.</summary>
    private bool Agree(PlayerData player, double mostWage)
    {
        if (ContractTalks.Open(player) is not { } talk)
            return false;
        // A reckless user always offers the highest wage.
        double wage = Purse.IsReckless ? talk.HighestWage / AppState.CurrencyConversionRate : talk.WantedWage;
        for (int offer = 0; offer < MostOffers && wage <= mostWage; offer++, wage *= StepOfWage)
        {
            talk.SetWage(wage * AppState.CurrencyConversionRate);
            var answer = talk.Submit();
            if (offer == 0 && answer is (TalksResult.GoOn or TalksResult.BrokenOff))
                Findings.Add(new RunFinding(game.CurrentDate, $"{player.Name} refuses the wage that he asks for: {talk.LastAnswer}"));
            switch (answer)
            {
                case TalksResult.Signed:
                    Tell($"{player.Name} ({player.RatingQuick}, {player.Age}) signs for {wage:n0} a week, worth {player.Value:n0}");
                    return true;
                case TalksResult.BrokenOff or TalksResult.NoMoney:
                    return false;
            }
        }
        talk.BreakOff();
        return false;
    }

    /// <summary>
    /// Puts players whom the team does not need on the transfer list, the best paid first, until the squad has its usual size, or a smaller
    /// one when money is short.
    /// </summary>
    private void ListSpareMen()
    {
        var idle = Club
            .squad.playerData.Where(player => !player.IsOnLoan && !player.IsOnTransferList && !IsWanted(player))
            .OrderByDescending(player => player.Contract.Wage)
            .ToList();
        int spare = Club.NumPlayers - (Purse.IsPoor ? SmallestSquad : UsualSquad);
        foreach (var player in idle.Take(Math.Max(spare, 0)))
            player.AddToTransferList();
    }

    private void AnswerBids()
    {
        foreach (var player in Club.squad.playerData.ToList())
        {
            bool isAsked = Market
                .TransferBidManager.UnprocessedBidForPlayer(player.Id)
                .Exists(bid =>
                    bid is { Type: eType.Transfer, IsManagedClubBidFrom: false }
                    && bid.Processed is not (eBidStatus.ClubRejectedBidTooLow or eBidStatus.Accepted)
                );
            if (isAsked)
                Answer(player);
        }
    }

    private void Answer(PlayerData player)
    {
        double least = player.Value * PriceOf(player);
        var auction = new LiveBidsReceivedController(player);
        while (Best() is not { } good || good.Amount < least)
        {
            if (auction.HasEnded || auction.IsLastRound)
            {
                if (!auction.HasEnded)
                    auction.RejectAll();
                return;
            }
            auction.DemandMoreMoney();
        }
        Tell($"{player.Name} ({player.RatingQuick}, {player.Age}) is sold for {Best()!.Amount:n0}, worth {player.Value:n0}");
        Academy.Sell(player, Best()!.Amount);
        auction.AcceptBid(Best()!);
        AuctionBid? Best() => auction.Bids.Where(bid => !bid.IsCancelled).MaxBy(bid => bid.Amount);
    }

    /// <summary>The price that the user asks for a player, as a multiple of his value.</summary>
    private double PriceOf(PlayerData player)
    {
        var plan = new SquadPlan(Club);
        if (Club.NumPlayers <= SmallestSquad || plan.IsAlone(player))
            return 2.5;
        double price =
            !IsWanted(player, plan) ? 0.8
            : plan.IsRegular(player) ? 2.2
            : 1.4;
        return Purse.IsPoor ? price * 0.8 : price;
    }

    /// <summary>Buys a player for the weakest part of the team. Reserves may be slightly worse than the others.</summary>
    private void Buy()
    {
        if (Club.NumPlayers >= MostPlayers)
            return;
        var gaps = new SquadPlan(Club)
            .Ratings.SelectMany(place =>
                new[]
                {
                    (place.Positions, Rating: place.Regular, Least: place.Regular + 1),
                    (place.Positions, Rating: place.Reserve + WorseReserves, Least: place.Reserve + 2),
                }
            )
            .OrderBy(gap => gap.Rating);
        foreach (var (positions, _, least) in gaps)
        foreach (var player in FindPlayers(positions, least).Take(PurchasesTried))
            if (TrySign(player))
                return;
    }

    /// <summary>
    /// The players worth buying, the most useful first. Each is only asked when his turn comes, and is not asked again for a while after a
    /// refusal.
    /// </summary>
    private IEnumerable<PlayerData> FindPlayers(int positions, int least)
    {
        bool canBuy = Club.IsTransferWindowOpen;
        double money = Purse.ToSpend,
            wage = Purse.FreeWage;
        if (money <= 0 || wage <= 0)
            return [];
        return game
            .g_PlayerData.Values.Where(player =>
                player.ClubId != Club.ID
                && player.RatingQuick >= least
                && !player.IsRetired
                && (player.IsFreeAgent || canBuy)
                && player.Age < Veteran + 2
                && (player.FavouredPosition() & positions) != 0
                && player.Value * 1.1 < money
                && player.Contract.Wage < wage * 1.5
                && (!Purse.IsEager || player.RatingForClub(Club.ID) >= PlayerData.PlayerTalkToClubRequiredScore)
            )
            .OrderByDescending(player => Use(player, money))
            .Take(CandidatesWeighed)
            .Where(player =>
                player.CanMakeTransferBidFor is CanTransferBid.Allowed or CanTransferBid.TooImportant or CanTransferBid.FreeAgent
                && !player.IsOnLoan
                && !player.PendingTransferExists
                && MayTalk(player)
            );
    }

    /// <summary>
    /// How useful a player is: his rating and some of his potential, less for a player who is old or would cost nearly all the money.
    /// </summary>
    private static double Use(PlayerData player, double money) =>
        player.RatingQuick
        + (player.Age <= YoungMan + 1 ? 0.3 * (player.SupposedPotential - player.RatingQuick) : 0)
        - Math.Max(0, player.Age - 28)
        - 10 * player.Value / money;

    private bool TrySign(PlayerData player)
    {
        double wage = Purse.FreeWage;
        if (ContractTalks.Open(player) is not { } asked || asked.WantedWage > wage)
            return false;
        return (player.IsFreeAgent ? asked.Terms.SigningFee < Purse.ToSpend : WinsAuction(player)) && Agree(player, wage);
    }

    private bool WinsAuction(PlayerData player)
    {
        var auction = new LiveBidController(player);
        double most = Math.Min(Purse.ToSpend - auction.SigningFee, player.Value * 1.6);
        foreach (double share in Offers)
        {
            double rival = auction
                .Bids.Where(bid => !bid.IsManagedClubBidFrom && !bid.IsCancelled)
                .Select(bid => (double)bid.Amount)
                .DefaultIfEmpty()
                .Max();
            double offer = Math.Max(share * auction.LeastRealistic, rival * 1.05);
            if (offer > most || offer > auction.HighestOffer)
                break;
            auction.Submit((int)offer);
            if (auction.HasEnded)
                return auction.UserHasWon;
        }
        if (auction.Round > 0 && !auction.HasEnded)
            auction.Withdraw();
        return auction.UserHasWon;
    }
}
