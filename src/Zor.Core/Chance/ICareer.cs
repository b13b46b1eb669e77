namespace Zor.Core;

/// <summary>The parts of the open career that this project needs.</summary>
public interface ICareer
{
    RNG Random { get; }

    int Seed { get; }

    DateTime StartDate { get; }

    DateTime CurrentDate { get; }
}
