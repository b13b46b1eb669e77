namespace ME;

/// <summary>What a footballer does or decides in one matter, beside his body. It reads him, the teams and the match; what has to outlast a state is kept by him.</summary>
public abstract class PlayerPart(cPlayer player)
{
    protected const float FinalThird = cSoccerEngine.pitchHalfMinusThird;
    protected const float OwnThird = -FinalThird;

    protected readonly cPlayer man = player;

    protected cMatch match => man.match;

    protected cTeam team => man.team;

    protected cMatchSetup setup => match.seSetup;

    /// <summary>The chance of the match.</summary>
    protected cRand rand => man.soccerEngine.rand;

    /// <summary>How his side is told to play just now.</summary>
    protected cInstructions Inst => team.Inst;

    protected v3d OwnGoal => man.soccerEngine.places.goal[team.dirIndex];

    protected v3d OpponentsGoal => man.soccerEngine.places.goal[1 - team.dirIndex];
}
