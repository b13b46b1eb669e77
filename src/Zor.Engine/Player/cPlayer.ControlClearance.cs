namespace ME;

/// <content>Getting rid of a ball that cannot be brought under control.</content>
public sealed partial class cPlayer
{
    /// <summary>How far to either side of where he faces he can still hook the ball away.</summary>
    private const float HookArc = Trig.PI / 3f;

    /// <summary>Over the nearer touchline if he faces it, else upfield; nothing when he can turn to neither.</summary>
    public cActionLongball? controlClearance()
    {
        int direction = team.goalDirection;
        v3d pos = v3d.pitchPos(direction, getPosition(0f));
        float facing = cRot.pitchAngle(rot.angle(0f), direction);
        if (ClearOverTouchline(pos, facing, out _) is { } target)
        {
            if (MathF.Abs(pos.vy) < 5f && pos.vx > 48f)
                target.vx += 10f * rand.Float();
        }
        else if (ClearUpfield(pos, facing) is { } ahead)
        {
            target = ahead;
        }
        else
        {
            return null;
        }
        target = v3d.pitchPos(direction, target);
        return new cActionLongball(target, ClearanceError)
        {
            curl = getCrossCurl(target, 0f),
            pruneUp = TeamID.BOTH,
            clearance = true,
        };
    }

    /// <param name="toFar">whether it is the line at negative y</param>
    private v3d? ClearOverTouchline(v3d pos, float facing, out bool toFar)
    {
        const float goalLine = -cSoccerEngine.pitchHalfLength,
            farEnd = -22f,
            touchline = cSoccerEngine.pitchHalfWidth,
            beyond = 40f;
        var reach = new cArc(facing - HookArc, facing + HookArc);
        var near = new cArc(cRot.vectorToAngle(pos, new(farEnd, touchline)), cRot.vectorToAngle(pos, new(goalLine, touchline)));
        var far = new cArc(cRot.vectorToAngle(pos, new(goalLine, -touchline)), cRot.vectorToAngle(pos, new(farEnd, -touchline)));
        bool canNear = pos.vy > -10f && cRot.arcOverlap(near, reach),
            canFar = pos.vy < 10f && cRot.arcOverlap(far, reach);
        toFar = canFar && (!canNear || MathF.Abs(facing) < Trig.PI / 2f);
        if (!canNear && !canFar)
            return null;
        float line = toFar ? -beyond : beyond;
        float angle = cRot.clampToArc(cRot.vectorToAngle(pos, new(-40f, line)), toFar ? far : near);
        float x = pos.vx + Trig.Sin(angle) * (line - pos.vy) + 10f * rand.Float();
        return new v3d(x, line + 10f * rand.Float());
    }

    private v3d? ClearUpfield(v3d pos, float facing)
    {
        const float ahead = Trig.PI / 2f,
            wide = 0.7853982f,
            narrow = 0.2617994f,
            aMoment = 0.1f;
        var arc = cRot.turnDistArc(facing, rot.angvel(0f), aMoment, cRot.maxSpeed, cRot.maxAcc);
        if (!cRot.arcIntersection(ref arc, new cArc(ahead - wide, ahead + wide)))
            return null;
        cRot.arcIntersection(ref arc, new cArc(ahead - narrow, ahead + narrow));
        float angle = arc.from + rand.bellCurve(4) * cRot.clamp(arc.to - arc.from);
        v3d target = pos + cRot.angleToVector(angle) * (10f + 7f * rand.Float());
        var stance = chooseFootAndTurn(
            match.ball.getPosition(0f),
            v3d.pitchPos(team.goalDirection, target),
            new cArc(1.134464f, 0.2617994f),
            0f,
            PlayerAnimation.PASS_LONG
        );
        return stance.turn.success ? target : null;
    }
}
