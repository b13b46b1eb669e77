namespace ME;

/// <summary>How a ball into space is judged, by kind: weights, and curves of x, y pairs by distance, angle or place.</summary>
public sealed class DecisionConfig
{
    public readonly eConfigType type;

    /// <summary>
    /// The longest ball that is judged. The curves are computed up to it, so a change takes effect in the next match; changes of the other
    /// values take effect at once.
    /// </summary>
    public readonly float maxDistance;

    public readonly EditableFloat distWeight;
    public readonly EditableFloat kickDistWeight;
    public readonly EditableFloat velWeight;
    public readonly EditableFloat goalDistWeight;
    public readonly EditableFloat threatWeight;
    public readonly EditableFloat boxWeight;
    public readonly EditableFloat playmakerModifier;
    public readonly EditableFloat targetmanModifier;
    public readonly EditableFloat sideWeight;
    public readonly EditableFloat flankWeight;
    public readonly EditableFloat spaceSearchRadius;
    public readonly EditableFloat spaceSearchExclusion;
    public readonly EditableFloat targetPlayerSpaceRadius;
    public readonly EditableFloat multiplePlayerInfluence;
    public readonly EditableFloat spaceSearchAheadDistance;
    public readonly EditableFloat midfieldSpaceRequired;
    public readonly EditableFloat confidenceInfluence;
    public readonly EditableFloat flairInfluence;
    public readonly EditableFloat patienceInfluence;

    /// <summary>The shared weight object, not a copy of its value, so that it always is that of the man who decides.</summary>
    public readonly DecisionWeight weight;

    public readonly float[] goalDist;
    public readonly float[] ballDist;
    public readonly float[] closeTargetBestDistances;
    public readonly float[] midTargetBestDistances;
    public readonly float[] farTargetBestDistances;
    public readonly float[] extraFarTargetBestDistances;
    public readonly float[] spaceImportance;
    public readonly float[] destinationVel;
    public readonly float[] sideBothFlanks;
    public readonly float[] sideMiddle;
    public readonly float[] sideRightFlank;
    public readonly float[] sideLeftFlank;
    public readonly float[] offsetBands;
    public readonly float[] radiusScaleBands;
    public readonly float[] radiusDistanceBands;

    /// <summary>Metres ahead and across from where the receiver will be, in three bands of three.</summary>
    public readonly v2d[] targetOffsetsClose;
    public readonly v2d[] targetOffsetsMid;
    public readonly v2d[] targetOffsetsFar;
    public readonly v2d[] targetOffsetsExtraFar;

    private DecisionConfig(eConfigType type, cSpaceballConfig tuning, DecisionWeight weight)
    {
        bool space = type == eConfigType.SPACE_BALL;
        this.type = type;
        this.weight = weight;
        maxDistance = space ? tuning.SPACE_BALL_MAX_DISTANCE : tuning.THROUGH_BALL_MAX_DISTANCE;
        distWeight = space ? tuning.SPACE_BALL_DIST_WEIGHT : tuning.THROUGH_BALL_DIST_WEIGHT;
        kickDistWeight = space ? tuning.SPACE_BALL_KICK_DIST_WEIGHT : tuning.THROUGH_BALL_KICK_DIST_WEIGHT;
        velWeight = space ? tuning.SPACE_BALL_VEL_WEIGHT : tuning.THROUGH_BALL_VEL_WEIGHT;
        goalDistWeight = space ? tuning.SPACE_BALL_GOAL_DIST_WEIGHT : tuning.THROUGH_BALL_GOAL_DIST_WEIGHT;
        threatWeight = space ? tuning.SPACE_BALL_THREAT_WEIGHT : tuning.THROUGH_BALL_THREAT_WEIGHT;
        boxWeight = space ? tuning.SPACE_BALL_BOX_WEIGHT : tuning.THROUGH_BALL_BOX_WEIGHT;
        playmakerModifier = space ? tuning.SPACE_BALL_PLAYMAKER_MODIFIER : tuning.THROUGH_BALL_PLAYMAKER_MODIFIER;
        targetmanModifier = space ? tuning.SPACE_BALL_TARGETMAN_MODIFIER : tuning.THROUGH_BALL_TARGETMAN_MODIFIER;
        sideWeight = space ? tuning.SPACE_BALL_SIDE_WEIGHT : tuning.THROUGH_BALL_SIDE_WEIGHT;
        flankWeight = space ? tuning.SPACE_BALL_FLANK_WEIGHT : tuning.THROUGH_BALL_FLANK_WEIGHT;
        spaceSearchRadius = space ? tuning.SPACE_BALL_SPACE_SEARCH_RADIUS : tuning.THROUGH_BALL_SPACE_SEARCH_RADIUS;
        spaceSearchExclusion = space ? tuning.SPACE_BALL_SPACE_SEARCH_EXCLUSION : tuning.THROUGH_BALL_SPACE_SEARCH_EXCLUSION;
        targetPlayerSpaceRadius = space ? tuning.SPACE_BALL_TARGET_PLAYER_SPACE_RADIUS : tuning.THROUGH_BALL_TARGET_PLAYER_SPACE_RADIUS;
        multiplePlayerInfluence = space ? tuning.SPACE_BALL_MULTIPLE_PLAYER_INFLUENCE : tuning.THROUGH_BALL_MULTIPLE_PLAYER_INFLUENCE;
        spaceSearchAheadDistance = space ? tuning.SPACE_BALL_SEARCH_AHEAD_DISTANCE : tuning.THROUGH_BALL_SEARCH_AHEAD_DISTANCE;
        midfieldSpaceRequired = space ? tuning.SPACE_BALL_MIDFIELD_SPACE_REQUIRED : tuning.THROUGH_BALL_MIDFIELD_SPACE_REQUIRED;
        confidenceInfluence = space ? tuning.SPACE_BALL_CONFIDENCE_IMPACT : tuning.THROUGH_BALL_CONFIDENCE_IMPACT;
        flairInfluence = space ? tuning.SPACE_BALL_FLAIR_IMPACT : tuning.THROUGH_BALL_FLAIR_IMPACT;
        patienceInfluence = space ? tuning.SPACE_BALL_PATIENCE_IMPACT : tuning.THROUGH_BALL_PATIENCE_IMPACT;

        float M = maxDistance;
        goalDist = space
            ? [0f, 0f, 11.5f, 0f, 15.15f, 1f, 34.6667f, 0.5f, 52f, 0f]
            : [0f, 0f, 3.5f, 0f, 5.5f, 0f, 16.5f, 1f, 29.6667f, 1f, 34.6667f, 0f, 52f, 0f];
        ballDist = space
            ? [0f, 0f, 0.1f * M, 0f, 0.2f * M, 0.6f, 0.5f * M, 1f, 0.9f * M, 0.8f, M, 0f]
            : [0f, -1f, 0.15f * M, 0f, 0.3f * M, 0.6f, 0.6f * M, 1f, 0.9f * M, 0.8f, M, 0f];
        closeTargetBestDistances = space
            ? [0f, 0f, 0.1f * M, 0.4f, 0.2f * M, 1f, 0.3f * M, 0.7f, 0.6f * M, 0.2f, 0.9f * M, 0.1f, M, 0f]
            : [0f, -1f, 0.1f * M, 0.4f, 0.2f * M, 1f, 0.3f * M, 0.7f, 0.6f * M, 0.2f, 0.9f * M, 0.1f, M, 0f];
        midTargetBestDistances = space
            ? [0f, 0f, 0.15f * M, 0.1f, 0.3f * M, 0.8f, 0.4f * M, 1f, 0.7f * M, 0.2f, M, 0f]
            : [0f, -1f, 0.15f * M, 0.1f, 0.3f * M, 0.8f, 0.4f * M, 1f, 0.7f * M, 0.2f, M, 0f];
        farTargetBestDistances = space
            ? [0f, 0f, 0.15f * M, 0.1f, 0.3f * M, 0.3f, 0.7f * M, 1f, M, 0f]
            : [0f, -1f, 0.15f * M, 0.1f, 0.3f * M, 0.3f, 0.7f * M, 1f, M, 0f];
        extraFarTargetBestDistances = space
            ? [0f, 0f, 0.25f * M, 0.1f, 0.5f * M, 0.3f, 0.8f * M, 1f, M, 0f]
            : [0f, -1f, 0.25f * M, 0.1f, 0.5f * M, 0.3f, 0.8f * M, 1f, M, 0f];
        spaceImportance = [0f, 1.3f, 0.3f * M, 1.5f, 0.7f * M, 2f, M, 2f];
        destinationVel = space
            ? [0f, 1f, 0.15708f, 1f, 1.256637f, 0.5f, 2.513274f, 0f, Trig.PI, 0f]
            : [0f, 1f, 0.15708f, 1f, 0.628319f, 0.5f, 1.570796f, 0f, Trig.PI, 0f];
        sideBothFlanks = [-39f, 1f, -22.15f, 1f, -18.15f, 0f, 0f, 0f, 18.15f, 0f, 22.15f, 1f, 39f, 1f];
        sideMiddle = [-39f, 0f, -22.15f, 0f, -18.15f, 1f, 0f, 1f, 18.15f, 1f, 22.15f, 0f, 39f, 0f];
        sideRightFlank = [0f, 0f, 18.15f, 0f, 22.15f, 1f, 39f, 1f];
        sideLeftFlank = [-39f, 1f, -22.15f, 1f, -18.15f, 0f, 0f, 0f];
        offsetBands = space
            ? [-5f, 0f, 5.325f, 1f, 10.65f, 2f, 17.75f, 2f, 26.625f, 1f, 35.5f, 0f]
            : [-5f, 0f, 7.1f, 1f, 14.2f, 2f, 21.3f, 2f, 28.4f, 1f, 35.5f, 0f];
        radiusScaleBands = space
            ? [0f, 1f, 10f, 0.8f, 17.3333f, 0.5f, 35.5f, 0.2f, 52f, 0.2f]
            : [0f, 1f, 17.3333f, 1f, 35.5f, 0.7f, 52f, 0.4f];
        radiusDistanceBands = space ? [0f, 0.2f, 10f, 0.2f, 26f, 0.5f, 47f, 1f, 52f, 1f] : [0f, 0.4f, 10f, 0.4f, 20f, 0.7f, 52f, 1f];
        targetOffsetsClose = space
            ? [new(4f, 0f), new(4f, 6f), new(4f, -6f), new(7f, 0f), new(7f, 6f), new(7f, -6f), new(10f, 0f), new(10f, 6f), new(10f, -6f)]
            :
            [
                new(3f, 0f),
                new(3f, 2.5f),
                new(3f, -2.5f),
                new(5f, 0f),
                new(5f, 2.5f),
                new(5f, -2.5f),
                new(7f, 0f),
                new(7f, 2.5f),
                new(7f, -2.5f),
            ];
        targetOffsetsMid = space
            ? [new(8f, 8f), new(8f, -8f), new(8f, 0f), new(11f, 8f), new(11f, -8f), new(11f, 0f), new(14f, 8f), new(14f, -8f), new(14f, 0f)]
            : [new(6f, 2f), new(6f, -2f), new(6f, 0f), new(8f, 2f), new(8f, -2f), new(8f, 0f), new(9f, 2f), new(9f, -2f), new(9f, 0f)];
        targetOffsetsFar = space
            ?
            [
                new(12f, 6f),
                new(12f, -6f),
                new(12f, 0f),
                new(15f, 6f),
                new(15f, -6f),
                new(15f, 0f),
                new(18f, 6f),
                new(18f, -6f),
                new(18f, 0f),
            ]
            :
            [
                new(8f, 2f),
                new(8f, -2f),
                new(8f, 0f),
                new(11f, 2f),
                new(11f, -2f),
                new(11f, 0f),
                new(13f, 2f),
                new(13f, -2f),
                new(13f, 0f),
            ];
        targetOffsetsExtraFar = space
            ?
            [
                new(14f, 2.5f),
                new(14f, -2.5f),
                new(14f, 0f),
                new(18f, 2.5f),
                new(18f, -2.5f),
                new(18f, 0f),
                new(22f, 2.5f),
                new(22f, -2.5f),
                new(22f, 0f),
            ]
            :
            [
                new(9f, 3f),
                new(9f, -3f),
                new(9f, 0f),
                new(12f, 3f),
                new(12f, -3f),
                new(12f, 0f),
                new(14f, 3f),
                new(14f, -3f),
                new(14f, 0f),
            ];
    }

    public static DecisionConfig SpaceBall(cSpaceballConfig tuning, DecisionWeights weights) =>
        new(eConfigType.SPACE_BALL, tuning, weights.MODDED_SPACEBALL_WEIGHT);

    public static DecisionConfig ThroughBall(cSpaceballConfig tuning, DecisionWeights weights) =>
        new(eConfigType.THROUGH_BALL, tuning, weights.MODDED_THROUGH_BALL_WEIGHT);
}
