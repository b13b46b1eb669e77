using static ME.cFormationConstants;

namespace ME;

/// <content>The lines of the team's shape, in metres from its own goal line. Each state moves them on from the last one's.</content>
public sealed partial class cTeam
{
    private const float LastThird = 34.666668f;
    private const float UsualMargin = 5f;

    /// <summary>Forwards who help out in defence come no nearer to the back line than this.</summary>
    private const float ShortestShape = 12f;

    /// <summary>
    /// How far up the forwards wait while the opponents play the ball out from the back, unless they are told to press them there.
    /// </summary>
    private const float OffTheirBacks = 62f;

    /// <summary>
    /// How many shots a side puts up with in 90 minutes, and how many more bring all its forwards back and keep its midfield from attacking.
    /// </summary>
    private const float UsualShots = 11.5f,
        TooManyShots = 1f;

    /// <summary>How much sooner the back line comes up behind a side that presses together.</summary>
    private const float FollowsHunters = 0.3f;

    /// <summary>The distance of the ball from the team's own goal line.</summary>
    private float FromOwnGoal(v3d pos) => pos.vx * goalDirection + cSoccerEngine.pitchHalfLength;

    private float PenaltyAreaDepth => match.seSetup.dimensions.penaltyarea.x;

    private float StateLength => match.nextStateTime - match.time;

    /// <summary>Gives a team without earlier lines those of its forwards and defenders as they stand.</summary>
    public void PopulateMissingFormationStateData()
    {
        if (prevFormationToX == -1f)
            prevFormationToX = formationToX = MeanStart(POS_FC_FLR);
        if (prevFormationFromX == -1f)
            prevFormationFromX = formationFromX = MeanStart(POS_DC_DLR);
    }

    public void AttackingBackline(v3d ballPos)
    {
        var edges = formationReport.formationEdges;
        switch (match.currentSetPiece)
        {
            case eFormationSetPiece.KEEPER_KICK:
                edges.backline = KickLength(17f, 25f, 42f);
                return;
            case eFormationSetPiece.GOAL_KICK:
                edges.backline = KickLength(17f, 30f, 42f);
                return;
        }
        ref var factors = ref formationReport.factors;
        float ball = FromOwnGoal(ballPos),
            from = prevFormationFromX,
            to = prevFormationToX,
            dt = StateLength,
            area = PenaltyAreaDepth;
        float advance = Clamp01((ball - (from + 5f)) / (to - (from + 5f) - 0.3f * (to - from)));
        float target =
            ball < area ? MathF.Max(ball, 5f) : area + (50f - area) * MathF.Min(Trig.Pow(Clamp01((ball - area) / 52f), 1.3f), 1f);
        float rate = ball > LastThird ? 3f : 6f;
        edges.backline = from + (target - from) * Clamp01(advance * Clamp01(dt / rate));
        factors.defendersSprint = false;
        factors.defensiveSqueeze = Decay(factors.defensiveSqueeze, Clamp01(MathF.Max(advance, 0.5f) * Clamp01(dt / 5f)));
        factors.midfieldSqueeze = Decay(factors.midfieldSqueeze, Clamp01(MathF.Max(advance, 0.3f) * Clamp01(dt * 0.5f)));
        (float low, float high) = Mentality switch
        {
            MentalityVeryDef => (-21f, 77.5f),
            MentalityDef => (-23.5f, 77.5f),
            MentalityAtt => (-28.5f, 75f),
            MentalityVeryAtt => (-31f, 72.5f),
            _ => (-26f, 77.5f),
        };
        factors.forwardPush = Clamp01((to - 52f - low) / (high - low));
        factors.forwardsTrackback = Decay(factors.forwardsTrackback, Clamp01(dt / 0.1f));
    }

    /// <summary>Keeps the forwards a little behind the ball or the opponents' last men, the closer the further up they are.</summary>
    public void DefendingFrontline(v3d ballPos)
    {
        float ball = FromOwnGoal(ballPos);
        float score = cGameutil.GetScoreBetweenLimits(ball, 26.5f, 37f, 72.5f);
        float distance = score > 0f ? 7f - 6f * MathF.Min(score, 1f) : 7f + 5f * MathF.Min(MathF.Abs(score), 1f);
        ref var factors = ref formationReport.factors;
        factors.midfieldPush = Decay(factors.midfieldPush, Clamp01(StateLength));
        var edges = formationReport.formationEdges;
        float reference = FurthestReference(ball),
            front = reference - distance,
            dropped = front - HelpsOut * (reference - ball);
        edges.frontline = MathF.Max(dropped, MathF.Min(edges.backline + ShortestShape, front));
        if (LetsThemPlayOut)
            edges.frontline = MathF.Min(edges.frontline, OffTheirBacks);
    }

    public void DefendingBackline(v3d ballPos)
    {
        var edges = formationReport.formationEdges;
        switch (match.currentSetPiece)
        {
            case eFormationSetPiece.KEEPER_KICK:
                edges.backline = KickLength(50f, 40f, 24f);
                return;
            case eFormationSetPiece.GOAL_KICK:
                edges.backline = KickLength(50f, 43f, 35f);
                return;
        }
        var tuning = match.seSetup.formation;
        ref var factors = ref formationReport.factors;
        float from = prevFormationFromX,
            to = prevFormationToX,
            dt = StateLength;
        float ball = FromOwnGoal(ballPos) - (match.currentSetPiece == eFormationSetPiece.THROW_IN ? 5f : 0f);
        float advance = Math.Clamp((ball - (from + 5f)) / (to - (from + 5f)), 0f, 0.8f);
        float behind = ball < from ? MathF.Min((from - ball) / tuning.def_back_behind_dist, 1f) : 0f;
        int goalSide = CountGoalSide(ballPos);

        bool pushesUp = ball - 5f >= 16.5f && (ball >= 57f || goalSide > 1);
        (float low, float high) = pushesUp ? (16.5f, DefendsWithAll ? 47f : 50f) : (MathF.Max(ball - 5f, 5f), 16.5f);
        (float start, float scale) = Inst.backline.value switch
        {
            BacklineDeep => (tuning.def_back_start_deep, tuning.def_back_scale_deep),
            BacklineVeryHigh => (tuning.def_back_start_high, tuning.def_back_scale_high),
            _ => (tuning.def_back_start, tuning.def_back_scale),
        };
        float share = Clamp01((ball - 16.5f - start) / (LastThird - scale));
        float target = low + (high - low) * MathF.Min(Trig.Pow(share, tuning.def_back_pow), 1f);

        float rate;
        if (from < target)
        {
            rate = tuning.def_back_smooth_base_push + advance * tuning.def_back_smooth_relative_push;
            if (HuntsTogether && ball > cSoccerEngine.pitchHalfLength)
                rate *= FollowsHunters;
        }
        else
        {
            rate = tuning.def_back_smooth_base + advance * tuning.def_back_smooth_relative;
            rate += Clamp01(behind) * (tuning.def_back_behind_smooth - rate);
        }
        edges.backline = from + (target - from) * Clamp01(dt / rate);

        factors.defendersSprint = goalSide < 2;
        factors.defensiveSqueeze = goalSide < 2 ? 1f : 1f - Clamp01((ball - 10f) / 45f);
        float middle = MathF.Max(edges.backline, 16.5f) * 0.5f + 8.25f + 26f;
        factors.midfieldSqueeze =
            0.5f * (1f - MathF.Min(cGameutil.GetScoreBetweenLimits(ball, middle, middle + 5f), 1f)) + 0.5f * factors.defensiveSqueeze;
        (float width, float centre) = Mentality switch
        {
            MentalityVeryDef => (35.5f, 5f),
            MentalityDef => (35.5f, 2.5f),
            MentalityAtt => (33f, -2.5f),
            MentalityVeryAtt => (30.5f, -5f),
            _ => (35.5f, 0f),
        };
        factors.forwardPush = Clamp01((to - 52f - centre) / width);
        factors.forwardsTrackback = Clamp01((52f - ball) / 25.5f);
    }

    public void AttackingFrontline(v3d ballPos)
    {
        float ball = FromOwnGoal(ballPos),
            reference = FurthestReference(ball);
        float gap = match.currentSetPiece is eFormationSetPiece.KEEPER_KICK or eFormationSetPiece.GOAL_KICK ? 5f : 2f;
        float score = cGameutil.GetScoreBetweenLimits(ball, 16.5f, 42f, 82.5f);
        float distance = score > 0f ? gap * (1f - MathF.Min(score, 1f)) : gap + 3f * MathF.Min(MathF.Abs(score), 1f);
        ref var factors = ref formationReport.factors;
        factors.midfieldPush += (cGameutil.GetScoreBetweenLimits(reference, 62f, 89.5f) - factors.midfieldPush) * Clamp01(StateLength / 5f);
        formationReport.formationEdges.frontline = reference - distance;
    }

    public void AttackingWidth(v3d ballPos)
    {
        float sway = Math.Clamp(ballPos.vy * goalDirection / 34f, -1f, 1f);
        SetWidth((WidthMargin + 9f) * 0.5f, ref sway, 0.7f);
        formationReport.factors.midfieldSway = sway;
    }

    public void DefendingWidth(v3d ballPos)
    {
        float sway = Math.Clamp(ballPos.vy * goalDirection / 25.15f, -1f, 1f);
        SetWidth(MathF.Max(WidthMargin, UsualMargin) + 8f, ref sway, 0.5f);
        formationReport.factors.midfieldSway = Decay(formationReport.factors.midfieldSway, Clamp01(StateLength * 0.5f));
    }

    /// <summary>Counts the men of each line.</summary>
    public void CalculateFormationPositionLines()
    {
        var counts = default(FormationCounts);
        foreach (var player in teamPos.Values)
        {
            switch (player.currentTacticalPos)
            {
                case TacticalPos.DC:
                    counts.defenders++;
                    break;
                case TacticalPos.DLR:
                    counts.totalDLR++;
                    counts.defenders++;
                    break;
                case TacticalPos.DM:
                    counts.totalDMC++;
                    counts.defensiveMidfielders++;
                    break;
                case TacticalPos.DMLR:
                    counts.totalDMLR++;
                    counts.defensiveMidfielders++;
                    break;
                case TacticalPos.MC or TacticalPos.MLR:
                    counts.midfielders++;
                    break;
                case TacticalPos.AM or TacticalPos.AMLR:
                    counts.attackingMidfielders++;
                    break;
                case TacticalPos.FC or TacticalPos.FLR:
                    counts.forwards++;
                    break;
            }
        }
        formationCounts = counts;
    }

    /// <summary>How far each wide man may go up his flank: the fewer of them share it, the further.</summary>
    public void CalculateWidePlayerAttackingInfluences()
    {
        // A bit for each level that somebody plays on.
        Span<int> occupied = [0, 0],
            wideMen = [0, 0];
        var cells = GetFormation(Inst.formationid);
        foreach (var player in teamPos.Values)
        {
            int flank = FlankOf(cells, player);
            if (flank < 0)
                continue;
            occupied[flank] |= 1 << LevelOnFlank(player);
            wideMen[flank]++;
        }
        foreach (var player in teamPos.Values)
        {
            int flank = FlankOf(cells, player);
            if (flank < 0)
            {
                player.wideAttackingInfluence = 0f;
                continue;
            }
            int behind = int.PopCount(occupied[flank] & ((2 << LevelOnFlank(player)) - 1));
            float influence = (float)behind / wideMen[flank];
            if (influence < 1f)
            {
                influence = Mentality switch
                {
                    MentalityVeryDef => 0f,
                    MentalityDef => influence * 0.5f,
                    MentalityAtt => influence + (1f - influence) * 0.5f,
                    MentalityVeryAtt => 1f,
                    _ => influence,
                };
            }
            player.wideAttackingInfluence = influence;
        }
    }

    internal cInstructions Inst => currentStateTactics!.inst!;

    private int Mentality => Inst.mentality.value;

    /// <summary>Whether all men are told to defend.</summary>
    internal bool DefendsWithAll => Mentality == MentalityVeryDef;

    /// <summary>
    /// How far the forwards of a defensive side come back from the opponents' last men towards the ball, from 0 to 1, so that the side
    /// stays short. Those of any other side do so, too, when the opponents shoot again and again.
    /// </summary>
    internal float HelpsOut =>
        MathF.Max(
            Mentality switch
            {
                MentalityVeryDef => 0.7f,
                MentalityDef => 0.65f,
                _ => Inst.backline.value == BacklineDeep ? 0.5f : 0f,
            },
            UnderFire
        );

    /// <summary>How much more often than usual the opponents have shot, from 0 to 1.</summary>
    private float UnderFire =>
        Clamp01((shotsFaced - 1f - UsualShots * match.simTimeToMatchTime(match.time) / match.seSetup.periods.fullTime) / TooManyShots);

    /// <summary>How much of each wing a side leaves free. A wide one stretches the play, but not its own defence.</summary>
    private float WidthMargin =>
        Inst.width.value switch
        {
            WidthNarrow => 10f,
            WidthNormal => UsualMargin,
            _ => -3f,
        };

    /// <summary>
    /// Whether the opponents may play the ball out from the back. The forwards then stay up for the ball that their side wins.
    /// </summary>
    private bool LetsThemPlayOut =>
        match.currentSetPiece switch
        {
            eFormationSetPiece.NONE => Inst.pressingid.value == PressingOwnHalf,
            eFormationSetPiece.KEEPER_KICK or eFormationSetPiece.GOAL_KICK => Inst.pressingid.value != PressingAllOver
                && match.engineStateInfo?.kickType == eSetPieceKickType.SHORT,
            _ => false,
        };

    internal static float Clamp01(float value) => MathF.Min(MathF.Max(value, 0f), 1f);

    private static float Decay(float value, float factor) => value * (1f - factor);

    private static int FlankOf(Zor.Core.FormationPosData[] cells, cPlayer player) =>
        cells[player.teamPos - 1].pos[0] switch
        {
            0 => 0,
            6 => 1,
            _ => -1,
        };

    private static int LevelOnFlank(cPlayer player) =>
        player.currentTacticalPos switch
        {
            TacticalPos.DMLR => 1,
            TacticalPos.MLR => 2,
            TacticalPos.AMLR => 3,
            TacticalPos.FLR => 4,
            _ => 0,
        };

    private float KickLength(float shortKick, float midKick, float longKick) =>
        match.engineStateInfo?.kickType switch
        {
            eSetPieceKickType.SHORT => shortKick,
            eSetPieceKickType.MID => midKick,
            _ => longKick,
        };

    /// <summary>How far up the ball or the opponents' last men are, whichever is further.</summary>
    private float FurthestReference(float ball) =>
        MathF.Max(ball, cSoccerEngine.pitchLength - otherTeam.formationReport.formationEdges.backline);

    private void SetWidth(float margin, ref float sway, float shift)
    {
        var kick = match.engineStateInfo?.kickType;
        switch (match.currentSetPiece)
        {
            case eFormationSetPiece.THROW_IN:
                margin = 19.5f;
                shift = 0.99f;
                break;
            case eFormationSetPiece.KEEPER_KICK when kick is eSetPieceKickType.SHORT or eSetPieceKickType.MID:
                margin = kick == eSetPieceKickType.SHORT ? 5f : 12f;
                sway = 0f;
                break;
            case eFormationSetPiece.GOAL_KICK when kick is eSetPieceKickType.SHORT:
                margin = 5f;
                sway = 0f;
                break;
        }
        float centre = shift * margin * sway;
        formationReport.formationEdges.wideL = cSoccerEngine.pitchWidth - margin + centre;
        formationReport.formationEdges.wideR = margin + centre;
    }

    /// <summary>Counts the defenders and defensive midfielders who are clearly behind the ball.</summary>
    private int CountGoalSide(v3d ballPos)
    {
        int count = 0;
        foreach (var player in teamPos.Values)
        {
            if (
                player.CurrentlyIsOneOfTheseTacticalPos(POS_DC_DLR_DM_DMLR)
                && player.startPosition.vx * goalDirection + 2f < ballPos.vx * goalDirection
            )
                count++;
        }
        return count;
    }

    private float MeanStart(TacticalPosGroup positions)
    {
        float sum = 0f;
        int count = 0;
        foreach (var player in teamPos.Values)
        {
            if (!player.CurrentlyIsOneOfTheseTacticalPos(positions))
                continue;
            sum += player.startPosition.vx * goalDirection;
            count++;
        }
        return count == 0 ? 52f : 52f + sum / count;
    }
}
