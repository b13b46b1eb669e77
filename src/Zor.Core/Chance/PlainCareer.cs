namespace Zor.Core;

/// <summary>A career without clubs or players, for tools and tests that only need random numbers and dates.</summary>
public sealed class PlainCareer : ICareer
{
    public PlainCareer(int seed, DateTime startDate)
    {
        Seed = seed;
        Random = new RNG(seed);
        StartDate = startDate;
        CurrentDate = startDate;
    }

    public RNG Random { get; }

    public int Seed { get; }

    public DateTime StartDate { get; }

    public DateTime CurrentDate { get; set; }
}
