namespace ME;

/// <content>Shapes for a break in play and for a corner, and what kind of formation stands on the pitch.</content>
public sealed partial class cTeam
{
    /// <summary>The shape that a substitute joins, which depends on why play was stopped.</summary>
    public v2d[] getSubOnPositions()
    {
        var info = match.engineStateInfo;
        var before = info?.preInstEsi;
        v3d ball = match.ball.getPosition(0f);
        v3d reference;
        switch (info?.preInstEs ?? engineStates.PLAYER_IN_CONTROL)
        {
            case engineStates.KICK_OFF_PREPARE:
                return formationToOwnHalf(formationMetres);
            case engineStates.THROW_IN_PREPARE:
                reference = before?.pPos ?? ball;
                break;
            case engineStates.GOAL_KICK_PREPARE:
                reference = default;
                break;
            case engineStates.CORNER_PREPARE:
                reference = soccerEngine.places.penaltySpot[1 - match.teams[(int)match.teamInPlay].dirIndex];
                break;
            case engineStates.FREE_KICK_PREPARE:
                reference = before is { pPos: not null, foulPos: { } foul } ? foul : ball;
                break;
            default:
                reference = ball;
                break;
        }
        return formationToPos(reference, TeamID.UNDEFINED, 0f);
    }

    /// <summary>Where a place of a corner routine lies on the pitch.</summary>
    public v3d getPosFromRel(cCornerPos pos, v3d ballPos, int goalDirection)
    {
        var places = soccerEngine.places;
        int end = goalDirection > 0 ? 1 : 0;
        bool far = ballPos.vy > 0f;
        v3d reference = pos.rel switch
        {
            cRelPos.penaltySpot => places.penaltySpot[end],
            cRelPos.frontPost => far ? places.backPost[end] : places.frontPost[end],
            cRelPos.backPost => far ? places.frontPost[end] : places.backPost[end],
            _ => default,
        };
        bool negative = pos.plusYDir switch
        {
            cRelDir.towardBall => !far,
            cRelDir.towardRight => this.goalDirection < 0,
            cRelDir.towardLeft => this.goalDirection > 0,
            _ => far,
        };
        return new v3d(reference.vx + (goalDirection < 1 ? pos.x : -pos.x), reference.vy + (negative ? -pos.y : pos.y), 0f);
    }
}
