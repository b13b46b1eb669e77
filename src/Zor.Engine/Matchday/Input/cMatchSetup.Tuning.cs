namespace ME;

public sealed partial class cMatchSetup
{
    // What each option on the ball weighs before role and character come in.
    public readonly EditableFloat CROSS_WEIGHT = new(1500f);
    public readonly EditableFloat CLEAR_WEIGHT = new(600f);
    public readonly EditableFloat CLEAR_PANIC_WEIGHT = new(80f);
    public readonly EditableFloat PASS_WEIGHT = new(36f);
    public readonly EditableFloat BACKPASS_WEIGHT = new(1420f);
    public readonly EditableFloat HOLD_WEIGHT = new(21500f);
    public readonly EditableFloat STANDOFF_WEIGHT = new(200f);
    public readonly EditableFloat SHOOT_WEIGHT = new(4350f);
    public readonly EditableFloat DRIBBLE_WEIGHT = new(2330f);
    public readonly EditableFloat SPACEBALL_WEIGHT = new(880f);
    public readonly EditableFloat THROUGH_BALL_WEIGHT = new(1960f);
    public readonly EditableFloat LONGBALL_WEIGHT = new(1.2f);
    public readonly EditableFloat CATCH_WEIGHT = new(1f);
    public readonly EditableFloat PUNCH_WEIGHT = new(1f);
    public readonly EditableFloat CLEAR_PANIC_CHANCE = new(0.5f);

    // Dribbling.
    public readonly EditableFloat DRIBBLE_BYLINE_WEIGHT = new(0.9f);
    public readonly EditableFloat DRIBBLE_HOLD_WEIGHT = new(1.2f);
    public readonly EditableFloat DRIBBLE_SLOW_WEIGHT = new(1.4f);
    public readonly EditableFloat DRIBBLE_ADVANCE_WEIGHT = new(1.1f);
    public readonly EditableFloat DRIBBLE_WIDE_WEIGHT = new(1f);
    public readonly EditableFloat DRIBBLE_INSIDE_WEIGHT = new(1f);
    public readonly EditableFloat DRIBBLE_CUT_INSIDE_WEIGHT = new(1.1f);
    public readonly EditableFloat DRIBBLE_KNOCK_AND_RUN_WEIGHT = new(1.1f);
    public readonly EditableFloat DRIBBLE_TAKE_ON_WEIGHT = new(1f);
    public readonly EditableFloat DRIBBLE_AROUND_KEEPER_WEIGHT = new(1f);
    public readonly EditableFloat DRIBBLE_CHAIN_RECOVER_TIME = new(10f);
    public readonly EditableFloat DRIBBLE_CHAIN_INCREASE_TIME = new(3f);
    public readonly EditableFloat DRIBBLE_CHAIN_IMPACT = new(0.85f);
    public readonly EditableFloat DRIBBLE_THROUGH_ON_GOAL_MULTIPLIER = new(1.5f);
    public readonly float ENERGY_DRIBBLE_THRESHOLD = 0.8f;
    public readonly float ENERGY_DRIBBLE_IMPACT = 0.5f;

    // Long balls, balls into space and the way to the ball before a long kick.
    public readonly EditableFloat LONG_BALL_FLOOR_CHANCE_TO_CONTEST = new(1f);
    public readonly EditableFloat LONG_BALL_HEAD_CHANCE_TO_CONTEST = new(1f);
    public readonly EditableFloat SPACE_BALL_FLOOR_CHANCE_TO_CONTEST = new(1f);
    public readonly EditableFloat SPACE_BALL_HEAD_CHANCE_TO_CONTEST = new(0.5f);
    public readonly EditableFloat KICK_OFFSET_DISTANCE = new(1f);
    public readonly EditableFloat KICK_OFFSET_ANGLE = new(30f);

    // By how much a pass misses for each metre of its way.
    public readonly EditableFloat PASS_ERROR = new(0.041f);

    // How far round the receiver a passer sees opponents who could step in, as a share of the pass's length.
    public readonly EditableFloat PASS_SIGHT = new(0.5f);

    // Shooting; the two angles are half the width of the arc, in degrees.
    public readonly EditableFloat SHOOT_FIRST_TIME_FACING_ANGLE = new(90f);
    public readonly EditableFloat SHOOT_ACCURACY_WEIGHT = new(10f);
    public readonly EditableFloat SHOOT_SKILL_SCALE = new(1.4f);

    // Pressing and marking: metres, or shares of the top speed.
    public readonly EditableFloat PRESSURE_PLAYER_DISTANCE = new(2f);
    public readonly EditableFloat PRESSURE_PLAYER_CLOSE_DISTANCE = new(1f);
    public readonly EditableFloat PRESSURE_PLAYER_CLOSE_START = new(5f);
    public readonly EditableFloat PRESSURE_PLAYER_ESTIMATED_SPEED = new(0.85f);
    public readonly EditableFloat PRESSURE_PLAYER_THREAT_DOUBLE_UP = new(0.99f);
    public readonly EditableFloat PRESSURE_PLAYER_MIN_SPEED_LOW = new(0.35f);
    public readonly EditableFloat PRESSURE_PLAYER_MIN_SPEED_HIGH = new(0.8f);
    public readonly EditableFloat PRESSURE_PLAYER_MAX_SPEED_LOW = new(0.45f);
    public readonly EditableFloat PRESSURE_PLAYER_MAX_SPEED_HIGH = new(1f);
    public readonly EditableFloat PRESSURE_PLAYER_SMOOTHNESS_MARKING_THREAT = new(0.19f);
    public readonly EditableFloat PRESSURE_PLAYER_FINAL_THIRD_MULTIPLIER = new(1.3f);
    public readonly EditableFloat MARKING_LOOSE_DISTANCE = new(3f);
    public readonly EditableFloat MARKING_TIGHT_DISTANCE = new(1.5f);
    public readonly EditableFloat MARKING_LOOSE_SMOOTHNESS_MIN = new(0.2f);
    public readonly EditableFloat MARKING_LOOSE_SMOOTHNESS_MAX = new(0.75f);

    // How much of the dribbler's own pace the ball keeps when it is tackled off him.
    public readonly EditableFloat RICOCHET_PACE = new(0.1f);

    // Tackling.
    public readonly EditableFloat TACKLING_DRIBBLER_SKILL_WEIGHT = new(1f);
    public readonly EditableFloat TACKLING_DRIBBLER_SKILL_SKEW = new(1.5f);
    public readonly EditableFloat TACKLING_TACKLER_SKILL_WEIGHT = new(1.2f);
    public readonly EditableFloat TACKLING_TACKLER_WINNER_PREFERENCE = new(1f);
    public readonly EditableFloat TACKLING_SUCCESS_AVERAGE = new(0.75f);

    // The referee, by the root of a challenge's roughness: the higher, the more small fouls he whistles. A booked man takes care. In the
    // offender's own area the referee needs to be surer, which is a power.
    public readonly EditableFloat REFEREE_STRICTNESS = new(2.4f);
    public readonly EditableFloat REFEREE_STRICTNESS_BOOKED = new(0.45f);
    public readonly EditableFloat REFEREE_AREA_PATIENCE = new(5f);

    // Offside, in metres: how far a passer may misjudge the line, and how far beyond it a man may still be let off.
    public readonly EditableFloat OFFSIDE_ERROR = new(1.7f);
    public readonly EditableFloat OFFSIDE_DOUBT = new(1.6f);

    // Men without the ball: their pace near their places, a factor for the distance from which they hurry, their pace to restarts, and how
    // far off a place may be before they go there at all. Paces are in metres a second.
    public readonly EditableFloat RELAXED_PACE = new(0.5f);
    public readonly EditableFloat RELAXED_RANGE = new(2.1f);
    public readonly EditableFloat DEAD_BALL_PACE = new(1.5f);
    public readonly EditableFloat PLACE_SLACK = new(2.2f);

    // How often a goalkeeper parries the ball and a defender in need heads it over the goal line, and how far a goalkeeper reaches for
    // shots and penalties: in metres, with what skill adds for the best of them and time for a ball that he has seen coming.
    public readonly EditableFloat KEEPER_PARRY = new(1.3f);
    public readonly EditableFloat KEEPER_PARRY_BEHIND = new(0.8f);
    public readonly EditableFloat HEAD_BEHIND = new(0.33f);
    public readonly EditableFloat KEEPER_REACH_MIN = new(0.3f);
    public readonly EditableFloat KEEPER_REACH_MAX = new(0.6f);
    public readonly EditableFloat KEEPER_REACH_LOW_RATING = new(0.28f);
    public readonly EditableFloat KEEPER_REACH_HIGH_RATING = new(0.5f);
    public readonly EditableFloat KEEPER_SKILL_REACH = new(0.8f);
    public readonly EditableFloat KEEPER_LONG_SHOT_REACH = new(2.35f);
    public readonly EditableFloat PENALTY_READ = new(0.6f);
    public readonly EditableFloat PENALTY_ERROR = new(8.8f);

    // Free balls: the chance of reaching one, by attribute.
    public readonly EditableFloat AREA_INTERCEPT_MIN_CHANCE = new(0.5f);
    public readonly EditableFloat AREA_INTERCEPT_MAX_CHANCE = new(1f);
    public readonly EditableFloat AREA_INTERCEPT_LOW_RATING = new(0.1f);
    public readonly EditableFloat AREA_INTERCEPT_HIGH_RATING = new(0.7f);
    public readonly EditableFloat FREE_BALL_CONTEST_DISTANCE = new(4f);

    // How much chance blurs the choice between options.
    public readonly EditableFloat PLAN_SCORE_FUZZ_LOW_RATED_MIN = new(150f);
    public readonly EditableFloat PLAN_SCORE_FUZZ_LOW_RATED_MAX = new(600f);
    public readonly EditableFloat PLAN_SCORE_FUZZ_HIGH_RATED_MIN = new(50f);
    public readonly EditableFloat PLAN_SCORE_FUZZ_HIGH_RATED_MAX = new(300f);
    public readonly EditableFloat WORK_DONE_STRENGTH = new(1.3f);
    public readonly EditableFloat PLAYER_ATTRIBUTE_SKEW = new(1f);
    public readonly float ENERGY_TOP_SPEED_IMPACT = 0.8f;

    // Patience, structure and energy of a team.
    public readonly EditableFloat STRUCTURE_MIN_DISTANCE = new(4f);
    public readonly EditableFloat STRUCTURE_MAX_DISTANCE = new(15f);
    public readonly EditableFloat STRUCTURE_PATIENCE_IMPACT_MIN = new(0f);
    public readonly EditableFloat STRUCTURE_PATIENCE_IMPACT_MAX = new(0.14f);
    public readonly EditableFloat TEAM_ENERGY_MIN = new(0.2f);
    public readonly EditableFloat TEAM_ENERGY_MAX = new(0.75f);
    public readonly EditableFloat TEAM_ENERGY_PATIENCE_IMPACT_MIN = new(0.02f);
    public readonly EditableFloat TEAM_ENERGY_PATIENCE_IMPACT_MAX = new(0.08f);
    public readonly EditableFloat PATIENCE_PASS_DISTANCE = new(20f);
    public readonly EditableFloat PATIENCE_PASS_DECREASE_THRESHOLD = new(-5f);
    public readonly EditableFloat PATIENCE_PASS_INCREASE_MAX = new(0.3f);
    public readonly EditableFloat PATIENCE_PASS_DECREASE_MAX = new(-1f);
    public readonly EditableFloat PATIENCE_PASS_IMPACT = new(0.08f);
    public readonly EditableFloat PATIENCE_SHOOT_IMPACT = new(0.5f);
    public readonly EditableFloat PATIENCE_LONG_BALL_IMPACT = new(0.1f);
    public readonly EditableFloat PATIENCE_SPACE_BALL_IMPACT = new(0.1f);
    public readonly EditableFloat PATIENCE_BASE_TIME = new(6f);
    public readonly EditableFloat PATIENCE_WINNING_MENTALITY = new(3f);
    public readonly EditableFloat PATIENCE_LOSING_MENTALITY = new(-1.5f);
    public readonly EditableFloat PATIENCE_RECHARGE_MINUTES = new(2f);
}
