namespace Zor.World;

/// <summary>What the players of one side did in the last quick match, by their place in the line-up.</summary>
public sealed class EngineQuick_TmStats
{
    public int[] performance { get; } = new int[FixtureClub.NumPlayers];
    public int[] goal { get; } = new int[FixtureClub.NumPlayers];
    public int[] assist { get; } = new int[FixtureClub.NumPlayers];
    public int[] owngoal { get; } = new int[FixtureClub.NumPlayers];
    public int[] red { get; } = new int[FixtureClub.NumPlayers];
    public int[] yellow { get; } = new int[FixtureClub.NumPlayers];
    public int[] injury { get; } = new int[FixtureClub.NumPlayers];

    /// <summary>1 for the man of the match.</summary>
    public int[] ismon { get; } = new int[FixtureClub.NumPlayers];

    /// <summary>
    /// The minute in which each player came on: 0 for a starter, -1 for one who did not play. The next array holds when he went off.
    /// </summary>
    public short[] timestart { get; } = new short[FixtureClub.NumPlayers];
    public short[] timefinish { get; } = new short[FixtureClub.NumPlayers];

    public void Initialise()
    {
        foreach (int[] counters in (int[][])[performance, goal, assist, owngoal, red, yellow, injury, ismon])
            Array.Clear(counters);
        for (int place = 0; place < FixtureClub.NumPlayers; place++)
            (timestart[place], timefinish[place]) =
                place < Team.Starters ? ((short)0, (short)EngineQuick.FullTime) : ((short)-1, (short)-1);
    }

    public bool HasPlayed(int place) => timestart[place] != -1 && timefinish[place] >= 1;

    /// <summary>
    /// Whether a player is on the pitch in a minute. In the minute of a substitution both players are. Players who were there at the end
    /// also play extra time.
    /// </summary>
    public bool IsOnPitch(int place, int minute) =>
        timestart[place] != -1
        && timestart[place] <= minute
        && (minute <= timefinish[place] || timefinish[place] == EngineQuick.FullTime && red[place] == 0 && injury[place] == 0);
}
