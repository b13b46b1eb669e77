namespace Zor.World;

/// <summary>A squad at one moment: how many players of which age and strength.</summary>
public sealed class TransferProfileData
{
    public AverageValue averageAge { get; set; } = new();

    public short NumPlayers { get; set; }

    public short NumberPlayersLoanedIn { get; set; }

    public short NumberPlayersLoanedOut { get; set; }

    public TransferProfileItem FirstTeamProfile { get; set; } = new();

    public TransferProfileItem SquadProfile { get; set; } = new();

    public TransferProfileItem Top25Profile { get; set; } = new();

    /// <summary>From the weakest players to the best: up to 69, 79, 84, 89, 94 and 99.</summary>
    public RatingBanding[] Bands { get; } = Enumerable.Range(0, 6).Select(_ => new RatingBanding()).ToArray();
}
