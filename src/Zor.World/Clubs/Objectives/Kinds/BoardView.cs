namespace Zor.World;

/// <summary>What the board of the user's club looks at before it asks for something.</summary>
public sealed class BoardView(SeasonObjective hopes)
{
    private const int TopOfContinent = 20;

    private const int Limit = FinancialObjective.MaxStadiumCapacity;

    private readonly Club club = Game.CurrentUserClubData!;

    public SeasonObjective Hopes { get; } = hopes;

    public bool IsLowerDivision => club.Division != 0 && Association.GetNumberOfDivisions(club.AssociationID) != 1;

    public bool HasPlayOffs => club.League.NumPlayoffPromoted > 0;

    public bool CanGoDown => club.League.SendsClubsDown;

    /// <summary>Whether any place of its country's league leads to a competition of its continent.</summary>
    public bool CanGoAbroad => Game.GetInstance().g_competitions.Values.Any(competition => competition.PlacesFor(club.AssociationID) > 0);

    public bool IsAmongTheBestOfItsContinent => ClubObjectives.IsTopInContinent(TopOfContinent);

    public bool PaysMoreThanItEarns => FinancialObjective.GetYearlyWages(club) > FinancialObjective.YearlyIncome;

    public int ClubZone { get; } = Facilities.GetFacilityLevel(Facility.ClubZone);

    /// <summary>The levels of three facilities in all, out of thirty. An objective must leave enough of them to build.</summary>
    public int FacilityLevels { get; } =
        Facilities.GetFacilityLevel(Facility.YouthAcademy)
        + Facilities.GetFacilityLevel(Facility.Training)
        + Facilities.GetFacilityLevel(Facility.Scouting);

    public double AverageAge => club.AverageAge;

    /// <summary>Whether the ground can get so many times its seats without being complete then.</summary>
    /// <param name="inOneSeason">Whether one season must do, which is only enough for one piece.</param>
    public bool CanRaiseSeats(double times, bool inOneSeason) => Seats * times < Math.Min(Room(inOneSeason), Limit);

    /// <summary>Whether so many times its seats are as many as a ground may have, and it can get them.</summary>
    public bool CanCompleteGround(double times, bool inOneSeason) => Seats < Limit && Seats * times >= Limit && Room(inOneSeason) >= Limit;

    private int Seats => Club.GetStadiumSize(club.ID);

    /// <summary>The seats that the ground can reach.</summary>
    private int Room(bool inOneSeason)
    {
        var added = Array.ConvertAll(Stadium.yourStadium, piece => StadiumBuilder.GetAddedSeats(piece, Stadium.MAX_STAND_LEVEL));
        return Seats + (inOneSeason ? added.DefaultIfEmpty().Max() : added.Sum());
    }
}
