namespace ME;

/// <content>Shapes for a break in play and for a corner, and what kind of formation stands on the pitch.</content>
public sealed partial class cTeam
{
    /// <summary>The shape that a substitute joins, by what play was stopped for.</summary>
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

    public FormationTactic GetFormationTactic()
    {
        Span<int> men = stackalloc int[(int)TacticalPos.FLR + 1];
        foreach (var player in QuickTeam)
            men[Math.Max((int)player.currentTacticalPos, 0)]++;
        int central = men[(int)TacticalPos.FC],
            wide = men[(int)TacticalPos.FLR];
        int defence = men[(int)TacticalPos.DC] + men[(int)TacticalPos.DLR];
        int front = men[(int)TacticalPos.AM] + men[(int)TacticalPos.AMLR] + central;
        bool twoDeep = men[(int)TacticalPos.DM] == 2,
            twoCentral = men[(int)TacticalPos.MC] == 2;
        return (defence, front + wide) switch
        {
            (4, 0) => FormationTactic._Unknown,
            (4, 2) when men[(int)TacticalPos.DM] == 1 => FormationTactic._442Diamond,
            (4, 2) => twoDeep != twoCentral ? FormationTactic._442 : FormationTactic._4222,
            (4, 3) => FormationTactic._433,
            (4, _) => FormationTactic._4231,
            (3, _) when central + wide == 2 => FormationTactic._352,
            (3, _) => front < 4 ? FormationTactic._343 : FormationTactic._3331,
            _ => FormationTactic._Unknown,
        };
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
