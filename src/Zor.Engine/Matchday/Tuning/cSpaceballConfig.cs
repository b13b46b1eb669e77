namespace ME;

/// <summary>The tuning of balls played into space and of through balls; a match builds its two <see cref="DecisionConfig"/> records from it.</summary>
public sealed class cSpaceballConfig
{
    public readonly EditableFloat SPACE_BALL_MAX_DISTANCE = new(70f);
    public readonly EditableFloat SPACE_BALL_DIST_WEIGHT = new(0.9f);
    public readonly EditableFloat SPACE_BALL_KICK_DIST_WEIGHT = new(0.4f);
    public readonly EditableFloat SPACE_BALL_VEL_WEIGHT = new(0.5f);
    public readonly EditableFloat SPACE_BALL_GOAL_DIST_WEIGHT = new(0.2f);
    public readonly EditableFloat SPACE_BALL_THREAT_WEIGHT = new(0.3f);
    public readonly EditableFloat SPACE_BALL_BOX_WEIGHT = new(0.3f);
    public readonly EditableFloat SPACE_BALL_PLAYMAKER_MODIFIER = new(1.2f);
    public readonly EditableFloat SPACE_BALL_TARGETMAN_MODIFIER = new(1.2f);
    public readonly EditableFloat SPACE_BALL_SIDE_WEIGHT = new(0.6f);
    public readonly EditableFloat SPACE_BALL_FLANK_WEIGHT = new(0.15f);
    public readonly EditableFloat SPACE_BALL_SPACE_SEARCH_RADIUS = new(15f);
    public readonly EditableFloat SPACE_BALL_SPACE_SEARCH_EXCLUSION = new(2f);
    public readonly EditableFloat SPACE_BALL_TARGET_PLAYER_SPACE_RADIUS = new(5f);
    public readonly EditableFloat SPACE_BALL_MULTIPLE_PLAYER_INFLUENCE = new(0.2f);
    public readonly EditableFloat SPACE_BALL_SEARCH_AHEAD_DISTANCE = new(7f);
    public readonly EditableFloat SPACE_BALL_MIDFIELD_SPACE_REQUIRED = new(5f);
    public readonly EditableFloat SPACE_BALL_CONFIDENCE_IMPACT = new(0.1f);
    public readonly EditableFloat SPACE_BALL_FLAIR_IMPACT = new(0.05f);
    public readonly EditableFloat SPACE_BALL_PATIENCE_IMPACT = new(0.05f);

    public readonly EditableFloat THROUGH_BALL_MAX_DISTANCE = new(30f);
    public readonly EditableFloat THROUGH_BALL_DIST_WEIGHT = new(0.9f);
    public readonly EditableFloat THROUGH_BALL_KICK_DIST_WEIGHT = new(0.4f);
    public readonly EditableFloat THROUGH_BALL_VEL_WEIGHT = new(0.5f);
    public readonly EditableFloat THROUGH_BALL_GOAL_DIST_WEIGHT = new(0.2f);
    public readonly EditableFloat THROUGH_BALL_THREAT_WEIGHT = new(0.3f);
    public readonly EditableFloat THROUGH_BALL_BOX_WEIGHT = new(0.3f);
    public readonly EditableFloat THROUGH_BALL_PLAYMAKER_MODIFIER = new(1.2f);
    public readonly EditableFloat THROUGH_BALL_TARGETMAN_MODIFIER = new(1.2f);
    public readonly EditableFloat THROUGH_BALL_SIDE_WEIGHT = new(0.15f);
    public readonly EditableFloat THROUGH_BALL_FLANK_WEIGHT = new(0.15f);
    public readonly EditableFloat THROUGH_BALL_SPACE_SEARCH_RADIUS = new(8f);
    public readonly EditableFloat THROUGH_BALL_SPACE_SEARCH_EXCLUSION = new(2f);
    public readonly EditableFloat THROUGH_BALL_TARGET_PLAYER_SPACE_RADIUS = new(4f);
    public readonly EditableFloat THROUGH_BALL_MULTIPLE_PLAYER_INFLUENCE = new(0.1f);
    public readonly EditableFloat THROUGH_BALL_SEARCH_AHEAD_DISTANCE = new(4f);
    public readonly EditableFloat THROUGH_BALL_MIDFIELD_SPACE_REQUIRED = new(5f);
    public readonly EditableFloat THROUGH_BALL_CONFIDENCE_IMPACT = new(0.1f);
    public readonly EditableFloat THROUGH_BALL_FLAIR_IMPACT = new(0.05f);
    public readonly EditableFloat THROUGH_BALL_PATIENCE_IMPACT = new(0.05f);
}
