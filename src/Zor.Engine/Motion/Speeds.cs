namespace ME;

/// <summary>How fast people walk, jog and sprint, in metres a second.</summary>
public static class Speeds
{
    public const float walkSpeed = 2f;
    public const float jogSpeed = 6f;
    public const float sprintSpeed = 12f;

    public static readonly cRange walkRange = new(1f, 4f);
    public static readonly cRange jogRange = new(4f, 9f);
    public static readonly cRange sprintRange = new(7.5f, 9.5f);

    /// <summary>How fast a man goes back to his place in the shape: the further away it is, the faster.</summary>
    public static float ToPlace(float distance) => Math.Clamp((distance - 15f) / 50f * 5f + 3f, 3f, 8f);

    /// <summary>A speed drawn for "walk", "jog" or "sprint"; anything else is a slow jog without a draw.</summary>
    public static float randSpeed(this Rand rand, string type) =>
        type switch
        {
            "walk" => rand.minMax(walkRange),
            "jog" => rand.minMax(jogRange),
            "sprint" => rand.minMax(sprintRange),
            _ => 4f,
        };
}
