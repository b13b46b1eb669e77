namespace Zor.World;

/// <summary>A transfer tier, measured from the clubs whose squads are worth enough for it.</summary>
public sealed class SourceTier
{
    /// <summary>Its row in the table; row 0 is a dummy that no club reaches.</summary>
    public int Id { get; init; }

    /// <summary>A squad must be worth more than this.</summary>
    public int MinSquadValue { get; init; }

    public int ManagerRating { get; init; }

    public List<SourceClub> Clubs { get; init; } = [];
}
