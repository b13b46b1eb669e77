namespace Zor.Core;

/// <summary>What the rules of this room ask of the running career.</summary>
public interface ICareer
{
    RNG Random { get; }

    int Seed { get; }

    DateTime StartDate { get; }

    DateTime CurrentDate { get; }
}
