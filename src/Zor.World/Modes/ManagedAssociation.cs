namespace Zor.World;

/// <summary>The national team that the user manages.</summary>
public partial class ManagedAssociation
{
    /// <summary>0 when he manages none.</summary>
    public short AssociationID { get; set; }

    /// <summary>What is kept about each of the team's players.</summary>
    public OrderedDictionary<int, InternationalPlayerStatusInfo> PlayerStatus { get; set; } = [];

    public bool RequiresSquadSelection { get; set; }

    /// <summary>Its line-up holds player ids.</summary>
    public cTactics CurrentTactics { get; set; } = cTactics.CreateClean();
}
