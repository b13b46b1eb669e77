using ME;

namespace Zor.World;

/// <summary>The tactics of one side while a match is being played; the numbers stand by place in the line-up.</summary>
public sealed class LiveMatchTacticTeamInfo
{
    private const int Places = FixtureClub.NumPlayers;

    public bool endOfMatch { get; set; }

    public string lineUpTeam { get; set; } = "";

    public int[] subsOff { get; set; } = new int[Places];

    public int[] subsOn { get; set; } = new int[Places];

    public int[] redCards { get; set; } = new int[Places];

    public int[] yellowCards { get; set; } = new int[Places];

    public int[] secondYellowCards { get; set; } = new int[Places];

    public int[] injuryTypes { get; set; } = new int[Places];

    public int[] injuryOff { get; set; } = new int[Places];

    public int[] teamFitness { get; set; } = new int[Places];

    public int[] teamPerformance { get; set; } = new int[Places];

    public TacticAction origTactics { get; set; } = new();

    public string kitHomeAway { get; set; } = "";

    public string screen { get; set; } = "currentScreen";
}
