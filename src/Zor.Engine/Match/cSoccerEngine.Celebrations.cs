namespace ME;

public sealed partial class cSoccerEngine
{
    private const float TOTAL_CELEBRATION_CHANCE = 9.8f;
    private const float TOTAL_FLOURISH_CHANCE = 7.0f;

    private static readonly float[] celebrationChances = [1f, 1f, 1f, 1f, 1f, 1f, 0.3f, 1f, 0.5f, 0.7f, 0.3f, 0.5f, 0.5f];
    private static readonly float[] flourishChances = [1f, 1f, 1f, 1f, 1f, 1f, 1f];

    public celebTypes GetRandomCelebration() => (celebTypes)Pick(celebrationChances, TOTAL_CELEBRATION_CHANCE, (int)celebTypes.FIST_BOB);

    public flourishTypes GetRandomFlourish() => (flourishTypes)Pick(flourishChances, TOTAL_FLOURISH_CHANCE, 0);

    public backgroundFlourishTypes GetRandomBackgroundFlourish() =>
        (backgroundFlourishTypes)Pick(flourishChances, TOTAL_FLOURISH_CHANCE, 0);

    private int Pick(float[] chances, float total, int otherwise)
    {
        float drawn = rand.Float() * total;
        float sum = 0f;
        for (int i = 0; i < chances.Length; i++)
        {
            sum += chances[i];
            if (drawn < sum)
                return i;
        }
        return otherwise;
    }
}
