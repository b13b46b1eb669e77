/*
 * Carries a manager's data between build steps: ids and names can still be set later, the rest is
 * fixed at creation, and Club may be null.
 */
namespace Zor.World;

/// <summary>A manager of the world being built.</summary>
public sealed class SourceManager
{
    public int Id { get; set; }

    public int DataId { get; set; }

    public string Forename { get; set; } = "";

    public string Surname { get; set; } = "";

    public required SourceCountry Country { get; init; }

    public SourceClub? Club { get; init; }

    public DateTime Born { get; init; }

    public int Rating { get; init; }

    public int Formation { get; init; }
}
