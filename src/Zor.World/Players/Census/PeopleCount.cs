namespace Zor.World;

/// <summary>The numbers of one count of players, and what has happened since the count before.</summary>
public sealed record PeopleCount
{
    public required DateTime Date { get; init; }
    public required int Active { get; init; }
    public required int FreeAgents { get; init; }
    public required double MeanAge { get; init; }
    public required int Oldest { get; init; }
    public required double Under21 { get; init; }
    public required double From30 { get; init; }
    public required double MeanRating { get; init; }
    public required int Rated80 { get; init; }
    public required int Rated85 { get; init; }
    public required int Rated90 { get; init; }
    public required int Rated95 { get; init; }

    /// <summary>How many talents there are in each band of potential, those under 19 and those from 19 to 21.</summary>
    public required IReadOnlyList<int[]> Talents { get; init; }
    public required double MeanPotential { get; init; }
    public required double MeanWage { get; init; }
    public required int Retired { get; init; }
    public required double Followed { get; init; }
    public required int Made { get; init; }
    public required int Emergencies { get; init; }
    public required int ContractsEnded { get; init; }
    public required int SmallestSquad { get; init; }
    public required double MeanSquad { get; init; }
    public required int LargestSquad { get; init; }
}
