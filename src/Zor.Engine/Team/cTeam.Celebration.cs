namespace ME;

/// <content>The scorer runs off to celebrate, and some of his team-mates follow him.</content>
public sealed partial class cTeam
{
    private const float CELEBRATE_START_DELAY_TIME = 0.2f;
    private const int Legs = 7;
    private const float Fan = 3f * Trig.PI / 4f;

    private static readonly v3d[] celebrationPoints =
    [
        new(49.5f, 36.5f),
        new(49.5f, -36.5f),
        new(27f, 36.5f),
        new(27f, -36.5f),
        new(49.5f, 24f),
        new(49.5f, -24f),
    ];

    private readonly List<cPlayer> joiners = [];

    /// <summary>Plans the celebration and returns how long it lasts.</summary>
    public float celebrateGoal(StateInfo esi)
    {
        var rand = soccerEngine.rand;
        float sprint = rand.randSpeed("sprint");
        rand.randSpeed("jog");
        var kind = soccerEngine.GetRandomCelebration();
        var flourish = soccerEngine.GetRandomFlourish();
        esi.celebType = kind;
        esi.celebCount = 0;
        players.TryGetValue(esi.celebrator ?? 0, out var celebrator);
        v3d point = ChooseCelebrationPoint(esi, celebrator);
        esi.celebPoint = point;

        float runEnd = 5f,
            pathEnd = 3f;
        if (celebrator is not null)
        {
            esi.runStartPoint = celebrator.getPosition(0f);
            runEnd = RunToCelebrate(celebrator, point, kind, flourish, sprint);
            pathEnd = runEnd + 2f;
        }
        ChooseJoiners(celebrator, celebrator?.getPosition(0f) ?? point, esi.shootout == true ? 10 : 3 + rand.Int(4));
        float leg = MathF.Max(pathEnd / Legs, 0.1f);
        v3d start = celebrator?.startPosition ?? default;
        for (int i = 0; i < joiners.Count; i++)
        {
            float angle = cRot.vectorToAngle(start, point) + Trig.PI / 4f - Fan / (2f * joiners.Count) + i * Fan / joiners.Count;
            FollowCelebrator(joiners[i], celebrator, angle, leg, runEnd, sprint);
        }
        return Math.Clamp(runEnd + 4f, 6f, 11f);
    }

    private v3d ChooseCelebrationPoint(StateInfo esi, cPlayer? celebrator)
    {
        int direction = esi.goalDirection ?? goalDirection;
        if (esi.shootout == true)
        {
            v3d corner = new v3d(48.5f, soccerEngine.rand.Float() < 0.5f ? 19.5f : -19.5f) + soccerEngine.rand.randXY(2f);
            return new v3d(corner.vx * direction, corner.vy, corner.vz);
        }
        v3d point = celebrationPoints[^1];
        float furthest = 0f;
        foreach (var candidate in celebrationPoints)
        {
            if (celebrator is null)
                break;
            v3d placed = new(candidate.vx * direction, candidate.vy, 0f);
            float distance = v3d.dist(celebrator.startPosition, placed);
            if (distance <= furthest)
                continue;
            furthest = distance;
            point = candidate;
        }
        return new v3d(point.vx * direction, point.vy, 0f);
    }

    /// <summary>Runs off and slides, or slows down with a gesture; returns when he stands.</summary>
    private float RunToCelebrate(cPlayer player, v3d point, celebTypes kind, flourishTypes flourish, float sprint)
    {
        v3d from = player.getPosition(0f),
            back = v3d.normalize(from - point);
        StandAtStart(player, from);
        if (kind is celebTypes.KNEE_SLIDE or celebTypes.CHEST_SLIDE)
        {
            cRun.append(player, point + back * 8f, 8f, 10f, 1, 1f);
            Play(player, PlayerAnimation.CELEBRATION, match.time + player.run.stop, (int)kind);
            player.run.slowToStop(4f, 0f);
        }
        else
        {
            cRun.append(player, point + (from - point) * 0.7f, sprint - 3f, 10f, 1, 1f);
            Play(player, PlayerAnimation.CELEBRATION, match.time + player.run.stop, (int)kind);
            cRun.append(player, point + back * 3f, 7f, 3f, 1, 1f);
            player.run.slowToStop(4f, 0f);
            Play(player, PlayerAnimation.FLOURISH, match.time + player.run.stop - 0.5f, (int)flourish);
        }
        return player.run.stop;
    }

    private void ChooseJoiners(cPlayer? celebrator, v3d centre, int most)
    {
        joiners.Clear();
        foreach (var player in teamPos.Values)
        {
            if (player != celebrator && !(player.isIndependent(0f) && player.isOnGround(0f)))
                joiners.Add(player);
        }
        while (joiners.Count > most)
        {
            int furthest = 0;
            for (int i = 1; i < joiners.Count; i++)
            {
                if (v3d.dist(joiners[i].startPosition, centre) > v3d.dist(joiners[furthest].startPosition, centre))
                    furthest = i;
            }
            joiners.RemoveAt(furthest);
        }
    }

    private void FollowCelebrator(cPlayer player, cPlayer? celebrator, float angle, float leg, float runEnd, float sprint)
    {
        var rand = soccerEngine.rand;
        var gesture = soccerEngine.GetRandomBackgroundFlourish();
        float early = rand.Float(),
            share = rand.Float();
        Play(
            player,
            PlayerAnimation.BACKRGOUND_FLOURISH,
            early < 0.4f ? match.time + runEnd * share : match.time - 1f + 3f * share,
            (int)gesture
        );
        v3d offset = new v3d(3f * Trig.Cos(angle), 3f * Trig.Sin(angle)) + rand.randXY(0.5f);

        StandAtStart(player, player.startPosition);
        player.run.stop = CELEBRATE_START_DELAY_TIME;
        for (int i = 0; i < Legs; i++)
        {
            v3d target = offset + (celebrator?.getPosition(leg * (i + 1) + CELEBRATE_START_DELAY_TIME) ?? default);
            float speed = MathF.Min(sprint, MathF.Max(0.1f, 0.8f * v3d.dist(player.getPosition(leg * i), target) / leg));
            cRun.append(player, target, speed, 15f, 1, 1f);
            if (i < Legs - 1)
                player.run.chopEnd(leg * (i + 1) + CELEBRATE_START_DELAY_TIME);
        }
        player.run.slowToStop(10f, 0f);
        player.rot.slowToStop(player.rot.angle(0f), player.rot.angvel(0f), cRot.maxAcc);
    }

    private static void StandAtStart(cPlayer player, v3d pos)
    {
        player.syncToState();
        player.run.Set(pos, default, 0f);
        player.playerMoved(true, false);
    }

    private static void Play(cPlayer player, PlayerAnimation animation, float time, int kind) =>
        player.animationList.Add(new cPlayerAnimation(animation, time, null) { celebrationType = kind });
}
