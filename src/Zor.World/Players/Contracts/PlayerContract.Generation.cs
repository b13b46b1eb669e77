namespace Zor.World;

public partial class PlayerContract
{
    private const int LastAgeOfRenewal = 39;
    private const int DaysAlwaysDue = 397;
    private const int DaysPerhapsDue = 732;
    private const int AgeOfReserves = 24;
    private const int AgeOfShortReserves = 27;
    private const int AgeOfLastChances = 24;

    /// <summary>By how many points a reserve is weaker than the average of his club.</summary>
    private const int PointsOfReserves = 2;

    /// <summary>
    /// How many players leave a club at the end of their contracts. Fewer do where no matches are simulated: clubs there do not look for
    /// replacements, and leavers hardly find another club.
    /// </summary>
    private const int MostLeaversPerClub = 2,
        MostLeaversWhereNobodyPlays = 1;

    /// <summary>The longest contract of a reserve, in years.</summary>
    private const int LongestOfReserves = 3;

    /// <summary>For how many years those signed who are at a club when a career begins. Old players sign for fewer.</summary>
    private const int LengthOfFirstContracts = 4;

    /// <summary>Draws up a whole new contract with a club.</summary>
    public void Generate(PlayerData playerData, Club club, int minLength)
    {
        int length = GenerateNewLengthForUnmanagedClub(minLength, playerData.Age);
        ExpiryDate = ConvertContractYearsToDate(length, club.LeagueID);
        GenerateNewContractWages(playerData.WageModifierForClub(club), LengthMultiplier(length));
        if (club.IsUserManaged)
            Wage = (int)UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.WageNegotiator, Wage);
        Wage = MonetaryHelpers.RoundMonetaryValue(Wage);
    }

    /// <summary>Draws a length; the middle of what the player's age allows comes most often.</summary>
    public int GenerateNewLengthForUnmanagedClub(int minimum, int age)
    {
        int least = Math.Max(minimum, age <= PlayerData.YouthPlayerMaxAge ? MinimumYearsOfYouth : 1);
        int beyond = MaximumOfferLength(age) + 1;
        return least + (int)((Game.GetInstance().Random.BellCurve(4) + 0.5f) * (beyond - least));
    }

    public ContractInfo GenerateNewForUnmanagedClub(Club club, PlayerData playerData)
    {
        int firstLength = GenerateNewLengthForUnmanagedClub(club.IsTransferWindowOpen ? 1 : 2, playerData.Age);
        Generate(playerData, club, firstLength);
        return new ContractInfo { Wage = Wage, ExpiryDate = ExpiryDate };
    }

    public void GenerateNewContractWageForUnmanagedClub(PlayerContractHelper helper, int contractLength)
    {
        GenerateInitialWage(contractLength, helper);
        Debug.Assert(Wage > 0, "Generated wage is not valid");
    }

    /// <summary>The contract with which a player begins a career.</summary>
    /// <remarks>
    /// He signed it a while ago, for more years than are left, and longer contracts pay more. With the wage of a short one he would feel
    /// underpaid as soon as he compares it with a new contract.
    /// </remarks>
    public void GenerateInitial(PlayerContractHelper playerContractHelper, int leagueStartYear)
    {
        int length = GenerateInitialLength(playerContractHelper);
        int signedFor = Math.Min(LengthOfFirstContracts, MaximumOfferLength(playerContractHelper.PlayerData!.Age));
        GenerateInitialWage(Math.Max(length, signedFor), playerContractHelper);
        ExpiryDate = new DateTime(leagueStartYear + length, playerContractHelper.LeagueStartMonth, 1);
    }

    public int GenerateInitialLength(PlayerContractHelper helper)
    {
        var player = helper.PlayerData!;
        if (player.IsOnLoan)
            return 2;
        int least = helper.TeamOneYearContractCount >= MaxOneYearContractsPerClub || player.IsTransferBanned ? 2 : 1;
        int most =
            player.Age < AgeOfReserves || !IsReserve(player, helper) ? MaximumOfferLength(player.Age)
            : player.Age < AgeOfShortReserves ? LongestOfReserves
            : LongestOfReserves - 1;
        int length = Game.GetInstance().Random.GetRand(least, most);
        if (length == 1)
            helper.TeamOneYearContractCount++;
        return length;
    }

    public void GenerateInitialWage(int contractLength, PlayerContractHelper playerContractHelper)
    {
        GenerateNewContractWages(
            playerContractHelper.PlayerData!.WageModifierForClub(playerContractHelper),
            LengthMultiplier(contractLength)
        );
        Wage = MonetaryHelpers.RoundMonetaryValue(Wage);
    }

    /// <summary>Renews a player's contract at a club that the user does not manage, or leaves it to run out. Runs once a year.</summary>
    /// <remarks>To be called for the weakest players first. Once enough of them are leaving, the others all get a contract.</remarks>
    public void TryGiveUnmanagedClubPlayerNewContract(PlayerContractHelper helper, PlayerData playerData)
    {
        int days = (int)RemainingDays;
        bool isLastYear = days < DaysAlwaysDue;
        if (!isLastYear && (days > DaysPerhapsDue || Game.GetInstance().Random.GetRand(10) >= 7))
            return;
        bool stays = helper.IsPlayableLeague
            ? playerData.Age <= LastAgeOfRenewal && playerData.WillPlayerRenewContract()
            : !IsPastIt(playerData, helper);
        int most = helper.IsPlayableLeague ? MostLeaversPerClub : MostLeaversWhereNobodyPlays;
        if (stays || isLastYear && ++helper.TeamLeavers > most)
            Generate(playerData, playerData.ClubData!, 2);
    }

    /// <summary>
    /// Whether a club lets a player go, where no matches are simulated and appearances cannot decide. Nobody has to go while transfers are
    /// switched off.
    /// </summary>
    private static bool IsPastIt(PlayerData player, PlayerContractHelper helper) =>
        player.Age >= AgeOfLastChances && IsReserve(player, helper) && !TransfersController.GetInstance().IsClosed;

    private static bool IsReserve(PlayerData player, PlayerContractHelper helper) =>
        player.RatingQuick <= helper.TeamAverageRating - PointsOfReserves;

    /// <summary>Lengthens the contract of a player who goes out on loan with less than a year left.</summary>
    public void ExtendNonUserManagedPlayer(bool isLoanedToClub, short loanParentClubId, short clubId, PlayerData playerData)
    {
        int length = GenerateNewLengthForUnmanagedClub(2, playerData.Age);
        ExpiryDate = ExpiryDate.AddYears(length - 1);
        Debug.Assert(
            ExpiryDate >= Game.GetInstance().CurrentDate.AddMonths(MinNewContractLengthMonths),
            "Player's ContractInfo extended less than a season"
        );
        var helper = new PlayerContractHelper { PlayerData = playerData };
        helper.SetupForClub(isLoanedToClub ? loanParentClubId : clubId);
        GenerateNewContractWageForUnmanagedClub(helper, length);
    }

    /// <summary>
    /// Releases a player whose contract has ended. Clubs that the user does not manage renew it if they need him, or if he is a talent whom
    /// others would buy.
    /// </summary>
    public void CheckIfExpired(PlayerData playerData)
    {
        if (!playerData.HasClub || RemainingDays >= 1)
            return;
        var club = playerData.ClubData!;
        bool isTalent = playerData.Age <= PlayerData.YouthPlayerMaxAge && playerData.RatingQuick >= club.AverageRating;
        if (!club.IsUserManaged && (isTalent || !club.squad.CheckCanSparePlayer(playerData)))
        {
            GenerateNewForUnmanagedClub(club, playerData);
            return;
        }
        if (Association.TryRetireWithContract(playerData))
            return;
        TransfersController.GetInstance().TransferBidManager.RemoveUnprocessedTransferBids(playerData.Id);
        var release = new TransferPlayer
        {
            Type = eType.FreeAgent,
            PlayerId = playerData.Id,
            ClubBidFromId = 0,
            ClubBidToId = club.ID,
        };
        if (!release.CompleteDeal(true))
            DebugZor.Fail(
                $"Player::ProcessFreeAgents() - Tried to make {playerData.ShortName} ({playerData.Id}) a free agent but something went wrong"
            );
    }
}
