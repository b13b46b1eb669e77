namespace ME;

/// <summary>
/// A part of a footballer's play in a class of its own, such as his dives or his passes. It reads the player, the teams and the match; what
/// has to outlast a state is stored in the player.
/// </summary>
public abstract class PlayerPart(cPlayer player)
{
    protected const float FinalThird = cSoccerEngine.pitchHalfMinusThird;
    protected const float OwnThird = -FinalThird;

    protected readonly cPlayer man = player;

    protected cMatch match => man.match;

    protected cTeam team => man.team;

    protected cMatchSetup setup => match.seSetup;

    /// <summary>The random generator of the match.</summary>
    protected cRand rand => man.soccerEngine.rand;

    /// <summary>How his side is told to play just now.</summary>
    protected cInstructions Inst => team.Inst;

    protected v3d OwnGoal => man.soccerEngine.places.goal[team.dirIndex];

    protected v3d OpponentsGoal => man.soccerEngine.places.goal[1 - team.dirIndex];
}
