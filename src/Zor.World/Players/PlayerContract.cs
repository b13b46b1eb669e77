namespace Zor.World;

/// <summary>The terms between a player and his club.</summary>
public partial class PlayerContract
{
    public const byte MaxOneYearContractsPerClub = 12;
    public const int MaxContractLength = 5;
    public const int MaxContractLengthOver32 = 3;
    public const int MinNewContractLengthMonths = 10;

    private const int AgeOfShortContracts = 32;
    private const int LeastWage = 50;
    private const int MinimumYearsOfYouth = 3;
    private const int MonthsWorthAMove = 3;
    private const double DaysInMonth = 30.44;

    public PlayerContract() { }

    public PlayerContract(PlayerData playerData, Club club) => Generate(playerData, club, 2);

    public PlayerContract(PlayerData playerData, Club club, int length)
        : this(length, playerData.WageModifierForClub(club)) { }

    public PlayerContract(int length, double wageModifier)
    {
        GenerateNewContractWages(wageModifier, LengthMultiplier(length));
        SetExpiryDate(length);
    }

    /// <summary>The minimum date when the contract has ended.</summary>
    public DateTime ExpiryDate { get; set; }

    /// <summary>A week's wage in the base currency.</summary>
    public int Wage { get; set; }

    public double RemainingDays => (ExpiryDate - Game.GetInstance().CurrentDate).TotalDays;
    public double RemainingMonths => RemainingDays / DaysInMonth;
    public float RemainingYears => (float)RemainingDays / 365f;

    /// <summary>Whether it runs long enough for another club to borrow him.</summary>
    public bool AllowsLoan => RemainingYears > 1;

    /// <summary>Counted in seasons: 1 for a contract that ends with this one.</summary>
    public byte YearsLeft => unchecked((byte)(ExpiryDate.Year - Player.GetNextContractExpiryDate(null).Year + 1));

    /// <summary>What it costs to release the player: half the wage of every week that is left.</summary>
    public double ReleaseCompensationAmount => Math.Ceiling(RemainingDays / 7) * Wage * 0.5;

    /// <summary>
    /// The shortest contract, in years from today, for a player who joins the user. Before a transfer window one year could already be over
    /// when he arrives.
    /// </summary>
    public static int ShortestForNewcomers
    {
        get
        {
            if (Game.CurrentUserClubData?.Association is not { } association)
                return 1;
            return ConvertContractYearsToDate(1, -1) < association.NextArrival.AddMonths(MonthsWorthAMove) ? 2 : 1;
        }
    }

    public static double LengthMultiplier(int contractLength) => 1 + (contractLength - 1) / 40.0;

    /// <summary>The end of a contract of so many seasons in a league; -1 stands for the league of the user's club.</summary>
    public static DateTime ConvertContractYearsToDate(int numYears, int leagueId) =>
        Player.GetNextContractExpiryDate(leagueId == -1 ? null : LeagueData.FindAny(leagueId)).AddYears(numYears - 1);

    /// <summary>
    /// In how many seasons a player plays who signs a contract of this length with the user. Contracts end some weeks after the last match,
    /// and until then the season that is over still counts in their length.
    /// </summary>
    public static int SeasonsToPlay(int length) =>
        Game.GetInstance().g_season.CountriesBetweenSeasons.Contains(Game.CurrentUserClubAssociationID) ? Math.Max(length - 1, 1) : length;

    public static int MaximumOfferLength(int age) => age < AgeOfShortContracts ? MaxContractLength : MaxContractLengthOver32;

    public void Expire()
    {
        ExpiryDate = DateTime.MinValue;
        Wage = 0;
    }

    public void SetExpiryDate(int numYears) => ExpiryDate = ConvertContractYearsToDate(numYears, -1);

    public void CreateNew(ContractInfo contractInfo)
    {
        ExpiryDate = contractInfo.ExpiryDate;
        Wage = contractInfo.Wage;
    }

    public void GenerateNewContractWages(double wageModifierForClub, double lengthMultiplier) =>
        Wage = Math.Max(LeastWage, (int)(wageModifierForClub * lengthMultiplier));

    public bool CanExtend(int age) => YearsLeft < MaximumOfferLength(age);

    public bool IsLessThanDays(int numberOfDays) => RemainingDays < numberOfDays;

    /// <summary>The shortest contract that the player accepts.</summary>
    public int MinimumContractOfferLength(int age, bool isUserClub)
    {
        int years =
            isUserClub ? YearsLeft + 1
            : RemainingYears <= 0.5f ? 2
            : 1;
        return age <= PlayerData.YouthPlayerMaxAge ? Math.Max(years, MinimumYearsOfYouth) : years;
    }

    public float CalculateExpectedNewLength(int age, bool isUserClub)
    {
        int least = MinimumContractOfferLength(age, isUserClub);
        return MathF.Round(least + (MaximumOfferLength(age) - least) * 0.5f);
    }

    /// <summary>Lengthens the contract if it would end during a loan.</summary>
    public void EnsureNotExpireBeforeYears(DateTime returnDate)
    {
        while (returnDate > ExpiryDate)
            ExpiryDate = ExpiryDate.AddYears(1);
    }

    /// <summary>Lengthens the contract if it would end before the date on which the player moves.</summary>
    public void EnsureNotExpireBefore(DateTime date)
    {
        if (ExpiryDate <= date)
            ExpiryDate = TimeDateHelpers.GetStartOfMonth(date).AddMonths(1);
    }
}
