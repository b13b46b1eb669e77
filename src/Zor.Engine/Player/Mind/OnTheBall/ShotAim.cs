namespace ME;

/// <summary>Where a shot goes.</summary>
public sealed class ShotAim(cPlayer player) : PlayerPart(player)
{
    public const float HalfGoal = cSoccerEngine.goalY / 2f;

    /// <summary>The most that a shot goes astray, up or to a side.</summary>
    private const float MostShotError = 0.34906587f;

    /// <summary>The most that a header goes astray: the forehead aims worse than the foot.</summary>
    private const float MostHeaderError = 0.7f;

    /// <summary>How much of the height of any other shot a penalty has: nobody risks the bar.</summary>
    private const float PenaltyHeight = 0.8f;

    private readonly List<cPlayer> shotBlockers = [];

    public shotTypes selectShotType(float interval)
    {
        float height = match.ball.getPosition(interval).vz;
        var limits = setup.aiDefines;
        if (height <= limits.maxHeightKick)
            return shotTypes.KICK;
        if (height <= limits.maxHeightVolley)
            return shotTypes.VOLLEY;
        return height <= limits.maxHeightDivingHeader ? shotTypes.DIVING_HEADER : shotTypes.HEADER;
    }

    /// <summary>What he aims at, past the men in his way, and how hard he strikes.</summary>
    public cShotAimRes GetShotAim(int goalDirection, v3d vToGoal, float distToGoal, shotTypes shotType, float interval)
    {
        v3d ballPos = match.ball.getPosition(interval);
        v3d goal = AttackedGoal(goalDirection);
        v3d left = goal - new v3d(0f, HalfGoal * goalDirection),
            right = goal + new v3d(0f, HalfGoal * goalDirection);
        float pressure = FindShotBlockers(ballPos, goalDirection, interval);
        var opponents = team.otherTeam;
        var side = selectShotSide(
            opponents.getInterceptors(ballPos, goal, shotBlockers, 1f, interval),
            opponents.getInterceptors(ballPos, left, shotBlockers, 1f, interval),
            opponents.getInterceptors(ballPos, right, shotBlockers, 1f, interval)
        );

        var height = shotAimHeight.MIDDLE;
        float speed = setup.kick.strike.min,
            lateral = 0f;
        if (shotType is shotTypes.KICK or shotTypes.VOLLEY)
        {
            height = KickedShotHeight(distToGoal);
            float strength = rand.bellCurve(4) + 0.5f;
            bool tapIn = MathF.Abs(vToGoal.vx) <= setup.aiDefines.maxDistTapIn && AimTapIn(ballPos.vy, out lateral);
            bool placed = tapIn || distToGoal <= setup.aiDefines.maxDistPlaced;
            var band = placed ? setup.kick.strike : setup.kick.drive;
            shotType = placed ? shotTypes.PLACED : shotTypes.DRIVE;
            speed = band.min + strength * (band.max - band.min);
        }
        else if (shotType == shotTypes.HEADER)
        {
            height = (shotAimHeight)rand.Int(3);
            speed = HeadedShotSpeed(match.ball.getVelocity(interval), vToGoal);
            // In the crowd after a corner or free kick no way looks free. The goalkeeper covers the middle of the goal, so he aims to a
            // side.
            if (side == shotAimWidth.MIDDLE && match.afterGoalmouthDeadball == goalDirection)
                side = rand.Float() > 0.5f ? shotAimWidth.LEFT : shotAimWidth.RIGHT;
        }
        if (lateral == 0f)
        {
            float inside = HalfGoal - (0.5f + rand.Float());
            lateral =
                side == shotAimWidth.MIDDLE ? 0f
                : side == shotAimWidth.LEFT ? -inside * goalDirection
                : inside * goalDirection;
        }
        const float third = cSoccerEngine.goalZ / 3f;
        float z = third * (int)height + third * rand.Float();
        var aim = new v3d(goal.vx, lateral, z);
        return new cShotAimRes(aim, speed, shotType, aim, 0f, 0f, pressure);
    }

    /// <summary>The shot as it is struck: hurry and opponents spoil it, skill and calm keep it true.</summary>
    public cShotAimRes selectShotAim(int goalDirection, v3d vToGoal, float distToGoal, shotTypes shotType, specialShotTypes specialType)
    {
        var limits = setup.aiDefines;
        v3d ballPos = match.ball.getPosition(0f);
        var aim = GetShotAim(goalDirection, vToGoal, distToGoal, shotType, 0f);
        if (specialType == specialShotTypes.PEN)
            aim = aim with { aimPos = new v3d(aim.aimPos.vx, aim.aimPos.vy, aim.aimPos.vz * PenaltyHeight) };
        float time = match.time - match.prevStateTime + (man.inControl() ? 1f : 0f);
        float hurry = (2f - Math.Clamp(time, 0f, 2f)) / 2f;
        float trouble = 2f * hurry + 2f * Math.Clamp(aim.pressure, 0f, 1f);
        bool headed = aim.shotType == shotTypes.HEADER;
        float mostUp = headed ? limits.maxHeadedShotErrV : limits.maxShotErrV,
            furthest = headed ? MostHeaderError : MostShotError;
        float scale = headed
            ? (trouble + 2f * rand.Float()) * 0.04f
            : (trouble + 5f * Math.Clamp((aim.speed - 15f) / 25f, 0f, 1f) + 3f * rand.Float()) * 0.01f;
        float inaccuracy = ShotInaccuracy(specialType, headed, distToGoal);
        float across = MathF.Min(limits.maxShotErrH * scale * inaccuracy * rand.Float(), furthest) * rand.Toss(0.5f);
        float up = MathF.Min(mostUp * scale * inaccuracy * rand.Float(), furthest);

        v3d way = v3d.rotateXY(aim.aimPos - ballPos, across);
        way = v3d.rotateZ(way, Trig.Atan2(way.vz, v3d.getLengthXY(way)) + up);
        if (way.vx * goalDirection < 0.1f)
            way.vx = 0.1f * goalDirection;
        float power = specialType switch
        {
            specialShotTypes.FREE_KICK => 1.1f,
            specialShotTypes.PEN => 1.2f,
            _ => 1f,
        };
        return aim with
        {
            pos = ballPos + way * ((aim.aimPos.vx - ballPos.vx) / way.vx),
            speed = aim.speed * power,
            errorH = limits.maxShotErrH * inaccuracy,
            errorV = mostUp * inaccuracy,
        };
    }

    /// <summary>A direct free kick goes high and close to a post, and harder than other shots: nobody disturbs the run-up.</summary>
    public cShotAimRes selectFreekickAim(int goalDirection)
    {
        const float harder = 1.2f;
        var drive = setup.kick.drive;
        float side = 3.51f * rand.Toss(0.5f);
        var aim = new v3d(cSoccerEngine.pitchHalfLength * goalDirection, side, 1.5f + 0.94f * rand.Float());
        float speed = harder * (drive.min + (rand.bellCurve(4) + 0.5f) * (drive.max - drive.min));
        v3d error = rand.randXY(((1f - man.attributes.freekicks.value) * 1.6f + 0.6f) * rand.Float());
        return new cShotAimRes(aim + new v3d(0f, error.vx, error.vy), speed, shotTypes.DRIVE, aim, error.vx, error.vy, 0f);
    }

    /// <summary>How steeply a shot leaves the ground.</summary>
    public static float getShotAngle(float distToGoal, v3d shotVec) =>
        distToGoal < 15f
            ? Math.Clamp(Trig.Atan2(shotVec.vz, v3d.getLengthXY(shotVec)), 0.01f, 0.55f)
            : MathF.Min((distToGoal - 15f) / (45f - 2.5f * shotVec.vz) * Trig.PI / 6f, 0.5235988f);

    public Foot shootChooseFoot(v3d ballPos, v3d kickTarget) =>
        man.preferredFoot == Foot.BOTH || v3d.distSquaredXY(ballPos, kickTarget) < 64f
            ? man.chooseFoot(ballPos, kickTarget)
            : man.preferredFoot;

    private v3d AttackedGoal(int goalDirection) => man.soccerEngine.places.goal[(goalDirection + 1) / 2];

    /// <summary>Notes the opponents between the ball and the goal, and returns 1 when two of them are at the ball.</summary>
    private float FindShotBlockers(v3d ballPos, int goalDirection, float interval)
    {
        v3d from = v3d.pitchPos(goalDirection, ballPos);
        float low = MathF.Min(from.vy, -HalfGoal),
            high = MathF.Max(from.vy, HalfGoal);
        int close = 0;
        shotBlockers.Clear();
        foreach (var opponent in team.otherTeam.teamPos.Values)
        {
            v3d pos = opponent.getPosition(interval),
                ahead = v3d.pitchPos(goalDirection, pos);
            if (ahead.vx <= from.vx || ahead.vx >= 52.5f || ahead.vy <= low || ahead.vy >= high)
                continue;
            shotBlockers.Add(opponent);
            if (v3d.distSquared(pos, ballPos) < 1f)
                close++;
        }
        return close >= 2 ? 1f : 0f;
    }

    /// <summary>The side that is free, or where he guesses the way is clearest.</summary>
    private shotAimWidth selectShotSide(cInterceptors centre, cInterceptors left, cInterceptors right)
    {
        if (centre.interceptors.Count == 0)
            return shotAimWidth.MIDDLE;
        bool leftFree = left.interceptors.Count == 0,
            rightFree = right.interceptors.Count == 0;
        if (leftFree && rightFree)
            return rand.Float() > 0.5f ? shotAimWidth.LEFT : shotAimWidth.RIGHT;
        if (leftFree || rightFree)
            return leftFree ? shotAimWidth.LEFT : shotAimWidth.RIGHT;
        bool leftBeatsCentre = left.bestRatio < centre.bestRatio - 0.1f + 0.2f * rand.Float();
        var winner = leftBeatsCentre ? left : centre;
        if (right.bestRatio < winner.bestRatio - 0.1f + 0.2f * rand.Float())
            return shotAimWidth.RIGHT;
        return leftBeatsCentre ? shotAimWidth.LEFT : shotAimWidth.MIDDLE;
    }

    private shotAimHeight KickedShotHeight(float distance)
    {
        if (distance < 4f)
            return shotAimHeight.LOW;
        if (distance < 8f)
            return rand.Float() > 0.5f ? shotAimHeight.LOW : shotAimHeight.MIDDLE;
        if (distance < 20f)
            return (shotAimHeight)rand.Int(3);
        return rand.Float() > 0.5f ? shotAimHeight.LOW : shotAimHeight.HIGH;
    }

    /// <summary>From right in front of the line the ball goes straight in, inside the post if it lies near one.</summary>
    private bool AimTapIn(float y, out float lateral)
    {
        float side = y < 0f ? -1f : 1f,
            inside = HalfGoal - MathF.Abs(y);
        lateral = inside < setup.aiDefines.inPostAimTapIn ? side * (HalfGoal - setup.aiDefines.inPostAimTapIn) : y;
        if (inside >= 0f || -inside < setup.aiDefines.outPostTapIn)
            return true;
        lateral = 0f;
        return false;
    }

    /// <summary>
    /// How fast he heads at the goal. A man who is strong in the air heads hard, and a ball that comes towards the goal keeps some of its
    /// pace.
    /// </summary>
    private float HeadedShotSpeed(v3d ballVel, v3d toGoal)
    {
        const float fastest = 25f,
            usualStrength = 0.45f,
            gained = 8f;
        var head = setup.kick.head;
        float speed = head.max - rand.Float() * (head.max - head.min) + gained * (man.attributes.aerialAbility.value - usualStrength);
        return v3d.dot(ballVel, toGoal) > 0f ? MathF.Min(speed + 0.2f * v3d.length(ballVel), fastest) : speed;
    }

    private float ShotInaccuracy(specialShotTypes kind, bool headed, float distance)
    {
        var a = man.attributes;
        if (kind == specialShotTypes.FREE_KICK)
            return 10f * (1.5f - (1.5f - 0.7f) * a.freekicks.value);
        if (kind == specialShotTypes.PEN)
            return setup.PENALTY_ERROR * (0.47f - (0.47f - 0.3f) * a.penalties.value);
        const float worst = 4.1f,
            best = 2f,
            worstHeader = 117f,
            headerSkill = 107f;
        float finishing = a.finishing.value,
            composure = a.composure.value;
        if (headed)
            return MathF.Max(worstHeader - headerSkill * (finishing + 3f * a.aerialAbility.value) / 4f, 0f);
        var (ease, skill) = distance switch
        {
            > 15f => (0f, (finishing + a.longshots.value + composure) / 3f),
            > 10f => (1f, (finishing + composure) / 2f),
            > 6f => (2f, (finishing + composure) / 2f),
            _ => (2.5f, (finishing + composure) / 2f),
        };
        return (setup.SHOOT_ACCURACY_WEIGHT - ease) * (worst - setup.SHOOT_SKILL_SCALE * (worst - best) * skill);
    }
}
