using SQLite;

namespace Zor.World;

/// <summary>A substitution of a played match.</summary>
public sealed class FixtureSubstitutionEventRec
{
    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    public int competitionId { get; set; }

    [Indexed]
    public int fixtureId { get; set; }

    public int playerOnId { get; set; }

    public int playerOffId { get; set; }

    public int subTime { get; set; }
}
