namespace Zor.World;

/// <summary>One side of a match with its statistics.</summary>
public partial class FixtureClub
{
    public const int NumPlayers = 18;

    public short clubId { get; set; }

    public short managerId { get; set; }

    public byte possession { get; set; }

    public byte shotsongoal { get; set; }

    public byte shotsontarget { get; set; }

    public byte corners { get; set; }

    public byte formationId { get; set; }

    /// <summary>0 to 10 the starters, 11 to 17 the substitutes.</summary>
    public FixturePlayer[] playerFixtureData { get; set; } = Enumerable.Range(0, NumPlayers).Select(_ => new FixturePlayer()).ToArray();
}
