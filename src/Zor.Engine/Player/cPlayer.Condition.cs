namespace ME;

/// <content>His freshness over the match, his breath from run to run, and how fast he can still run.</content>
public sealed partial class cPlayer
{
    public const float MIN_SPEED = 6.5f;
    public const float MAX_SPEED = 9f;
    public const float MAX_ACCEL = 10f;

    private const float MIN_SPEED_FITNESS_MUL = 0.82f;
    private const float KEEPER_MIN_SPEED_FITNESS_MUL = 0.97f;
    private const float MIN_ACCEL_FITNESS_MUL = 0.9f;
    private const float KEEPER_MIN_ACCEL_FITNESS_MUL = 0.97f;

    private const float minEnergyJogThreshold = 0.9f;
    private const float maxEnergyJogThreshold = 0.5f;
    private const float zeroStaminaRegenTime = 6f;
    private const float maxStaminaRegenTime = 4f;
    private const float zeroStaminaDeplateTime = 3.5f;
    private const float maxStaminaDeplateTime = 5f;

    private const float DRIBBLE_KICK_BASE = 1f;
    private const float DRIBBLE_SKILL_VARIATION = 0.3f;
    private const float DRIBBLE_FITNESS_VARIATION = 0.2f;
    private const float DRIBBLE_DIRECTION_BASE = 3f;
    private const float DRIBBLE_DIRECTION_SKILL_VARIATION = 10f;
    private const float DRIBBLE_DIRECTION_FITNESS_VARIATION = 8f;

    /// <summary>Condition over the whole match, from 0.2 to 1.</summary>
    public float freshness { get; private set; } = 1f;

    /// <summary>Breath, from 0 to 1.</summary>
    public float energy
    {
        get;
        private set
        {
            // Nine times out of ten the value has not changed.
            if (value == field)
                return;
            field = value;
            energyForSpeed = cGameutil.FourthRoot(value);
        }
    } = 1f;

    /// <summary>The factor of his energy in his top speed, kept because it is read far more often than the energy changes.</summary>
    private float energyForSpeed = 1f;

    public float workDone { get; private set; }

    /// <summary>How much he has dribbled lately, from 0 to 1.</summary>
    public float dribbleChain { get; private set; }

    private static ReadOnlySpan<float> FreshnessByFitness => [0f, 0f, 78.5f, 0.85f, 85f, 0.92f, 100f, 1f];

    private static ReadOnlySpan<float> FitnessByFreshness => [0f, 0f, 0.85f, 78.5f, 0.92f, 85f, 1f, 100f];

    /// <summary>
    /// How much energy he still has for pressing the opponents in their half, from 0 to 1. Nobody can press for ninety minutes, but when
    /// the whole side does, he lasts longer.
    /// </summary>
    public float HuntingLegs => Math.Clamp((freshness - (team.HuntsTogether ? 0.8f : 0.87f)) / 0.13f, 0f, 1f);

    private bool KeepsGoal => currentTacticalPos == TacticalPos.GK;

    public static float fitnessToFreshness(float fitness) => Math.Clamp(cGameutil.scoreFromArray(fitness, FreshnessByFitness), 0.2f, 1f);

    /// <summary>His condition as the user sees it, in percent.</summary>
    public float getFitness() => freshnessToFitness(freshness);

    public static float freshnessToFitness(float freshness) => cGameutil.scoreFromArray(freshness, FitnessByFreshness);

    public void calcFreshness()
    {
        workDone = Math.Clamp(workDone, 0f, 1f);
        float loss = IsGoalkeeper ? 1f - 0.96f : FreshnessLoss;
        freshness = Math.Clamp(attributes.fitness.value / 100f - loss * workDone * setup.WORK_DONE_STRENGTH.Value, 0.2f, 1f);
    }

    public void updateWorkdone(float timeTaken)
    {
        float squared = effort * effort;
        workDone += timeTaken / 5000f * squared * squared * 4f * InstructedEffort();
        effort = 0f;
    }

    /// <summary>How much the side's instructions tire him: pressing all over most, then a high work rate, then a high tempo.</summary>
    private float InstructedEffort()
    {
        var inst = team.inst;
        return inst.pressingid.ByLevel(0.85f, 1.3f) * inst.workrateid.ByLevel(0.82f, 1.18f) * inst.tempoid.ByLevel(0.91f, 1.09f);
    }

    /// <summary>
    /// Gives back breath while he is slow and takes it while he runs: most just above the threshold between the two, none at full speed.
    /// </summary>
    public void UpdateEnergy(float timeTaken)
    {
        bool openPlay =
            match.engineState
            is engineStates.PLAYER_IN_CONTROL
                or engineStates.HITTING_POST
                or engineStates.INTERCEPT
                or engineStates.FREE_BALL
                or engineStates.SLIDING_TACKLE
                or engineStates.KEEPER_MAKING_SAVE;
        float share = openPlay ? v3d.dist(startPosition, getPosition(timeTaken)) / timeTaken / maxSpeed(false) : 0f;
        float threshold = cGameutil.Lerp(minEnergyJogThreshold, maxEnergyJogThreshold, Math.Clamp(attributes.workRate.value, 0f, 1f));
        // Most men have all their breath most of the time, and get no more of it.
        if (share < threshold && energy == 1f)
            return;
        float stamina = Math.Clamp(attributes.stamina.value, 0f, 1f),
            period,
            rate;
        if (share < threshold)
        {
            period = cGameutil.Lerp(zeroStaminaRegenTime, maxStaminaRegenTime, stamina);
            rate = 1f - share / threshold;
        }
        else
        {
            period = cGameutil.Lerp(zeroStaminaDeplateTime, maxStaminaDeplateTime, stamina);
            rate = -(1f - (share - threshold) / (1f - threshold));
        }
        energy = Math.Clamp(energy + timeTaken / period * rate, 0f, 1f);
    }

    public void UpdateDribbleChain(float timeTaken) =>
        dribbleChain = Math.Clamp(dribbleChain - timeTaken / setup.DRIBBLE_CHAIN_RECOVER_TIME.Value, 0f, 1f);

    public void IncreaseDribbleChain(eDribbleIntent intent, float dribbleTime)
    {
        float weight = intent is eDribbleIntent.ADVANCE or eDribbleIntent.BYLINE or eDribbleIntent.KNOCK_AND_RUN ? 0.5f : 1f;
        dribbleChain = Math.Clamp(dribbleChain + weight * dribbleTime / setup.DRIBBLE_CHAIN_INCREASE_TIME.Value, 0f, 1f);
    }

    /// <summary>An injury that he plays on with costs him freshness.</summary>
    public void injuryFreshness(float amount) => workDone += amount / FreshnessLoss;

    public float maxSpeed(bool useEnergy)
    {
        float speed =
            cGameutil.Lerp(MIN_SPEED, MAX_SPEED, attributes.pace.value)
            * cGameutil.Lerp(KeepsGoal ? KEEPER_MIN_SPEED_FITNESS_MUL : MIN_SPEED_FITNESS_MUL, 1f, freshness);
        float impact = setup.ENERGY_TOP_SPEED_IMPACT;
        return useEnergy ? speed * (1f - impact + impact * energyForSpeed) : speed;
    }

    public float maxAccel() =>
        MAX_ACCEL
        * cGameutil.Lerp(KeepsGoal ? KEEPER_MIN_ACCEL_FITNESS_MUL : MIN_ACCEL_FITNESS_MUL, 1f, freshness)
        * GetWorkrateSpeedMultiplier();

    public float InterceptMaxSpeed() => 0.8f * maxSpeed(true);

    public float GetWorkrateSpeedMultiplier() =>
        team.inst.workrateid.value switch
        {
            WorkrateHigh => 1.02f,
            WorkrateLow => 0.98f,
            _ => 1f,
        };

    public float GetDribbleSpeed(bool sprint)
    {
        float dribbling = attributes.dribbling.value;
        return maxSpeed(true)
            * (sprint ? cGameutil.Lerp(0.9f, 1f, dribbling) : cGameutil.Lerp(0.7f, 0.85f, dribbling))
            * cGameutil.Lerp(0.87f, 1f, freshness);
    }

    /// <summary>A factor round 1 for how far a dribbler knocks the ball.</summary>
    public float DribbleKickVariation() =>
        DRIBBLE_KICK_BASE
        + (DRIBBLE_SKILL_VARIATION * (1f - attributes.dribbling.value) + DRIBBLE_FITNESS_VARIATION * (1f - freshness))
            * (2f * rand.Float() - 1f);

    /// <summary>By how much a dribbler's touch goes astray, in radians.</summary>
    public float DribbleDirectionVariation()
    {
        float most =
            DRIBBLE_DIRECTION_BASE
            + DRIBBLE_DIRECTION_SKILL_VARIATION * (1f - attributes.dribbling.value)
            + DRIBBLE_DIRECTION_FITNESS_VARIATION * (1f - freshness);
        float side = rand.Float() < 0.5f ? most : -most;
        return side * meConst.DEG_TO_RAD * rand.Float();
    }

    /// <summary>How many seconds he takes to react to a change of the shape.</summary>
    public float GetReactionTime()
    {
        float first = rand.Float();
        return 0.2f + 0.3f * first + (1f - attributes.concentration.value) * 0.4f * rand.Float();
    }

    private float FreshnessLoss => 1f - cGameutil.Lerp(cMatchSetup.MIN_FRESHNESS, cMatchSetup.MAX_FRESHNESS, attributes.stamina.value);
}
