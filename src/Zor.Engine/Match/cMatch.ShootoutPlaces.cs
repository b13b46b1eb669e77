namespace ME;

/// <content>Where the players wait during the shoot-out who neither kick nor keep goal.</content>
public sealed partial class cMatch
{
    /// <summary>
    /// Where each place of the line-up waits: both sides stand at the centre circle, the goalkeeper who is not needed beside the goal.
    /// </summary>
    // csharpier-ignore
    private static readonly v3d[] homeAtShootout =
    [
        new(53f, 18f), new(-1f, 8f), new(-5f, 7f), new(-5f, 6.2f), new(-4.5f, 5.5f), new(-4.3f, 4.3f),
        new(-3f, 3.8f), new(-3.1f, 2f), new(-2.9f, 1f), new(-5.5f, 2.3f), new(-5.5f, 5.5f),
    ];

    // csharpier-ignore
    private static readonly v3d[] awayAtShootout =
    [
        new(53f, -18f), new(-1f, -1f), new(-1.6f, -2.7f), new(-2.2f, -5.5f), new(-3f, -3.8f), new(-3.5f, -4.2f),
        new(-4.2f, -4.7f), new(-4.8f, -5f), new(-5f, -2.5f), new(-4.5f, -6.5f), new(-5f, -7f),
    ];

    /// <summary>Where the players wait who have nothing else to do, by player number.</summary>
    public OrderedDictionary<int, v3d> getShootoutPositions(int goalDirection, TeamID homeAway)
    {
        var places = homeAway == TeamID.HOME ? homeAtShootout : awayAtShootout;
        var positions = new OrderedDictionary<int, v3d>();
        foreach (var (place, player) in teams[(int)homeAway].teamPos)
        {
            if (!player.moved)
                positions.Add(player.playerNum, v3d.pitchPos(goalDirection, places[place - 1]));
        }
        return positions;
    }

    /// <summary>Sends the goalkeeper into the goal and the others to where they wait; returns when the last one is there.</summary>
    private float TakeShootoutPlaces(int goalDirection, cPlayer keeper)
    {
        float longest = 0f;
        if (!keeper.moved && !keeper.isIndependent(0f))
        {
            keeper.syncToState();
            longest = keeper.moveToX(new v3d(cSoccerEngine.pitchHalfLength * goalDirection, 0f), 0f, Speeds.jogSpeed);
            keeper.standStill(0.1f);
        }
        // A goalkeeper who is still diving finishes his dive.
        keeper.playerMoved(true, false);
        foreach (var team in teams)
            longest = MathF.Max(longest, team.moveMulti(getShootoutPositions(goalDirection, team.homeAway)));
        return longest;
    }
}
