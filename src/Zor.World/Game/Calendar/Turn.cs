namespace Zor.World;

/// <summary>One leg of one round of a knockout competition, or a matchday of a group.</summary>
public partial class Turn
{
    public string RoundName { get; set; } = "";

    public DateTime Date { get; set; }

    public List<Fixture> Fixture { get; set; } = [];

    public int NumFixtures => Fixture.Count;
}
