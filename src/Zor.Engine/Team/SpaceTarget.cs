namespace ME;

/// <summary>A point ahead of a runner that a ball could be played to: how far from him it lies, and of which kind it is.</summary>
internal readonly record struct SpaceTarget(v3d Offset, SpaceTarget.Kind Class)
{
    /// <summary>How many points are looked at for a runner.</summary>
    public const int Slots = 5;

    internal enum Kind
    {
        CLOSE,
        MID,
        FAR,
        EXTRA_FAR,
    }

    /// <summary>The curve by which lengths of a kick are judged for this kind of point.</summary>
    public float[] Distances(DecisionConfig config) =>
        Class switch
        {
            Kind.CLOSE => config.closeTargetBestDistances,
            Kind.MID => config.midTargetBestDistances,
            Kind.FAR => config.farTargetBestDistances,
            _ => config.extraFarTargetBestDistances,
        };

    /// <summary>Picks the points for a runner: the further up he will be, the closer they lie.</summary>
    /// <param name="runnerX">where he is, in the attacking frame</param>
    /// <param name="meetingX">where he will be</param>
    public static void Choose(Span<SpaceTarget> targets, DecisionConfig config, float runnerX, float meetingX, cRand rand)
    {
        int band = 3 * (int)MathF.Floor(Math.Clamp(cGameutil.scoreFromArray(runnerX, config.offsetBands), 0f, 2f)),
            i = 0;
        var close = config.targetOffsetsClose;
        if (meetingX <= 22f)
        {
            Add(targets, close[band + rand.Int(3)], Kind.CLOSE);
            Add(targets, config.targetOffsetsMid[band + rand.Int(3)], Kind.MID);
            Add(targets, config.targetOffsetsFar[band + rand.Int(3)], Kind.FAR);
        }
        else if (meetingX <= 32f)
        {
            rand.Int(2);
            Add(targets, close[band], Kind.CLOSE);
            Add(targets, close[band + 1 + rand.Int(2)], Kind.CLOSE);
            Add(targets, config.targetOffsetsMid[band + rand.Int(3)], Kind.MID);
        }
        else
        {
            Add(targets, close[band], Kind.CLOSE);
            Add(targets, close[band + 1], Kind.CLOSE);
            Add(targets, close[band + 2], Kind.CLOSE);
        }
        Add(targets, config.targetOffsetsExtraFar[band + rand.Int(3)], Kind.EXTRA_FAR);
        Add(targets, new v2d(1f, 0f), Kind.CLOSE);

        void Add(Span<SpaceTarget> slots, v2d offset, Kind kind) => slots[i++] = new(new v3d(offset.x, offset.y), kind);
    }
}
