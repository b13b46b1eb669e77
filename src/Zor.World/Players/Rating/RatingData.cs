namespace Zor.World;

/// <summary>
/// How one player's rating rises to its peak, stays there and falls. Its random numbers all come from the player's own seed, so the curve
/// is always the same.
/// </summary>
public sealed class RatingData
{
    public const int EarliestRetirementAge = 32;
    public const int EarliestDeclineAge = 28;

    private const int LatestPotentialAge = 40;
    private const int YearsOfDecline = 7;
    private const int LastDayOfEveryMonth = 28;

    // csharpier-ignore
    private static readonly int[,] AverageRetirementAge =
        { { EarliestRetirementAge, 4 }, { 33, 32 }, { 34, 16 }, { 35, 8 }, { 36, 4 }, { 37, 2 }, { 38, 1 }, { 39, 1 } };

    private readonly int growingDays;
    private readonly int drop;
    private readonly DateTime declineDate;

    public RatingData(RatingInputs inputs)
    {
        Inputs = inputs;
        PotentialRating = Math.Max(inputs.GeneratedPotential, inputs.StartRating);
        PotentialAge = DrawPotentialAge();
        PotentialDate = DateAtAge(PeakAgeAtLeast(PotentialAge));
        growingDays = (PotentialDate - inputs.StartDate).Days;

        // The drop must be drawn right after the decline age, from the same seed, so that the curve stays the same.
        var random = new RNG(inputs.Seed);
        DeclineAge = DrawDeclineAge(random);
        drop = inputs.Longevity == PlayerLongevity.Good ? random.GetRand(8, 13) : random.GetRand(13, 18);
        declineDate = DateAtAge(DeclineAge);
        RetirementAge = DrawRetirementAge();
    }

    public RatingInputs Inputs { get; }

    /// <summary>The peak, never below the rating at the start.</summary>
    public byte PotentialRating { get; }

    public int PotentialAge { get; }

    public DateTime PotentialDate { get; }

    public int DeclineAge { get; }

    public DateTime DeclineDate => Inputs.StartInDecline ? Inputs.StartDate : declineDate;

    public byte RetirementAge { get; }

    /// <summary>The rating on a date by which the player has developed for so many days.</summary>
    public double At(DateTime date, DevelopmentDays development)
    {
        bool startInDecline = Inputs.StartInDecline;
        if (Inputs.StartRating < PotentialRating && !startInDecline && date < PotentialDate)
            return Growing(development.Growth);
        var decline = startInDecline ? Inputs.StartDate : declineDate.AddDays(development.DeclineDelay);
        if (!startInDecline && date < decline)
            return development.IsTrained ? Growing(development.Growth) : Inputs.GeneratedPotential;
        double peak =
            startInDecline ? Inputs.StartRating
            : development.IsTrained ? (int)Growing(development.Growth)
            : PotentialRating;
        return Declining(peak, decline, development.Decline);
    }

    /// <summary>A quarter of a sine wave from the start to the peak.</summary>
    private double Growing(float days)
    {
        if (growingDays <= 0)
            return PotentialRating;
        double share = Math.Min((int)days, growingDays) / (double)growingDays;
        return Inputs.StartRating + (PotentialRating - Inputs.StartRating) * Math.Sin(share * Math.PI / 2);
    }

    private double Declining(double peak, DateTime decline, float days)
    {
        int bonus =
            peak >= 93 ? 2
            : peak >= 90 ? 1
            : 0;
        double lowest = Math.Min(peak, Math.Max(PlayerData.MinRating, peak + bonus - drop));
        var end = new DateTime(decline.Year + YearsOfDecline, Inputs.StartDate.Month, Math.Min(Inputs.StartDate.Day, LastDayOfEveryMonth));
        double first = (decline - Inputs.StartDate).Days;
        double last = (end - Inputs.StartDate).Days;
        return peak - (Math.Clamp(days, first, last) - first) / (last - first) * (peak - lowest);
    }

    private int DrawPotentialAge()
    {
        int seed = unchecked(Inputs.Seed * 1234) % Constants.MAX_SEED;
        int age = WeightedRand.GetValue(PotentialAges.Of(Inputs.Type, Inputs.SupposedPotential), new RNG(seed == 0 ? 1 : seed));
        if (Inputs.Type == Constants.DescKeeper)
            age = Math.Max(
                age,
                Inputs.SupposedPotential switch
                {
                    94 => 24,
                    >= 95 => 25,
                    _ => 0,
                }
            );
        return Inputs.StartInDecline ? age : PeakAgeAtLeast(age);
    }

    /// <summary>The age of his peak. A player who has reached that age and can still improve gets one more year.</summary>
    private int PeakAgeAtLeast(int age) =>
        Inputs.StartAge >= age && Inputs.StartRating < Inputs.SupposedPotential ? Math.Min(Inputs.StartAge + 1, LatestPotentialAge) : age;

    private int DrawDeclineAge(RNG random)
    {
        int earliest = Inputs.Longevity == PlayerLongevity.Good ? 30 : EarliestDeclineAge;
        int age = random.GetRand(earliest, earliest + 3);
        if (Inputs.IsKeeper)
            age++;
        if (!Inputs.StartInDecline)
            age = Math.Max(age, PotentialAge + PlayerData.NumPeakYears);
        return Math.Max(age, Inputs.StartAge + 1);
    }

    private byte DrawRetirementAge()
    {
        int age = WeightedRand.GetValue(AverageRetirementAge, new RNG(Inputs.Seed));
        if (Inputs.IsKeeper)
            age += 2;
        if (Inputs.Longevity == PlayerLongevity.Good)
            age++;
        if (age <= 37)
            age += Inputs.SupposedPotential switch
            {
                >= 93 => 2,
                >= 90 => 1,
                _ => 0,
            };
        return (byte)age;
    }

    private DateTime DateAtAge(int age) =>
        new(Inputs.StartDate.Year + age - Inputs.StartAge, Inputs.StartDate.Month, Math.Min(Inputs.StartDate.Day, LastDayOfEveryMonth));
}
