namespace ME;

/// <content>Each man's own way of holding his place, and the runs that take the team there.</content>
public sealed partial class cTeam
{
    /// <summary>The man who runs after a ball that nobody will reach.</summary>
    private cPlayer? chaser;

    public bool IsChaser(cPlayer player) => player == chaser;

    /// <summary>Copies the men on the pitch into the array that decisions go through.</summary>
    public void CreateQuickTeamPos()
    {
        int count = 0;
        foreach (var player in teamPos.Values)
        {
            player.quickTeamPos = count;
            quickTeamPos[count++] = player;
        }
        quickTeamLength = count;
    }

    /// <summary>Every five to fifteen seconds a man varies his place anew.</summary>
    public void UpdateOffsetSeeds()
    {
        float dt = StateLength;
        var rand = soccerEngine.rand;
        foreach (var player in QuickTeam)
        {
            player.noiseSeedUpdateTime -= dt;
            if (player.noiseSeedUpdateTime >= 0f)
                continue;
            for (int i = 0; i < player.formationNoiseValues.Length; i++)
                player.formationNoiseValues[i] = rand.Float();
            player.noiseSeedUpdateTime = 5f + 10f * rand.Float();
        }
    }

    /// <summary>Moves everyone's place by his offset; good positioning keeps it small.</summary>
    public void UpdateFormationOffset(bool attacking)
    {
        float smoothing = Clamp01(StateLength / (attacking ? 1.5f : 2.5f));
        float fluidity = Inst.formationFluidityid.value switch
        {
            FormationFluidityLow => 0.6f,
            FormationFluidityHigh => 3f,
            _ => 1.5f,
        };
        foreach (var player in QuickTeam)
        {
            (float scale, float flat) = player.currentTacticalPos switch
            {
                TacticalPos.DC or TacticalPos.DLR => (fluidity * 0.6f, 0.3f),
                TacticalPos.DM or TacticalPos.DMLR => (fluidity * 0.8f, 0.6f),
                _ => (fluidity, 1f),
            };
            float positioning = Clamp01(player.attributes.positioning.value);
            float widest = scale * (attacking ? 5f : 3f),
                smallest = scale * (attacking ? 2f : 1f);
            float radius = widest + (smallest - widest) * positioning;
            float length = flat + ((attacking ? 1f : 0.4f) * flat - flat) * positioning;
            v2d offset = player.RandomPointInCircle(radius, length, 7, 8),
                before = player.prevFormationNoise;
            var noise = new v2d(before.x + smoothing * (offset.x - before.x), before.y + smoothing * (offset.y - before.y));
            player.formationNoise = noise;
            ref v2d place = ref formationReport.formationPositions[player.teamPos - 1];
            place = new v2d(Math.Clamp(place.x + noise.x, -50f, 50f), Math.Clamp(place.y + noise.y, -38f, 38f));
        }
    }

    /// <summary>Works out everyone's place and starts his run there. A temporary call only shows where they would all end up.</summary>
    public void PlayersToFormationPositions(v3d ballPos, bool isTemporary, cFormationOptions options)
    {
        v3d ball = v3d.pitchPos(goalDirection, HoldLine(ballPos, match.ball.getPosition(0f), match.teamInPlay));
        float dt = StateLength;
        chaser = null;
        foreach (var player in QuickTeam)
        {
            player.formationPosChanged = false;
            player.formationRunSpeed = options.speed;
            match.formation.CalculateFormationPosition(player, ball);
        }
        if (!isTemporary)
        {
            PartPlaces();
            SendAfterLostBall();
        }
        foreach (var player in QuickTeam)
        {
            match.formation.MakeFormationRun(player, ball, options);
            if (!isTemporary)
                player.formationReactionTime = MathF.Max(player.formationReactionTime - dt, 0f);
            if (!player.formationPosChanged)
                player.formationPosBaseShape = null;
            else if (isTemporary)
                player.formationPosBaseShape =
                    player.formationPitchPos - new v3d(player.formationNoise.x, player.formationNoise.y) * goalDirection;
        }
        offsideTrapLine = -52f;
    }

    /// <summary>A ball that rolls out is not given up before it is out: the nearest man of the side that would lose it runs after it.</summary>
    private void SendAfterLostBall()
    {
        const float leastTime = 0.7f,
            fastestBall = 12f,
            range = 60f;
        if (
            match.engineState > engineStates.FREE_BALL
            || match.nextEngineState != engineStates.OUT_OF_PLAY
            || match.teamInPlay != homeAway
            || StateLength < leastTime
            || v3d.getLengthXY(match.ball.getVelocity(StateLength)) > fastestBall
        )
            return;
        v3d way = cMatch.clampToPitch(match.ball.getPosition(StateLength), 0.5f);
        float nearest = range;
        foreach (var player in QuickTeam)
        {
            float distance = v3d.distXY(player.startPosition, way);
            if (distance >= nearest || player.IsGoalkeeper || player.makingIndependentRun || player.isIndependent(0f))
                continue;
            nearest = distance;
            chaser = player;
        }
        if (chaser is not null)
            chaser.formationPitchPos = way;
    }

    /// <summary>
    /// Keeps two men from going to the same place: a man who has no duty there makes room, else the one who plays further up.
    /// </summary>
    private void PartPlaces()
    {
        const float least = 1.6f;
        var men = QuickTeam;
        for (int i = 1; i < men.Count; i++)
        {
            for (int j = 0; j < i; j++)
            {
                v3d way = men[i].formationPitchPos - men[j].formationPitchPos;
                if (MathF.Abs(way.vx) >= least || MathF.Abs(way.vy) >= least || v3d.lengthSquared(way) >= least * least)
                    continue;
                bool firstStays = Claim(men[j]) >= Claim(men[i]);
                cPlayer stays = men[firstStays ? j : i],
                    goes = men[firstStays ? i : j];
                if (!firstStays)
                    way = -way;
                if (v3d.lengthSquared(way) < 0.01f)
                    way = new v3d(goalDirection, 0f);
                goes.formationPitchPos = stays.formationPitchPos + v3d.normScale(way, least);
            }
        }

        static int Claim(cPlayer player) => (player.currentFormationData.IsSet ? 100 : 0) - (int)player.currentTacticalPos;
    }

    /// <summary>
    /// The place of the ball that the shape follows. A team that keeps the ball deep in its own half does not drop back with it.
    /// </summary>
    private v3d HoldLine(v3d ballPos, v3d now, TeamID teamInPlay)
    {
        float before = match.prevBallPos.vx * goalDirection;
        bool dropsBack = teamInPlay == homeAway && match.nextTeamInPlay == homeAway && now.vx * goalDirection < before && before < -15f;
        return new v3d(dropsBack ? match.prevBallPos.vx : ballPos.vx, ballPos.vy);
    }

    public void StoreStateEndPositions(bool storeBall)
    {
        float end = MathF.Max(StateLength, 0.01f);
        foreach (var player in teamPos.Values)
            player.stateEndPosition = player.getPosition(end);
        if (storeBall)
            match.ball.stateEndPosition = match.ball.getPosition(end);
    }
}
