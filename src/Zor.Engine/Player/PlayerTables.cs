namespace ME;

/// <summary>
/// The curves and places by which players judge their options. Curves are lists of x and y for <see cref="cGameutil.scoreFromArray"/>;
/// places are metres along the attacking direction and across it.
/// </summary>
public static class PlayerTables
{
    public static readonly v3d[] peelRunOffsets = [new(0f, 0f), new(-1f, 5f), new(3f, 4f), new(2f, 6f), new(2f, 8f), new(1.5f, 10f)];
    public static readonly v3d[] forwardRunOffsets = [new(0f, 0f), new(7f, 2.5f), new(9f, 1f), new(10f, 3f), new(12f, 2f), new(12f, 4f)];
    public static readonly v3d[] midfieldForwardRunOffsets = [new(6f, 0f), new(4f, 6f), new(4f, -6f), new(8f, 4f), new(8f, -4f)];
    public static readonly v3d[] midfieldBackwardRunOffsets = [new(-5f, 0f), new(-3f, 3f), new(-3f, -3f), new(-6f, 4f), new(-6f, -4f)];
    public static readonly v3d[] showForBallOffsets =
    [
        new(0f, 0f),
        new(3f, -3f),
        new(3f, 0f),
        new(3f, 3f),
        new(0f, -4f),
        new(0f, 4f),
        new(-3f, -3f),
        new(-3f, 0f),
        new(-3f, 3f),
        new(-6f, 0f),
    ];
    public static readonly v3d[] supportPlayerOffsets =
    [
        new(0f, 0f),
        new(2.5f, -2.5f),
        new(3f, 0f),
        new(2.5f, 2.5f),
        new(0f, -3f),
        new(0f, 3f),
        new(-2.5f, -2.5f),
        new(-3f, 0f),
        new(-2.5f, 2.5f),
    ];

    // Passes, by their length in metres.
    public static ReadOnlySpan<float> passDistShort => [0f, -1f, 4f, 0f, 6f, 1f, 8f, 1f, 12f, 0.7f, 20f, 0.2f, 30f, 0f, 100f, 0f];
    public static ReadOnlySpan<float> passDistShortFinalThird => [0f, -1f, 4f, 0f, 5f, 1f, 6f, 1f, 10f, 0.5f, 16f, 0f, 100f, 0f];
    public static ReadOnlySpan<float> passDistMixed =>
        [0f, -1f, 4f, 0f, 6f, 0.2f, 8f, 0.7f, 10f, 1f, 15f, 1f, 20f, 0.6f, 40f, 0f, 100f, 0f];
    public static ReadOnlySpan<float> passDistMixedFinalThird => [0f, -1f, 4f, 0f, 7f, 1f, 15f, 1f, 30f, 0f, 100f, 0f];
    public static ReadOnlySpan<float> passDistDirect => [0f, -1f, 4f, 0f, 15f, 1f, 40f, 1f, 100f, 0f];
    public static ReadOnlySpan<float> passDistDirectFinalThird => [0f, -1f, 4f, 0f, 10f, 1f, 30f, 1f, 60f, 0f];
    public static ReadOnlySpan<float> upfield => [0f, 2f, 0.25f, 1f, 1f, 1f];
    public static ReadOnlySpan<float> downfield => [0f, -2f, 0.35f, 0f, 0.8f, 0f, 1f, -1f];

    // Passes, by how far across the pitch they end: 0 on one touchline, 1 on the other.
    public static ReadOnlySpan<float> passSideBothFlanks => [0f, 1f, 0.25f, 0.5f, 0.35f, 0f, 0.65f, 0f, 0.75f, 0.5f, 1f, 1f, 100f, 1f];
    public static ReadOnlySpan<float> passSideMiddle => [0f, 0f, 0.25f, 0f, 0.35f, 1f, 0.65f, 1f, 0.75f, 0f, 1f, 0f, 100f, 0f];

    // Told to attack on a side, a team looks for men there, but not on the touchline itself, where every second ball is lost.
    public static ReadOnlySpan<float> passSideLeftFlank => [0f, 0f, 0.3f, 1f, 0.4f, 0f, 1f, 0f, 100f, 0f];
    public static ReadOnlySpan<float> passSideRightFlank => [0f, 0f, 0.6f, 0f, 0.7f, 1f, 1f, 0f, 100f, 1f];
    public static ReadOnlySpan<float> passSideEitherFlank => [0f, 0f, 0.3f, 1f, 0.4f, 0f, 0.6f, 0f, 0.7f, 1f, 1f, 0f, 100f, 0f];

    // Back passes: length, room round the receiver, and his distance from his own goal line.
    public static ReadOnlySpan<float> backpassDist => [0f, -1f, 3f, 0f, 5f, 1f, 10f, 1f, 25f, 0.5f, 40f, 0f];
    public static ReadOnlySpan<float> backpassDistFinalThird => [0f, -1f, 3f, 0f, 5f, 1f, 8f, 1f, 15f, 0.5f, 25f, 0f];
    public static ReadOnlySpan<float> backpassSpace => [0f, 0f, 3f, 0.3f, 10f, 1f];
    public static ReadOnlySpan<float> backpassDanger => [0f, 0f, 5.5f, 0.2f, 16.5f, 0.75f, 21.5f, 1f];

    /// <summary>What a shot gains near the goal, by distance.</summary>
    public static ReadOnlySpan<float> shotScoreBooster => [0f, 4f, 5f, 3f, 12f, 2.5f, 18f, 1f, 30f, 1f];

    /// <summary>What a team's tackling style adds to the strength of its men, and to how far they go for a ball, in metres; by its code.</summary>
    public static ReadOnlySpan<float> TACKLING_STYLE_MOD => [0f, 0f, 0f, 0f, 0.2f, 0.35f];
    public static ReadOnlySpan<float> TACKLING_STYLE_REACH => [0f, 0f, 0f, 0f, 0.4f, 0.8f];

    public static ReadOnlySpan<tackleTypes> roulTypes => [tackleTypes.CHOP, tackleTypes.SLIDE, tackleTypes.CUT_OFF, tackleTypes.BARGE];
    public static ReadOnlySpan<shotTypes> controlShotTypes => [shotTypes.KICK, shotTypes.PLACED, shotTypes.DRIVE, shotTypes.CHIP];
    public static ReadOnlySpan<shotTypes> firstTimeShotTypes =>
        [shotTypes.VOLLEY, shotTypes.FLYING_VOLLEY, shotTypes.OVERHEAD_KICK, shotTypes.HEADER, shotTypes.DIVING_HEADER];
}
