namespace Zor.World;

public partial class PlayerData
{
    private const double BestLeagueRating = 89;
    private const double BestTeamRating = 94;
    private const double ValueOfTheBest = 425_000;
    private const int PowerOfRating = 12;
    private const double CrowdOfTheBest = 80_000;
    private const double ShareOfPromise = 0.1;
    private const double MostAboveOurScale = 1.25;
    private const double LeastShareOfWage = 0.9;

    /// <summary>Of a contract, in years.</summary>
    private const int UsualLength = 3;

    /// <summary>By what he is now: who came as a boy would earn a boy's wage for ever.</summary>
    public double BasicValue => GetPlayerBasicValue(CacheRating, StartInDecline, SupposedPotential);

    /// <summary>Whoever counts at his club does not leave it for less money; the others give up half of it at most.</summary>
    private int LeastWageForAMove =>
        IsTransferListed || PlayerSquadStatus.Compare(SquadStatus, ePlayerSquadStatus.Rotation) <= 0
            ? MonetaryHelpers.RoundMonetaryValue(Contract.Wage / 2)
            : Contract.Wage;

    /// <summary>Whether a club that the user does not manage pays him about what he has to have.</summary>
    public bool EarnsEnoughAt(Club club) => GenerateNewContractWages(club, UsualLength) >= LeastShareOfWage * LeastWageForAMove;

    /// <summary>Whether he would come for about what men like him earn with the user.</summary>
    public bool FitsOurWages =>
        !HasClub
        || LeastWageForAMove <= MostAboveOurScale * GetAcceptableNewContractWage(Game.GetCurrentUserClubID(), MinimumContractOfferLength);

    /// <summary>What his club pays him a week.</summary>
    public int PaidWage => IsOnLoan ? GetLoanWage(ClubData!) : Contract.Wage;

    public double ReleaseCompensationAmount => Contract.ReleaseCompensationAmount;

    /// <summary>Of a contract with the user, in years from today. A renewal lasts longer than what he has.</summary>
    public int MinimumContractOfferLength =>
        IsOwnedByManagedClub
            ? Contract.MinimumContractOfferLength(Age, isUserClub: true)
            : Math.Max(Contract.MinimumContractOfferLength(Age, isUserClub: false), PlayerContract.ShortestForNewcomers);

    public int MaximumContractOfferLength => PlayerContract.MaximumOfferLength(Age);
    public bool CanExtendContract => Contract.CanExtend(Age);

    /// <summary>What his ability is worth on a payroll, his promise included.</summary>
    public static double GetPlayerBasicValue(byte playerRating, bool isPeaked, byte playerPotential)
    {
        return isPeaked ? Of(playerRating) : (1 - ShareOfPromise) * Of(playerRating) + ShareOfPromise * Of(playerPotential);

        static double Of(byte rating) =>
            Math.Pow(rating, PowerOfRating) / Math.Pow(Constants.CONST_PLAYER_MAX_RATING, PowerOfRating) * ValueOfTheBest;
    }

    public static double GetLeagueRatingMultiplier(double leagueRating) => leagueRating / BestLeagueRating;

    public static double GetTeamRatingMultiplier(double teamRating) => teamRating / BestTeamRating;

    /// <summary>Wages come out of the ground: who fills a larger one can pay more, but not as much more as it holds.</summary>
    /// <returns>1 for a club without a ground.</returns>
    public static double GetCrowdMultiplier(Club club) => club.FansWithSeats is > 0 and var crowd ? Math.Sqrt(crowd / CrowdOfTheBest) : 1;

    /// <summary>Who stands out in a team earns more there.</summary>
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

    /// <summary>Who borrows him pays what he would earn there; his own club pays the rest.</summary>
    public int GetLoanWage(Club borrower) =>
        Math.Min(Contract.Wage, MonetaryHelpers.RoundMonetaryValue(GenerateNewContractWages(borrower, 1)));

    public int GenerateNewContractWages(Club clubFrom, int contractLength) =>
        new PlayerContract(contractLength, WageModifierForClub(clubFrom)).Wage;

    /// <summary>The wage that he accepts for so many years; who does not want to stay with the user asks for half as much again.</summary>
    public int GetAcceptableNewContractWage(short clubFromId, int contractLength)
    {
        var club = Game.clubData(clubFromId)!;
        int wage = GenerateNewContractWages(club, contractLength);
        if (club.IsUserManaged)
            wage = (int)UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.WageNegotiator, wage);
        wage = MonetaryHelpers.RoundMonetaryValue(wage);
        return IsAtUserClub && !WillPlayerRenewContract() ? wage + wage / 2 : wage;
    }

    /// <summary>The least for which he signs with the user, and stays although he wants to leave.</summary>
    public int GetLeastWageOfUser(int contractLength)
    {
        int wage = GetAcceptableNewContractWage(Game.GetCurrentUserClubID(), contractLength);
        if (IsAtUserClub)
            return WillPlayerRenewContract() ? wage : wage * ContractInfo.PriceOfStaying;
        return HasClub ? Math.Max(wage, LeastWageForAMove) : wage;
    }

    /// <summary>The wage that he names, for which he also signs.</summary>
    public int GetRequestedNewContractWage(short clubFromId, int contractLength, bool considerConcerns)
    {
        int least = Game.IsUserClub(clubFromId)
            ? GetLeastWageOfUser(contractLength)
            : GetAcceptableNewContractWage(clubFromId, contractLength);
        return Math.Max(least, MonetaryHelpers.RoundMonetaryValue(GetRequestedWageMultiplier() * least));
    }

    /// <summary>How much more he asks for than he would accept, always the same at a club.</summary>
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
