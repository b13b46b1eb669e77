namespace Zor.World;

/// <summary>What a club has built.</summary>
public sealed class ClubFacilitites
{
    public StadiumPiece[] Stadium { get; set; } = [];

    /// <summary>Since the career began.</summary>
    public int AddedStadiumSeats { get; set; }

    /// <summary>The level of each facility.</summary>
    public OrderedDictionary<Facility, int> FacilityLevels { get; set; } = [];
}
