using static Zor.World.InternationalTeam.CompetitionResult;

namespace Zor.World;

/// <summary>How good a manager must be for what a country expects.</summary>
public static class InternationalExpectationManValues
{
    public static readonly OrderedDictionary<InternationalTeam.CompetitionResult, int[]> ExpectationManagerRatings = new()
    {
        [NONE] = [0, 1, 2],
        [GROUP] = [2, 3, 4],
        [R16] = [3, 4, 5],
        [QUARTER] = [4, 5, 6],
        [SEMI] = [6, 7, 8],
        [FINAL] = [7, 8, 9],
        [WIN] = [8, 9, 10],
    };
}
