using System.Collections.Frozen;

namespace Zor.World;

/// <summary>The clubs whose kits and badges are licensed, by their ids in the data file.</summary>
public static class ClubIDData
{
    private static readonly FrozenSet<int> Licensed = FrozenSet.ToFrozenSet([
        385,
        386,
        390,
        391,
        392,
        393,
        395,
        398,
        399,
        400,
        401,
        402,
        403,
        404,
        405,
        406,
        411,
        414,
        417,
        418,
        419,
        481,
        482,
        483,
        750,
        792,
        793,
        1109,
        1122,
        1123,
        1512,
        1513,
        1657,
        1751,
        1753,
        2968,
    ]);

    public static bool IsBundesligaTeam(int clubDataID) => Licensed.Contains(clubDataID);
}
