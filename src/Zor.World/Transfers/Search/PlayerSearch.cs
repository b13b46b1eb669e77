namespace Zor.World;

/// <summary>The user's search for players, and the players who match it.</summary>
public sealed class PlayerSearch
{
    /// <summary>As the upper limit this stands for any higher age too.</summary>
    public const int HighestAge = 35;

    public const int LowestAge = 15;

    private const int NoHighestAge = 99;

    /// <summary>As the upper limit this stands for any higher price too.</summary>
    private const int DearestPlayer = 150_000_000;

    public PlayerSearch() => Reset();

    /// <summary>Whether to find only players who would join the user's club.</summary>
    public bool interestedOnly { get; set; }

    /// <summary>Positions, of which a player must be able to play all.</summary>
    public List<PlayerPosition> selectedPositions { get; set; } = [];

    // Player type, nationality, country and league; 0 for any.
    public int roleID { get; set; }
    public int natID { get; set; }
    public int countryID { get; set; }
    public int leagueID { get; set; }

    public int minAge { get; set; }
    public int maxAge { get; set; }

    public List<AttributeSearch> selectedAttributes { get; set; } = [];

    /// <summary>The leagues of the chosen country.</summary>
    public List<LeagueData> leagueList { get; } = [];

    public int minVal { get; set; }
    public int maxVal { get; set; }

    public eTransferSearchStatus TransferSearchStatus { get; set; }

    /// <summary>How soon a player's contract must end.</summary>
    public ContractSearchEnquiry ContractSearchStatus { get; set; }

    /// <summary>Whether the user has set any condition; otherwise all players would match.</summary>
    public bool HasWishes =>
        selectedPositions.Count > 0
        || roleID != 0
        || natID != 0
        || countryID != 0
        || TransferSearchStatus != eTransferSearchStatus.Any
        || ContractSearchStatus != ContractSearchEnquiry.Any
        || minAge > LowestAge
        || maxAge < HighestAge
        || minVal > 0
        || maxVal < DearestPlayer;

    private static IEnumerable<PlayerData> Everybody => Game.GetInstance().g_PlayerData.Values;

    public void Reset()
    {
        interestedOnly = false;
        selectedPositions.Clear();
        roleID = natID = countryID = leagueID = 0;
        (minAge, maxAge) = (LowestAge, NoHighestAge);
        (minVal, maxVal) = (0, DearestPlayer);
        selectedAttributes.Clear();
        TransferSearchStatus = eTransferSearchStatus.Any;
        ContractSearchStatus = ContractSearchEnquiry.Any;
    }

    /// <summary>All players who match, the most valuable first.</summary>
    public List<PlayerData> Search() => ByValue(Weigh().OfType<PlayerData>());

    /// <summary>
    /// Checks one player in each step, and returns him if he matches or else null. So the caller can pause or stop a long search.
    /// </summary>
    public IEnumerable<PlayerData?> Weigh()
    {
        if (maxAge == HighestAge)
            maxAge = NoHighestAge;
        short user = Game.GetCurrentUserClubID();
        return Everybody.Select(player => Fits(player, user) ? player : null);
    }

    /// <summary>Players whose name contains the words, the most valuable first.</summary>
    public static List<PlayerData> SearchByName(string words) => ByValue(WeighByName(words).OfType<PlayerData>());

    /// <summary>The same step by step, as in <see cref="Weigh"/>.</summary>
    public static IEnumerable<PlayerData?> WeighByName(string words)
    {
        string wanted = Helpers.ForSearch(words);
        return Everybody.Select(player => !player.IsRetired && player.NameContains(wanted) ? player : null);
    }

    /// <summary>Clubs whose name contains the words.</summary>
    public static IEnumerable<Club> SearchClubs(string words)
    {
        string wanted = Helpers.ForSearch(words);
        return Game.GetInstance()
            .g_ClubData.Values.Where(club => club.Name != null && Helpers.ForSearch(club.Name).Contains(wanted, StringComparison.Ordinal));
    }

    /// <summary>National teams whose country's name contains the words, the strongest first.</summary>
    public static List<InternationalTeam> SearchCountries(string words)
    {
        string wanted = Helpers.ForSearch(words);
        return
        [
            .. Game.GetInstance()
                .g_InternationalTeam.Values.Where(team =>
                    Helpers.ForSearch(InternationalTeam.GetName(team.AssociationID)).Contains(wanted, StringComparison.Ordinal)
                )
                .OrderByDescending(team => team.Squad.Top15AverageRating),
        ];
    }

    /// <summary>Lists the leagues of a chosen country. The first one is selected until the user chooses another.</summary>
    public void PopulateLeagues(int associationID)
    {
        leagueList.Clear();
        if (associationID >= 1)
            leagueList.AddRange(Game.GetInstance().g_LeagueData.Values.Where(league => league.AssociationID == associationID));
        leagueID = leagueList.FirstOrDefault()?.Id ?? 0;
    }

    /// <summary>Whether a player can play in all chosen positions.</summary>
    public bool HasPositions(PlayerData player) =>
        selectedPositions.TrueForAll(position => ((PlayerPosition)player.Position & position) != 0);

    public static List<PlayerData> ByValue(IEnumerable<PlayerData> players) => [.. players.OrderByDescending(player => player.Value)];

    // Quick tests come first, so that the slow ones are only made for few players.
    private bool Fits(PlayerData player, short user) =>
        !player.IsRetired
        && (natID == 0 || player.CountryDataID == natID)
        && (countryID == 0 || player.AssociationID == countryID)
        && (leagueID == 0 || Club.GetLeagueDataId(player.ClubId) == leagueID)
        && player.Contract.RemainingMonths <= ContractLengthSearch.GetMonthsFromSliderValue((int)ContractSearchStatus)
        && player.Age >= minAge
        && player.Age <= maxAge
        && (roleID == 0 || player.Description == roleID)
        && HasPositions(player)
        && player.Value is var value
        && value >= minVal
        && (value <= maxVal || maxVal == DearestPlayer)
        && HasStatus(player)
        // The user's own players have joined him already.
        && (
            !interestedOnly
            || !player.IsAtUserClub && player.RatingForClub(user) >= PlayerData.PlayerTalkToClubRequiredScore && !player.IsRetiring
        )
        && (selectedAttributes.Count == 0 || HasSelectedAttribute(player));

    private bool HasStatus(PlayerData player) =>
        TransferSearchStatus switch
        {
            eTransferSearchStatus.NotListed => player.HasClub && !player.IsTransferListed && !player.IsOnLoanList,
            eTransferSearchStatus.Listed => player.HasClub && player.IsTransferListed,
            eTransferSearchStatus.LoanListed => player.HasClub && player.IsOnLoanList,
            eTransferSearchStatus.FreeAgent => player.IsFreeAgent,
            _ => true,
        };

    private bool HasSelectedAttribute(PlayerData player)
    {
        var shown = Attribs.GetAttributesForDisplay(player).attrsDisplay;
        return selectedAttributes.TrueForAll(wish =>
            wish.attributeID >= 0
            && wish.attributeID < shown.Length
            // Attributes are compared as whole numbers, since the user sees them like that.
            && (int)shown[wish.attributeID] is var value
            && value >= wish.minimumValue
            && value <= wish.maximumValue
        );
    }
}
