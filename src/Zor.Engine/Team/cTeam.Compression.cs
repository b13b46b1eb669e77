using static ME.cFormationConstants;

namespace ME;

/// <content>The places of the formation, bent to the lines that this state has drawn.</content>
public sealed partial class cTeam
{
    /// <summary>From when on a side that trails has nothing left to hold back for, as a share of the 90 minutes.</summary>
    private const float Late = 75f / 90f;

    /// <summary>Fills the report's places. A team with the ball pushes its flanks up, one without it pulls its defence together.</summary>
    public void BuildDefaultFormation(TeamID teamInPlay)
    {
        if (teamInPlay == TeamID.UNDEFINED)
            teamInPlay = match.teamInPlay;
        CompressFormation(teamInPlay == homeAway);
    }

    private void CompressFormation(bool attacking)
    {
        var edges = formationReport.formationEdges;
        float back = edges.backline,
            front = edges.frontline;
        formationToX = front;
        formationFromX = back;
        if (prevFormationToX == -1f)
            prevFormationToX = front;
        if (prevFormationFromX == -1f)
            prevFormationFromX = back;
        float span = edges.wideL - edges.wideR,
            widthScale = span / cSoccerEngine.pitchWidth,
            middle = back + (front - back) / 2f;
        // Who throws everybody forward does so whatever comes back, and so does who needs a goal before time runs out.
        float holdsBack = attacking && Mentality != MentalityVeryAtt && !TrailsLate ? UnderFire : 0f,
            deepestCentreBack = attacking ? -1f : DeepestCentreBack();

        v2d[] metres = attacking ? placesWithBall : placesWithoutBall,
            places = formationReport.formationPositions;
        places[0] = new v2d(formationMetres[0].x - 52f, formationMetres[0].y - 39f);
        for (int slot = 1; slot < numStarting; slot++)
        {
            float x = metres[slot].x + (placesUnderFire[slot].x - metres[slot].x) * holdsBack,
                y = metres[slot].y;
            var bend = Bend.None;
            if (teamPos.TryGetValue(slot + 1, out var player))
            {
                if (deepestCentreBack >= 0f && player.CurrentlyIsOneOfTheseTacticalPos(POS_DC_DLR))
                    x += (deepestCentreBack - x) * Clamp01(formationReport.factors.defensiveSqueeze);
                bend = BendFor(player, attacking, BallSide(slot, widthScale, span / 2f));
            }
            float t = x / cSoccerEngine.pitchLength,
                rest = 1f - t;
            places[slot] = new v2d(
                bend.shiftX + bend.scaleX * (rest * rest * back + 2f * t * rest * middle + t * t * front) - 52f,
                bend.shiftY + bend.scaleY * (edges.wideR + widthScale * y - 39f)
            );
        }
    }

    /// <summary>Whether the side is about to lose the match, or the tie if this is its second leg.</summary>
    private bool TrailsLate =>
        cMatch.ScoreWinner(match.score[0], match.score[1], match.fixtureInfo) == otherTeam.homeAway
        && match.simTimeToMatchTime(match.time) >= Late * match.seSetup.periods.fullTime;

    private float DeepestCentreBack()
    {
        float deepest = float.PositiveInfinity;
        foreach (var (place, player) in teamPos)
        {
            if (player.currentTacticalPos == TacticalPos.DC)
                deepest = MathF.Min(deepest, formationMetres[place - 1].x);
        }
        return float.IsPositiveInfinity(deepest) ? -1f : deepest;
    }

    /// <summary>How far the ball lies beyond a place towards its own side, as a share of half the team's width.</summary>
    private float BallSide(int slot, float widthScale, float half)
    {
        float ballY = widthScale * (match.ball.startPosition.vy * goalDirection);
        float slotY = half * (formation[slot].y - 50f) / 100f;
        return Clamp01((ballY < 0f ? slotY - ballY : ballY - slotY) / half);
    }

    private Bend BendFor(cPlayer player, bool attacking, float ballSide)
    {
        var set = match.currentSetPiece;
        var role = player.currentTacticalPos;
        ref readonly var factors = ref formationReport.factors;
        float positioning = player.attributes.positioning.value,
            wide = player.wideAttackingInfluence;
        var bend = Bend.None;

        bool inDefence =
            player.CurrentlyIsOneOfTheseTacticalPos(POS_DC_DLR)
            || (role == TacticalPos.DMLR && formationCounts.totalDLR < 2)
            || (role == TacticalPos.DM && formationCounts.defenders < 4);
        if (inDefence)
            bend.scaleY = set == eFormationSetPiece.KEEPER_KICK ? 1f : 1f - Clamp01(factors.defensiveSqueeze) * (0.65f - 0.25f * ballSide);
        else
            bend.scaleY = set == eFormationSetPiece.KEEPER_KICK ? 0.5f : 1f;

        if (player.CurrentlyIsOneOfTheseTacticalPos(POS_DM_MC))
            bend.scaleX *= 1f - 0.2f * Clamp01(factors.midfieldSqueeze);
        if (player.CurrentlyIsOneOfTheseTacticalPos(POS_MLR_DMLR))
            bend.scaleX *= 1f - 0.1f * Clamp01(factors.midfieldSqueeze);

        if (player.CurrentlyIsOneOfTheseTacticalPos(POS_DM_DLR_MC_MLR_AM_AMLR))
        {
            (float impatience, float reach) = role switch
            {
                TacticalPos.DM or TacticalPos.DMLR => (0.2f, 0.08f),
                TacticalPos.MC or TacticalPos.MLR => (0.4f, 0.09f),
                _ => (0.6f, 0.1f),
            };
            float push = factors.midfieldPush + (1f - factors.midfieldPush) * impatience * (1f - patience);
            bend.scaleX *= 1f + reach * Clamp01(player.AddAttributeNoise(push, positioning, 0.2f, 0, 0f, 1f));
        }
        if (player.CurrentlyIsOneOfTheseTacticalPos(POS_DLR_DMLR_MLR_AMLR))
        {
            float share = role switch
            {
                TacticalPos.DLR => 1f,
                TacticalPos.DMLR => 0.6f,
                TacticalPos.MLR => 0.3f,
                _ => 0.1f,
            };
            float flank = 1f + (attacking ? 0.9f : 0.3f) * share * wide;
            bend.scaleX *= 1f + (flank - 1f) * Clamp01(player.AddAttributeNoise(factors.forwardPush, positioning, 0.2f, 1, 0f, 1f));
        }
        if (player.CurrentlyIsOneOfTheseTacticalPos(POS_MC_MLR_AM_AMLR_FC_FLR))
        {
            float width = Clamp01(wide);
            float narrow = role switch
            {
                TacticalPos.MC => 0.7f,
                TacticalPos.MLR => 0.6f + 0.2f * width,
                TacticalPos.AM => 0.6f,
                TacticalPos.AMLR => 0.55f + 0.25f * width,
                TacticalPos.FC => 0.5f,
                _ => 0.5f + 0.3f * width,
            };
            bend.scaleY = 1f + (narrow - 1f) * Clamp01(otherTeam.formationReport.factors.defensiveSqueeze);
        }
        if (player.CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FLR))
        {
            float trackBack = Mentality switch
            {
                MentalityVeryDef => -0.45f,
                MentalityDef => -0.5f,
                MentalityAtt => -0.3f,
                MentalityVeryAtt => -0.25f,
                _ => -0.35f,
            };
            bend.scaleX *= 1f + trackBack * Clamp01(player.AddAttributeNoise(factors.forwardsTrackback, positioning, 0.2f, 2, 0f, 1f));
            bend.scaleY *= 1f + 0.3f * Clamp01(player.AddAttributeNoise(factors.forwardsTrackback, positioning, 0.2f, 3, 0f, 1f));
        }

        if (
            attacking
            && set is eFormationSetPiece.KEEPER_KICK or eFormationSetPiece.GOAL_KICK
            && player.CurrentlyIsOneOfTheseTacticalPos(POS_DLR_DMLR_MLR)
        )
            bend.shiftX = -5f;
        if (player.CurrentlyIsOneOfTheseTacticalPos(POS_DM_MC_MLR_AM_AMLR))
        {
            float along = role switch
            {
                TacticalPos.DM => 9f * ballSide + 1f,
                TacticalPos.MC or TacticalPos.AM => 10f * ballSide + 2f,
                TacticalPos.AMLR => 2.5f * ballSide + 0.5f,
                _ => 0f,
            };
            bend.shiftY = factors.midfieldSway * (5f * ballSide + along);
        }
        if (set == eFormationSetPiece.NONE)
        {
            bend.shiftX += AheadByRole(player.currentTacticalRole, attacking);
            if (attacking && ComesInside(player))
                bend.scaleY *= 0.8f;
        }
        return bend;
    }

    /// <summary>Whether he leaves the touchline to others: to shoot, or to play between the lines.</summary>
    private static bool ComesInside(cPlayer player) =>
        player.CurrentlyIsOneOfTheseTacticalPos(POS_AMLR_FLR)
        && player.currentTacticalRole is PlayerRoles.WIDE_FORWARD or PlayerRoles.ADV_PLAYMAKER;

    /// <summary>How much further up or back than his place a role takes a man, in metres.</summary>
    private static float AheadByRole(PlayerRoles role, bool attacking) =>
        role switch
        {
            PlayerRoles.BOX_TO_BOX => attacking ? 7f : -4f,
            PlayerRoles.SUPPORT_STRIKER when attacking => 9f,
            PlayerRoles.WINGER when attacking => 7f,
            PlayerRoles.WING_BACK when attacking => 6f,
            PlayerRoles.WIDE_FORWARD when attacking => 3f,
            PlayerRoles.FINISHER => 4f,
            PlayerRoles.DEEP_LYING_PLAYMAKER => -4f,
            PlayerRoles.DEEP_LYING_FORWARD => -7f,
            _ => 0f,
        };

    /// <summary>What one man's place is scaled and moved by.</summary>
    private struct Bend
    {
        public static readonly Bend None = new() { scaleX = 1f, scaleY = 1f };

        public float scaleX;
        public float shiftX;
        public float scaleY;
        public float shiftY;
    }
}
