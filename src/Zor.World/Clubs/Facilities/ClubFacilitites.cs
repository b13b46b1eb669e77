namespace Zor.World;

/// <summary>What a club has built.</summary>
public sealed class ClubFacilitites
{
    private const int StartingLevel = 3;

    public StadiumPiece[] Stadium { get; set; } = [];

    /// <summary>The seats built since the career began.</summary>
    public int AddedStadiumSeats { get; set; }

    /// <summary>The level of each facility.</summary>
    public OrderedDictionary<Facility, int> FacilityLevels { get; set; } = [];

    /// <summary>Sets the levels that the user finds at every new club.</summary>
    public void Init() =>
        FacilityLevels = new()
        {
            [Facility.Training] = StartingLevel,
            [Facility.YouthAcademy] = StartingLevel,
            [Facility.Scouting] = StartingLevel,
            [Facility.ClubZone] = StartingLevel,
        };

    /// <summary>Raises facilities to the level with which every club begins, because older careers may have lower ones.</summary>
    public void RaiseToStartingLevels(FacilityManager works)
    {
        foreach (var facility in Enum.GetValues<Facility>())
        {
            if (FacilityLevels.GetValueOrDefault(facility) >= StartingLevel)
                continue;
            FacilityLevels[facility] = StartingLevel;
            works.FacilityUnlocksInProgress.RemoveAll(unlock => unlock.FacilityID == facility);
        }
    }

    /// <summary>Puts roofs on two stands of a ground that has so few that it would never get another, as older careers may have.</summary>
    public void CoverSides()
    {
        if (Stadium.Length > 0 && !World.Stadium.ShouldPieceHaveRoof(Stadium))
            Stadium[(int)StadiumPos.NORTH].roofType = Stadium[(int)StadiumPos.SOUTH].roofType = 1;
    }
}
