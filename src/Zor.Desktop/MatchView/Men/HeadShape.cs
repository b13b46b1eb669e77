namespace Zor.Desktop;

/// <summary>
/// How a person's head differs from the usual one, as factors of its measures. They come from his portrait, so that he can be recognised
/// from the stands.
/// </summary>
readonly record struct HeadShape(float Wide, float Jaw, float Chin, float Nose, float NoseWide, float Ears)
{
    /// <summary>Differences are exaggerated by this factor. From afar, small ones would be lost.</summary>
    private const float Caricature = 1.5f;

    public static HeadShape Of(FaceFeatures face) =>
        new(
            More(face.Width, 31.2),
            More(face.Jaw, 24.2),
            More(face.Chin, 133.5, 2.5f),
            More(face.NoseLength, 19),
            More(face.NoseWidth, 1.12),
            More(face.Ears, 1.05)
        );

    private static float More(double measure, double usual, float much = Caricature) => 1 + ((float)(measure / usual) - 1) * much;
}
