namespace Zor.World;

/// <summary>The matches that kick off at one hour of one day.</summary>
public partial class FixtureSet
{
    public DateTime Date { get; set; }

    public List<Fixture> Fixtures { get; set; } = [];
}
