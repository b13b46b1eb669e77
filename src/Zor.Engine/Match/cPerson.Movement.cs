namespace ME;

/// <content>The orders that send a person somewhere.</content>
public abstract partial class cPerson
{
    /// <summary>
    /// Plans the run of the state being made, unless there is one already, and returns its length.
    /// <paramref name="transition"/> below 1 puts him there, 1 runs at <paramref name="exactSpeed"/>, 2 arrives after <paramref name="time"/> seconds.
    /// </summary>
    public float move(v3d v, int transition, float exactSpeed, float time, float stopAtEnd, float accelMul)
    {
        startPosition.vz = 0f;
        if (moved)
            return 0f;
        v3d target = v3d.flattenZ(v);
        cRun before = run,
            next = SpareRun();
        if (transition < 1)
        {
            startPosition = target;
            next.Set(startPosition, default, 0f);
        }
        else
        {
            if (GoalInTheWay(startPosition, target) is { } goal)
            {
                next = avoidGoal(goal, startPosition, target);
                // A man who cannot be there in time arrives late.
                if (transition > 1)
                    next.scale(MathF.Max(time / next.stop, next.TopSpeed / maxiSpeed));
            }
            else if (transition == 1)
            {
                next.moveTo(startPosition, target, ref startVelocity, exactSpeed, maxiAccel * accelMul);
            }
            else
            {
                next.moveToTime(startPosition, target, startVelocity, time, maxiAccel * accelMul);
            }
            float speed = transition == 1 ? exactSpeed : v3d.length(next.sections.Last.vel);
            effort = MathF.Min(1f, speed / maxiSpeed);
        }
        run = before;
        Install(next);
        if (stopAtEnd > 0f)
            run.stopAtEnd(stopAtEnd);
        return run.stop == 0f ? 0.1f : run.stop;
    }

    /// <summary>Adds to his run while he is busy with something of his own, such as a slide; otherwise replaces his last run.</summary>
    public float appendRun(v3d v, int transition, float exactSpeed, float time)
    {
        if (getIndyType(0f) != indyTypes.NONE)
        {
            cRun.append(this, v, exactSpeed, 10f, transition, time - run.stop);
            return 0f;
        }
        removeRun();
        return move(v, transition, exactSpeed, time, 0f, 1f);
    }

    public float moveAndRotate(v3d v, int transition, float exactSpeed, float time, float stopAtEnd, float accelMul) =>
        RotateAlong(move(v, transition, exactSpeed, time, stopAtEnd, accelMul));

    public float runStandStill(float timeTaken)
    {
        if (!moved)
        {
            cRun next = SpareRun();
            next.standStill(startPosition, timeTaken);
            Install(next);
        }
        return timeTaken;
    }

    /// <summary>Runs on from his last plan to a point at a top speed.</summary>
    public float moveTo(v3d pos, float topSpeed) => EndMove(WalkRoundGoal(pos) ?? newRun.moveTo(pos, topSpeed, maxiAccel), topSpeed);

    /// <summary>Runs to a point and arrives there with a given speed.</summary>
    public float moveToX(v3d pos, float endSpeed, float topSpeed) =>
        EndMove(WalkRoundGoal(pos) ?? newRun.moveToX(pos, endSpeed, topSpeed, maxiAccel), topSpeed);

    /// <summary>Arrives at a point after a time.</summary>
    public float moveToTime(v3d pos, float time)
    {
        float taken = WalkRoundGoal(pos) ?? newRun.moveToTime(pos, time, maxiAccel);
        return EndMove(taken, v3d.length(newRun.sections.Last.vel));
    }

    public float moveToAndRotate(v3d dest, float topSpeed, float finalSpeed) =>
        RotateAlong(finalSpeed < 0f ? moveTo(dest, topSpeed) : moveToX(dest, finalSpeed, topSpeed));

    public float moveToTimeAndRotate(v3d dest, float interval) => RotateAlong(moveToTime(dest, interval));

    /// <summary>Runs to a point, or to a distance from it, and stops. A speed of 0 is 9 m/s.</summary>
    public float runToPos(v3d endPos, float speed, float dist)
    {
        v3d start = newRun.position(0f);
        v3d target = dist > 0f ? v3d.distanceFrom(endPos, dist, start) : endPos;
        if (v3d.distSquared(start, target) < 0.81f && v3d.lengthSquared(newRun.velocity(0f)) < 1.5f)
        {
            newRun.addSection(0.1f, start, default);
            return 0.1f;
        }
        return MathF.Max(0.1f, newRun.moveToX(target, 0f, speed == 0f ? 9f : speed, 9f));
    }

    /// <summary>Arrives at a point in time if he can, or gets there as soon as his speed allows.</summary>
    public float headFor(v3d pos, float interval, float speed)
    {
        if (interceptPointNew(pos, interval, 0f))
            return moveToTime(pos, interval);
        float time = moveTo(pos, speed);
        standStill(0.1f);
        return time;
    }

    public float standStill(float timeTaken)
    {
        newRun.standStill(timeTaken);
        setNewRun();
        return timeTaken;
    }

    /// <summary>Leaves by the "tunnel", to the "bench" or through the "subEntrance".</summary>
    public float leavePitch(string type, int dirIndex)
    {
        cPlaces places = match.soccerEngine.places;
        v3d destination = type switch
        {
            "bench" => places.bench[dirIndex],
            "subEntrance" => places.subEntrance[0],
            _ => places.tunnel,
        };
        syncToState();
        return moveTo(destination, match.seSetup.movements.jog);
    }

    public void updateEffort(float speed) => effort = MathF.Min(1f, effort + speed / maxiSpeed);

    private float EndMove(float taken, float speed)
    {
        updateEffort(speed);
        setNewRun();
        return MathF.Max(taken, 0.01f);
    }

    /// <summary>Turns him to face along the run just planned; on a short run the turn ends with it.</summary>
    private float RotateAlong(float taken)
    {
        rot.rotFromRun(this, rot.angle(0f), 5f);
        taken = MathF.Max(taken, 0.01f);
        if (taken < 1f)
            rot.moveToTime(rot.angle(0f), rot.angle(taken), rot.angvel(0f), taken, 0, 30f, 60f);
        return taken;
    }
}
