namespace ME;

/// <summary>How much each option on the ball weighs for the man who decided last. Each match has weights of its own.</summary>
public sealed class DecisionWeights(cMatchSetup setup)
{
    public readonly DecisionWeight MODDED_CROSS_WEIGHT = new(1500f);
    public readonly DecisionWeight MODDED_CLEAR_WEIGHT = new(565f);
    public readonly DecisionWeight MODDED_CLEAR_PANIC_WEIGHT = new(65f);
    public readonly DecisionWeight MODDED_PASS_WEIGHT = new(120f);
    public readonly DecisionWeight MODDED_BACKPASS_WEIGHT = new(3000f);
    public readonly DecisionWeight MODDED_HOLD_WEIGHT = new(20000f);
    public readonly DecisionWeight MODDED_STANDOFF_WEIGHT = new(200f);
    public readonly DecisionWeight MODDED_SHOOT_WEIGHT = new(3000f);
    public readonly DecisionWeight MODDED_DRIBBLE_WEIGHT = new(2600f);
    public readonly DecisionWeight MODDED_SPACEBALL_WEIGHT = new(12.5f);
    public readonly DecisionWeight MODDED_THROUGH_BALL_WEIGHT = new(12.5f);
    public readonly DecisionWeight MODDED_LONGBALL_WEIGHT = new(0.3f);
    public readonly DecisionWeight MODDED_CATCH_WEIGHT = new(1f);
    public readonly DecisionWeight MODDED_PUNCH_WEIGHT = new(1f);

    /// <summary>How many weights there are.</summary>
    public const int TOTAL = 14;

    private readonly PlayerAttributeCombo attrCombo = new();
    private DecisionWeight[]? all;

    private DecisionWeight[] All =>
        all ??= [
            MODDED_CROSS_WEIGHT,
            MODDED_CLEAR_WEIGHT,
            MODDED_CLEAR_PANIC_WEIGHT,
            MODDED_PASS_WEIGHT,
            MODDED_BACKPASS_WEIGHT,
            MODDED_HOLD_WEIGHT,
            MODDED_STANDOFF_WEIGHT,
            MODDED_SHOOT_WEIGHT,
            MODDED_DRIBBLE_WEIGHT,
            MODDED_SPACEBALL_WEIGHT,
            MODDED_THROUGH_BALL_WEIGHT,
            MODDED_LONGBALL_WEIGHT,
            MODDED_CATCH_WEIGHT,
            MODDED_PUNCH_WEIGHT,
        ];

    /// <summary>
    /// Saves the weights. Keepers' throws and free kicks use those of the man who decided last, so a saved state has to hold them.
    /// </summary>
    public void Save(float[] values)
    {
        for (int i = 0; i < TOTAL; i++)
            values[i] = All[i];
    }

    public void Load(float[] values)
    {
        for (int i = 0; i < TOTAL; i++)
            All[i].Reset(values[i]);
    }

    /// <summary>Starts again from the tuning values and bends them to a man's role and abilities.</summary>
    public void ModDecisionWeights(PlayerRoles role, SePlayerInfo attributes, int rating)
    {
        MODDED_CROSS_WEIGHT.Reset(setup.CROSS_WEIGHT);
        MODDED_CLEAR_WEIGHT.Reset(setup.CLEAR_WEIGHT);
        MODDED_CLEAR_PANIC_WEIGHT.Reset(setup.CLEAR_PANIC_WEIGHT);
        MODDED_PASS_WEIGHT.Reset(setup.PASS_WEIGHT);
        MODDED_BACKPASS_WEIGHT.Reset(setup.BACKPASS_WEIGHT);
        MODDED_LONGBALL_WEIGHT.Reset(setup.LONGBALL_WEIGHT);
        MODDED_SPACEBALL_WEIGHT.Reset(setup.SPACEBALL_WEIGHT);
        MODDED_THROUGH_BALL_WEIGHT.Reset(setup.THROUGH_BALL_WEIGHT);
        MODDED_HOLD_WEIGHT.Reset(setup.HOLD_WEIGHT);
        MODDED_STANDOFF_WEIGHT.Reset(setup.STANDOFF_WEIGHT);
        MODDED_CATCH_WEIGHT.Reset(setup.CATCH_WEIGHT);
        MODDED_PUNCH_WEIGHT.Reset(setup.PUNCH_WEIGHT);
        MODDED_DRIBBLE_WEIGHT.Reset(setup.DRIBBLE_WEIGHT);
        MODDED_SHOOT_WEIGHT.Reset(setup.SHOOT_WEIGHT);
        ModForRole(role);
        PersonaliseDecisionWeights(attributes, rating);
    }

    /// <summary>
    /// Bends the weights to the side's instructions: a fast side gets rid of the ball at once and a slow one keeps it, an attacking one
    /// seldom plays it back, and a bold one looks for the ball that opens a defence.
    /// </summary>
    public void FollowInstructions(cInstructions inst)
    {
        float patience = inst.tempoid.ByLevel(1.25f, 0.75f),
            boldness = inst.creativity.ByLevel(0.7f, 1.3f) * inst.tempoid.ByLevel(0.6f, 1f);
        // In a side that plays short, a man passes the ball on before an opponent comes.
        if (inst.passingstyleid.value == PassingStyleShort)
        {
            MODDED_DRIBBLE_WEIGHT.ModPosition(0.8f);
            MODDED_SPACEBALL_WEIGHT.ModPosition(0.7f);
            MODDED_BACKPASS_WEIGHT.ModPosition(1.15f);
        }
        // One that plays direct or long looks upfield before he looks to the side.
        if (inst.LooksUpfield)
            MODDED_BACKPASS_WEIGHT.ModPosition(0.8f);
        // Who is told to begin with short passes, too, hits fewer of them long, and so does who has hardly anybody up front.
        if (inst.passingstyleid.value == PassingStyleDirect)
            MODDED_LONGBALL_WEIGHT.ModPosition(inst.LooksUpfield && !inst.PlaysOutSlowly ? 1.4f : 1.2f);
        MODDED_BACKPASS_WEIGHT.ModPosition(inst.tempoid.ByLevel(1.8f, 0.9f));
        MODDED_BACKPASS_WEIGHT.ModPosition(1f - 0.15f * (inst.mentality.value - MentalityNormal));
        MODDED_DRIBBLE_WEIGHT.ModPosition(patience);
        MODDED_HOLD_WEIGHT.ModPosition(patience);
        MODDED_SPACEBALL_WEIGHT.ModPosition(boldness);
        MODDED_THROUGH_BALL_WEIGHT.ModPosition(boldness);
        // A side that attacks down the wings has room to run into behind the opponents' full-backs.
        if (inst.AttacksWings)
            MODDED_SPACEBALL_WEIGHT.ModPosition(1.15f);
        // A side that plays long still passes the ball to a free man nearby, or two such sides would only kick it to and fro. One that waits in
        // front of its own goal does so more often, since it has hardly anybody up front to win a long ball.
        if (inst.passingstyleid.value == PassingStyleLongBall)
            MODDED_LONGBALL_WEIGHT.ModPosition(inst.pressingid.value == PressingOwnArea ? 0.75f : 0.95f);
    }

    /// <summary>
    /// In its own third, a side that builds up slowly keeps the ball on the ground until a team-mate is free; a fast one sends it forward
    /// at once.
    /// </summary>
    public void BuildUp(TacticsOption pace)
    {
        MODDED_BACKPASS_WEIGHT.ModPosition(pace.ByLevel(2.5f, 0.6f));
        MODDED_LONGBALL_WEIGHT.ModPosition(pace.ByLevel(0.6f, 1.4f));
        MODDED_SPACEBALL_WEIGHT.ModPosition(pace.ByLevel(0.75f, 1.25f));
        MODDED_CLEAR_WEIGHT.ModPosition(pace.ByLevel(0.9f, 1.2f));
    }

    /// <summary>Bends the weights for a counter-attack: the side looks forward, and nowhere else.</summary>
    public void Break()
    {
        MODDED_BACKPASS_WEIGHT.ModPosition(0.4f);
        MODDED_HOLD_WEIGHT.ModPosition(0.5f);
        MODDED_PASS_WEIGHT.ModPosition(1.3f);
        MODDED_DRIBBLE_WEIGHT.ModPosition(1.3f);
        MODDED_SPACEBALL_WEIGHT.ModPosition(1.7f);
        MODDED_THROUGH_BALL_WEIGHT.ModPosition(1.7f);
    }

    /// <summary>Bends the weights for a side that parks the bus: what it has just won goes long where anybody is upfield.</summary>
    public void GoLong()
    {
        MODDED_LONGBALL_WEIGHT.ModPosition(6f);
        MODDED_PASS_WEIGHT.ModPosition(0.5f);
    }

    /// <summary>The factor by which an attribute changes a weight: 1 at the median, the limits at both ends of the scale.</summary>
    public static float GetPersonalWeight(float attribute, PersonalWeightFactors factors)
    {
        float score = cGameutil.GetScoreBetweenLimits(attribute, factors.attributeMin, factors.attributeMedian, factors.attributeMax);
        return score < 0f ? 1f + score * (1f - factors.resultMin) : 1f + score * (factors.resultMax - 1f);
    }

    private void ModForRole(PlayerRoles role)
    {
        switch (role)
        {
            case PlayerRoles.STOPPER:
                MODDED_CLEAR_WEIGHT.ModPosition(1.25f);
                MODDED_LONGBALL_WEIGHT.ModPosition(1.2f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(0.8f);
                break;
            case PlayerRoles.GENERAL_DEF:
                MODDED_DRIBBLE_WEIGHT.ModPosition(0.8f);
                break;
            case PlayerRoles.BALL_PLAYING_DEF:
                MODDED_PASS_WEIGHT.ModPosition(1.05f);
                MODDED_SPACEBALL_WEIGHT.ModPosition(1.05f);
                MODDED_LONGBALL_WEIGHT.ModPosition(1.4f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.1f);
                break;
            case PlayerRoles.BALL_WINNING_MID:
                MODDED_BACKPASS_WEIGHT.ModPosition(1.1f);
                MODDED_SPACEBALL_WEIGHT.ModPosition(0.8f);
                break;
            case PlayerRoles.DEEP_LYING_PLAYMAKER:
                MODDED_SPACEBALL_WEIGHT.ModPosition(1.15f);
                MODDED_LONGBALL_WEIGHT.ModPosition(1.2f);
                break;
            case PlayerRoles.PLAYMAKER:
                MODDED_SPACEBALL_WEIGHT.ModPosition(1.05f);
                break;
            case PlayerRoles.BOX_TO_BOX:
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.05f);
                break;
            case PlayerRoles.WIDE_MID:
                MODDED_CROSS_WEIGHT.ModPosition(0.5f);
                MODDED_BACKPASS_WEIGHT.ModPosition(1.3f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(0.75f);
                break;
            case PlayerRoles.WINGER:
                MODDED_CROSS_WEIGHT.ModPosition(4f);
                MODDED_BACKPASS_WEIGHT.ModPosition(0.7f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.4f);
                break;
            case PlayerRoles.ADV_PLAYMAKER:
                MODDED_SHOOT_WEIGHT.ModPosition(1.4f);
                MODDED_BACKPASS_WEIGHT.ModPosition(0.8f);
                MODDED_SPACEBALL_WEIGHT.ModPosition(1.05f);
                MODDED_THROUGH_BALL_WEIGHT.ModPosition(1.2f);
                break;
            case PlayerRoles.WING_BACK:
                MODDED_CROSS_WEIGHT.ModPosition(2.5f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.1f);
                break;
            case PlayerRoles.SUPPORT_STRIKER or PlayerRoles.FINISHER:
                MODDED_SHOOT_WEIGHT.ModPosition(1.4f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.1f);
                break;
            case PlayerRoles.GENERAL_FORWARD:
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.1f);
                break;
            case PlayerRoles.TARGET_MAN:
                MODDED_HOLD_WEIGHT.ModPosition(1.2f);
                break;
            case PlayerRoles.WIDE_FORWARD:
                MODDED_SHOOT_WEIGHT.ModPosition(1.4f);
                MODDED_CROSS_WEIGHT.ModPosition(0.6f);
                MODDED_BACKPASS_WEIGHT.ModPosition(0.7f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.05f);
                break;
            case PlayerRoles.DEEP_LYING_FORWARD:
                MODDED_PASS_WEIGHT.ModPosition(1.05f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.1f);
                break;
        }
    }

    private void PersonaliseDecisionWeights(SePlayerInfo attr, int rating)
    {
        var factors = new PersonalWeightFactors(0.8f, 1.2f, 0.1f, 0.4f, 0.8f);

        attrCombo.Reset();
        attrCombo.AddAverage(attr.dribbling, attr.pace, 1f);
        attrCombo.Add(attr.stamina, 0.2f);
        attrCombo.Add(attr.flair, 0.1f);
        AdjustPersonalMod(MODDED_DRIBBLE_WEIGHT, factors);

        factors = factors with { resultMax = 1.1f };
        attrCombo.Reset();
        attrCombo.Add(attr.passing, 1f);
        attrCombo.Add(attr.creativity, 0.2f);
        AdjustPersonalMod(MODDED_PASS_WEIGHT, factors);

        attrCombo.Reset();
        attrCombo.Add(attr.passing, 1f);
        attrCombo.Add(attr.concentration, 0.3f);
        AdjustPersonalMod(MODDED_BACKPASS_WEIGHT, factors);

        // Weak players hit the ball long even if they are bad at it.
        float hoof =
            rating < cMatchSetup.lowerRatingLimit
                ? 1f
                : 1f - (Math.Min(rating, cMatchSetup.upperRatingLimit) - cMatchSetup.lowerRatingLimit) / 35f;
        attrCombo.Reset();
        attrCombo.AddBest(attr.longPassing, hoof, 1f);
        attrCombo.Add(attr.passing, 0.2f);
        attrCombo.Add(attr.crossing, 0.1f);
        AdjustPersonalMod(MODDED_LONGBALL_WEIGHT, factors);

        attrCombo.Reset();
        attrCombo.Add(attr.crossing, 1f);
        attrCombo.Add(attr.passing, 0.2f);
        attrCombo.Add(attr.longPassing, 0.1f);
        AdjustPersonalMod(MODDED_CROSS_WEIGHT, factors);

        attrCombo.Reset();
        attrCombo.AddInverse(attr.composure, 1f);
        attrCombo.AddInverse(attr.passing, 0.4f);
        attrCombo.AddInverse(attr.creativity, 0.3f);
        AdjustPersonalMod(MODDED_CLEAR_WEIGHT, factors);
        AdjustPersonalMod(MODDED_CLEAR_PANIC_WEIGHT, factors);

        attrCombo.Reset();
        attrCombo.Add(attr.longPassing, 1f);
        attrCombo.Add(attr.creativity, 0.8f);
        attrCombo.Add(attr.flair, 0.5f);
        // A player who can't hit the ball that far sees the run and keeps the ball.
        AdjustPersonalMod(MODDED_SPACEBALL_WEIGHT, factors with { resultMin = 0.35f });

        attrCombo.Reset();
        attrCombo.Add(attr.longPassing, 0.5f);
        attrCombo.Add(attr.passing, 0.5f);
        attrCombo.Add(attr.creativity, 0.9f);
        attrCombo.Add(attr.flair, 0.7f);
        AdjustPersonalMod(MODDED_THROUGH_BALL_WEIGHT, factors);

        attrCombo.Reset();
        attrCombo.Add(attr.finishing, 1f);
        attrCombo.Add(attr.composure, 0.3f);
        attrCombo.Add(attr.longshots, 0.2f);
        attrCombo.Add(attr.flair, 0.2f);
        // A good finisher waits for a better chance.
        AdjustPersonalMod(MODDED_SHOOT_WEIGHT, factors with { resultMax = 0.5f });

        factors = factors with { attributeMedian = 0.6f };
        attrCombo.Reset();
        attrCombo.Add(attr.aerialAbility, 1f);
        attrCombo.Add(attr.commandOfArea, 0.8f);
        AdjustPersonalMod(MODDED_PUNCH_WEIGHT, factors);

        attrCombo.Reset();
        attrCombo.Add(attr.handling, 1f);
        attrCombo.Add(attr.commandOfArea, 0.6f);
        attrCombo.Add(attr.composure, 0.3f);
        attrCombo.Add(attr.control, 0.2f);
        AdjustPersonalMod(MODDED_CATCH_WEIGHT, factors);
    }

    private void AdjustPersonalMod(DecisionWeight decision, PersonalWeightFactors factors) =>
        decision.ModPersonal(GetPersonalWeight(attrCombo.GetComboResult(), factors));
}
