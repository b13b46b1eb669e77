namespace Zor.World;

public partial class PlayerData
{
    private const double BestLeagueRating = 89;
    private const double BestTeamRating = 94;
    private const double ValueOfTheBest = 425_000;
    private const int PowerOfRating = 12;
    private const double CrowdOfTheBest = 80_000;
    private const double ShareOfPromise = 0.1;
    private const double LeastShareOfWage = 0.9;

    /// <summary>The usual length of a contract, in years.</summary>
    private const int UsualLength = 3;

    /// <summary>
    /// What his present ability is worth in wages. The rating at the start would keep young players on a low wage for ever.
    /// </summary>
    public double BasicValue => GetPlayerBasicValue(CacheRating, StartInDecline, SupposedPotential);

    /// <summary>
    /// The lowest wage for which he goes to a club that the user does not manage. Important players want at least what they earn; the others
    /// accept half of it.
    /// </summary>
    private int LeastWageForAMove =>
        IsTransferListed || PlayerSquadStatus.Compare(SquadStatus, ePlayerSquadStatus.Rotation) <= 0
            ? MonetaryHelpers.RoundMonetaryValue(Contract.Wage / 2)
            : Contract.Wage;

    /// <summary>Whether a club that the user does not manage would pay him about the least that he accepts.</summary>
    public bool EarnsEnoughAt(Club club) => GenerateNewContractWages(club, UsualLength) >= LeastShareOfWage * LeastWageForAMove;

    /// <summary>What his club pays him a week. The user's share for a borrowed player stays as it was when he asked for him.</summary>
    public int PaidWage =>
        !IsOnLoan ? Contract.Wage
        : Market.LoanManager.AgreedWage(this) is { } agreed ? Math.Min(agreed, Contract.Wage)
        : GetLoanWage(ClubData!);

    public double ReleaseCompensationAmount => Contract.ReleaseCompensationAmount;

    /// <summary>The shortest contract with the user, in years from today. A renewal must last longer than the present contract.</summary>
    public int MinimumContractOfferLength =>
        IsOwnedByManagedClub
            ? Contract.MinimumContractOfferLength(Age, isUserClub: true)
            : Math.Max(Contract.MinimumContractOfferLength(Age, isUserClub: false), PlayerContract.ShortestForNewcomers);

    /// <summary>The length with which talks with the user begin.</summary>
    public int FirstOfferedLength => (int)CalculateExpectedNewContractLength(IsOwnedByManagedClub);

    public int MaximumContractOfferLength => PlayerContract.MaximumOfferLength(Age);
    public bool CanExtendContract => Contract.CanExtend(Age);

    /// <summary>What a player's ability is worth in wages, with part of his potential.</summary>
    public static double GetPlayerBasicValue(byte playerRating, bool isPeaked, byte playerPotential)
    {
        return isPeaked ? Of(playerRating) : (1 - ShareOfPromise) * Of(playerRating) + ShareOfPromise * Of(playerPotential);

        static double Of(byte rating) =>
            Math.Pow(rating, PowerOfRating) / Math.Pow(Constants.CONST_PLAYER_MAX_RATING, PowerOfRating) * ValueOfTheBest;
    }

    public static double GetLeagueRatingMultiplier(double leagueRating) => leagueRating / BestLeagueRating;

    public static double GetTeamRatingMultiplier(double teamRating) => teamRating / BestTeamRating;

    /// <summary>How a club's crowds raise its wages: four times as many spectators pay for twice the wages.</summary>
    /// <returns>1 for a club without a ground.</returns>
    public static double GetCrowdMultiplier(Club club) => club.FansWithSeats is > 0 and var crowd ? Math.Sqrt(crowd / CrowdOfTheBest) : 1;

    /// <summary>A player who is better than his team earns more there.</summary>
    public static double GetPlayerSquadRoleMultiplier(double playerRating, double teamRating) => playerRating / teamRating * 0.5 + 0.5;

    public double PlayerSquadRoleMultiplier(double teamRating) => GetPlayerSquadRoleMultiplier(CacheRating, teamRating);

    /// <summary>What he earns a week at a club before the length of his contract counts.</summary>
    public double WageModifierForClub(Club club) =>
        GetCrowdMultiplier(club)
        * GetTeamRatingMultiplier(club.AverageRating)
        * (BasicValue * PlayerSquadRoleMultiplier(club.AverageRating))
        * GetLeagueRatingMultiplier(LeagueData.GetRatingQuick(club.LeagueID));

    public double WageModifierForClub(PlayerContractHelper playerContractHelper) =>
        playerContractHelper.LeagueRatingMultiplier
        * playerContractHelper.CrowdMultiplier
        * (playerContractHelper.TeamRatingMultiplier * (BasicValue * PlayerSquadRoleMultiplier(playerContractHelper.TeamAverageRating)));

    /// <summary>What the borrower pays of his wage: as much as he would earn there. His own club pays the rest.</summary>
    public int GetLoanWage(Club borrower) =>
        Math.Min(Contract.Wage, MonetaryHelpers.RoundMonetaryValue(GenerateNewContractWages(borrower, 1)));

    public int GenerateNewContractWages(Club clubFrom, int contractLength) =>
        new PlayerContract(contractLength, WageModifierForClub(clubFrom)).Wage;

    /// <summary>
    /// The wage that he accepts for so many years. If he does not want to stay with the user, he asks for half as much again.
    /// </summary>
    public int GetAcceptableNewContractWage(short clubFromId, int contractLength)
    {
        var club = Game.clubData(clubFromId)!;
        int wage = GenerateNewContractWages(club, contractLength);
        if (club.IsUserManaged)
            wage = (int)UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.WageNegotiator, wage);
        wage = MonetaryHelpers.RoundMonetaryValue(wage);
        return IsAtUserClub && !WillPlayerRenewContract() ? wage + wage / 2 : wage;
    }

    /// <summary>
    /// What he earns at about when the user buys him after a loan. Nobody negotiates then, and it can be far more than he costs on loan.
    /// </summary>
    public int WageOnceBought(Club borrower) => GetAcceptableNewContractWage(borrower.ID, UsualLength);

    /// <summary>The lowest wage for which he signs with the user, even if he would rather leave.</summary>
    public int GetLeastWageOfUser(int contractLength)
    {
        int wage = GetAcceptableNewContractWage(Game.GetCurrentUserClubID(), contractLength);
        return IsAtUserClub && !WillPlayerRenewContract() ? wage * ContractInfo.PriceOfStaying : wage;
    }

    /// <summary>The wage that he asks for in talks; he signs if he gets it.</summary>
    public int GetRequestedNewContractWage(short clubFromId, int contractLength, bool considerConcerns)
    {
        int least = Game.IsUserClub(clubFromId)
            ? GetLeastWageOfUser(contractLength)
            : GetAcceptableNewContractWage(clubFromId, contractLength);
        return Math.Max(least, MonetaryHelpers.RoundMonetaryValue(GetRequestedWageMultiplier() * least));
    }

    /// <summary>How much more he asks for than he would accept. It stays the same as long as he is at a club.</summary>
    public double GetRequestedWageMultiplier() => new RNG(Id + ClubId).GetRand(1.0, 1.1);

    public float CalculateExpectedNewContractLength(bool isContractRenewal) => Contract.CalculateExpectedNewLength(Age, isContractRenewal);

    public void ExtendNonUserManagedPlayerContract() => Contract.ExtendNonUserManagedPlayer(IsOnLoan, LoanParentClubId, ClubId, this);

    public void TryGiveUnmanagedClubPlayerNewContract(PlayerContractHelper helper) =>
        Contract.TryGiveUnmanagedClubPlayerNewContract(helper, this);

    public ContractInfo GenerateNewContractForUnmanagedClub(Club clubBidFromData) =>
        Contract.GenerateNewForUnmanagedClub(clubBidFromData, this);

    public void CheckIfContractExpired() => Contract.CheckIfExpired(this);

    /// <summary>The status that the user has promised him.</summary>
    public void AgreeContractSquadStatus(ePlayerSquadStatus squadStatus)
    {
        SquadStatus = squadStatus;
        if (StatusInfo is { } status)
            status.ExpectedSquadStatus = squadStatus;
    }
}
