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

    /// <summary>The players: places 0 to 10 for the starters, 11 to 17 for the substitutes.</summary>
    public FixturePlayer[] playerFixtureData { get; set; } = new FixturePlayer[NumPlayers];

    public bool IsUserClub => Game.IsUserClub(clubId);

    public bool Contains(int playerId) => TeamPosition(playerId) >= 0;

    /// <summary>The player's place in the line-up; -1 when he is not in it.</summary>
    public int TeamPosition(int playerId) => Array.FindIndex(playerFixtureData, player => player.Id == playerId);

    public void UpdateStats(byte possession, byte shotsOnGoal, byte shotsOnTarget, byte corners)
    {
        this.possession = possession;
        shotsongoal = shotsOnGoal;
        shotsontarget = shotsOnTarget;
        this.corners = corners;
    }
}
