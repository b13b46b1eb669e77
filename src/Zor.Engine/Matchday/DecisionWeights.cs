namespace ME;

/// <summary>The weights of the options on the ball as the last man who decided saw them; a match starts with its own.</summary>
public sealed partial class DecisionWeights(cMatchSetup setup)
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
}
