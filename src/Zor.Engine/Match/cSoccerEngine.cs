namespace ME;

/// <summary>The root of one simulated match: its random generator, its pitch, its statistics and the match itself.</summary>
public sealed partial class cSoccerEngine
{
    public const float pitchLength = 104.0f;
    public const float pitchHalfLength = 52.0f;
    public const float pitchThirdLength = 34.666668f;
    public const float pitchQuarterLength = 26.0f;

    // Where the last third of the pitch begins, in metres from the halfway line.
    public const float pitchHalfMinusThird = 17.333332f;
    public const float pitchWidth = 78.0f;
    public const float pitchHalfWidth = 39.0f;
    public const float goalY = 7.32f;
    public const float goalZ = 2.44f;
    public const float linesmenOffset = 1.5f;

    public readonly MatchInput input;
    public readonly IMatchHost host;
    public readonly IClipTable clips;
    public readonly cPlaces places;
    public readonly cMatchStats matchStats = new();
    public readonly cMatchSetup matchSetup;
    public readonly cRand rand;

    /// <summary>
    /// The random generator of the computer's managers. They react to what is shown, while the match is already made further.
    /// </summary>
    public readonly cRand managerRand;
    public readonly cInjuries injuries;
    public readonly cMatch match;

    /// <exception cref="MatchInputException">The match cannot be played with this input.</exception>
    public cSoccerEngine(MatchInput input, IMatchHost host)
    {
        var faults = input.FindFaults();
        if (faults.Count > 0)
            throw new MatchInputException(faults);
        this.input = input;
        this.host = host;
        clips = input.clips;
        matchSetup = input.setup;
        rand = new cRand(input.seed);
        managerRand = new cRand(input.seed);
        injuries = new cInjuries(rand);
        var dimensions = matchSetup.dimensions;
        places = new cPlaces(dimensions.penaltyarea, dimensions.goalarea, dimensions.penaltyspot, dimensions.goal, dimensions.tunnel);
        match = new cMatch(this);
        match.init();
    }

    public static TeamID otherTeam(TeamID homeAway) => homeAway == TeamID.HOME ? TeamID.AWAY : TeamID.HOME;

    /// <summary>Whether a point is inside the penalty area that a team with this direction attacks; a point on a line is outside.</summary>
    public bool inPenaltyArea(v3d pos, int goalDirection) => Inside(places.penaltyArea[1], v3d.pitchPos(goalDirection, pos));

    public bool InSixYardBox(v3d pos, int goalDirection) => Inside(places.sixYardBox[1], v3d.pitchPos(goalDirection, pos));

    /// <param name="delta">metres by which the tested pitch is smaller on every side</param>
    public static bool isOnPitch(v3d pos, float delta) =>
        MathF.Abs(pos.vx) < pitchHalfLength - delta && MathF.Abs(pos.vy) < pitchHalfWidth - delta;

    /// <summary>A row of places beside the halfway line, one for each substitution allowed.</summary>
    public void InitSubEntrancePlaces(int numToCreate)
    {
        var entrance = new v3d[numToCreate];
        for (int i = 0; i < numToCreate; i++)
            entrance[i] = new v3d(0.5f + 1.5f * i, -39.5f, 0f);
        places.subEntrance = entrance;
    }

    private static bool Inside(cRect rect, v3d pos) =>
        rect.topLeft.vx < pos.vx && pos.vx < rect.bottomRight.vx && rect.topLeft.vy < pos.vy && pos.vy < rect.bottomRight.vy;
}
