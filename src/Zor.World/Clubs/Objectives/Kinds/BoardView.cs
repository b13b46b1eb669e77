namespace Zor.World;

/// <summary>What the board of the user's club looks at before it asks for something.</summary>
public sealed class BoardView(SeasonObjective hopes)
{
    private const int TopOfContinent = 20;

    /// <summary>
    /// As a share of a year's income. A club with more money than this is not asked to save: its board wants to see it used.
    /// </summary>
    private const double EnoughInTheBank = 0.5;

    /// <summary>The share of the seats that must be filled before the board wants more of them.</summary>
    private const double Full = 0.9;

    /// <summary>The share of new seats for which there must be people.</summary>
    private const double Wanted = 0.5;

    private const int Limit = FinancialObjective.MaxStadiumCapacity;

    private readonly Club club = Game.CurrentUserClubData!;
    private bool? hasToSave;
    private double? wages;

    public SeasonObjective Hopes { get; } = hopes;

    public bool IsLowerDivision => club.Division != 0 && Association.GetNumberOfDivisions(club.AssociationID) != 1;

    public bool HasPlayOffs => club.League.NumPlayoffPromoted > 0;

    public bool CanGoDown => club.League.SendsClubsDown;

    /// <summary>Whether any place of its country's league leads to a competition of its continent.</summary>
    public bool CanGoAbroad => Game.GetInstance().g_competitions.Values.Any(competition => competition.PlacesFor(club.AssociationID) > 0);

    /// <summary>Whether the place that the club's strength promises leads to a higher league, or to matches for it.</summary>
    public bool IsExpectedToGoUp => ClubAmbition.GetFairLeaguePosition(club) <= club.League.PlacesThatLeadUp;

    /// <summary>
    /// Whether the club is the strongest of its league. A board does not ask the second or third best for the title at once.
    /// </summary>
    public bool IsFavourite => club.PredictedLeaguePosition == 0;

    public bool IsAmongTheBestOfItsContinent => ClubObjectives.IsTopInContinent(TopOfContinent);

    public bool HasToSave => hasToSave ??= Game.CurrentUserClub!.Balance < EnoughInTheBank * FinancialObjective.YearlyIncome;

    /// <summary>The wages as a share of what the club can pay.</summary>
    public double Wages => wages ??= FinancialObjective.GetYearlyWages(club) / FinancialObjective.HealthyWages;

    public int ClubZone { get; } = Facilities.GetFacilityLevel(Facility.ClubZone);

    /// <summary>The levels of three facilities in all, out of thirty. An objective must leave enough of them to build.</summary>
    public int FacilityLevels { get; } =
        Facilities.GetFacilityLevel(Facility.YouthAcademy)
        + Facilities.GetFacilityLevel(Facility.Training)
        + Facilities.GetFacilityLevel(Facility.Scouting);

    public double AverageAge => club.AverageAge;

    public bool IsRunning(ClubObjectiveSubType kind) =>
        Game.GetInstance().ManagedClubProfile.ObjectivesList.ClubObjectives.Exists(objective => objective.SubType == kind);

    /// <summary>Whether the ground is full and can get so many times its seats, without being complete then, and people would take them.</summary>
    /// <param name="inOneSeason">
    /// Whether one season must do. That is only enough for one piece, and the club must have the money today.
    /// </param>
    public bool CanRaiseSeats(double times, bool inOneSeason) =>
        Seats * times < Math.Min(Room(inOneSeason), Limit)
        && AreWanted(Seats * (times - 1))
        && (!inOneSeason || CanPay(Seats * (times - 1)));

    /// <summary>Whether the ground is full, and so many times its seats are as many as a ground may have, and people would take them.</summary>
    public bool CanCompleteGround(double times, bool inOneSeason) =>
        Seats * times >= Limit && Room(inOneSeason) >= Limit && AreWanted(Limit - Seats) && (!inOneSeason || CanPay(Limit - Seats));

    private int Seats => Club.GetStadiumSize(club.ID);

    private bool AreWanted(double seats) => Economy.GetCrowdWith(club, (int)seats) - Economy.GetCrowdWith(club, 0) >= Wanted * seats;

    private static bool CanPay(double seats) => StadiumBuilder.GetCostOfSeats(seats) <= Game.CurrentUserClub!.Balance;

    /// <summary>The seats that the ground can reach; 0 when the board wants no more.</summary>
    private int Room(bool inOneSeason)
    {
        if (Seats >= Limit || club.Attendance < Full * Seats)
            return 0;
        var added = Array.ConvertAll(Stadium.yourStadium, piece => StadiumBuilder.GetAddedSeats(piece, Stadium.MAX_STAND_LEVEL));
        return Seats + (inOneSeason ? added.DefaultIfEmpty().Max() : added.Sum());
    }
}
