namespace Zor.World;

/// <summary>The user's business at the club that he manages.</summary>
public partial class ManagedClub
{
    public short ClubID { get; set; }

    public short AssociationID { get; set; }

    /// <summary>What is kept about each of the club's players.</summary>
    public OrderedDictionary<int, PlayerStatusInfo> PlayerStatus { get; set; } = [];

    public MatchdayType MatchdayType { get; set; } = MatchdayType.Full3D;
}
