namespace ME;

/// <content>His place in the shape of his team.</content>
public sealed partial class cPlayer
{
    public const int TOTAL_NOISE_VALUES = 13;

    /// <summary>His place in the shape, in the attacking frame and on the pitch.</summary>
    public v3d formationPosition;
    public v3d formationPitchPos;

    /// <summary>His place without the random offset; null when it did not change.</summary>
    public v3d? formationPosBaseShape;
    public v3d lastFormationFromBallPos;

    /// <summary>Where he is at the end of the state being made.</summary>
    public v3d stateEndPosition;

    /// <summary>How far he strays from his place in this state and the one before.</summary>
    public v2d formationNoise;
    public v2d prevFormationNoise;

    public FormationOffsetData currentFormationData { get; } = new();

    /// <summary>Random values for everything that varies about his place, drawn anew now and then.</summary>
    public float[] formationNoiseValues { get; } = new float[TOTAL_NOISE_VALUES];

    public float noiseSeedUpdateTime { get; set; }

    public float formationReactionTime { get; set; }

    public bool formationPosChanged { get; set; }

    /// <summary>Whether the shape has sent him on a run in this state, and where that leads.</summary>
    public bool willMakeFormationRun { get; set; }
    public v3d formationRunTarget;

    public bool makingIndependentRun { get; set; }

    public float formationRunSpeed { get; set; }

    /// <summary>How fast the shape asks him to be, and how fast he is.</summary>
    public float formationPace { get; set; }
    public float formationSpeed { get; set; }

    public float wideAttackingInfluence { get; set; }

    /// <summary>
    /// A random point round (0, 0), squeezed along x. With indices into his own random values it stays the same until those are drawn anew;
    /// with -1 it is drawn each time.
    /// </summary>
    public v2d RandomPointInCircle(float radius, float xSize, int noiseIndex1, int noiseIndex2)
    {
        bool draw = noiseIndex1 == -1 || noiseIndex2 == -1;
        float angle = Trig.TwoPI * (draw ? rand.Float() : formationNoiseValues[noiseIndex1]);
        float r = MathF.Sqrt(draw ? rand.Float() : formationNoiseValues[noiseIndex2]) * radius;
        return new(r * xSize * Trig.Cos(angle), r * Trig.Sin(angle));
    }

    /// <summary>Changes a value by one of his own random values: the weaker the attribute, the more.</summary>
    public float AddAttributeNoise(float value, float attribute, float range, int noiseIndex, float min, float max) =>
        MathF.Max(min, MathF.Min(max, value + (1f - attribute) * 0.5f * range * formationNoiseValues[noiseIndex]));
}
