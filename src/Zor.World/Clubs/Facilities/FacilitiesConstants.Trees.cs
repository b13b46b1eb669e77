using System.Globalization;

namespace Zor.World;

public static partial class FacilitiesConstants
{
    private const string Income = "28:1 32:1 30:1 29:1 34:1 35:1";

    private static readonly int[] costs = [10_000, 10_000, 20_000, 20_000, 30_000, 30_000, 40_000, 40_000, 50_000, 60_000];
    private static readonly int[] days = [7, 7, 7, 7, 14, 14, 14, 21, 21, 28];

    /// <summary>The ten levels of each facility.</summary>
    public static readonly OrderedDictionary<Facility, FacilityTree> CONST_FACILITY_TECH_TREES = new()
    {
        [Facility.ClubZone] = Tree([1, 1, 2, 2, 3, 3, 4, 5, 6, 7], [.. Enumerable.Repeat(Income, 10)]),
        [Facility.YouthAcademy] = Tree(
            [1, 1, 1, 2, 3, 3, 4, 5, 6, 7],
            [
                "14:1 11:2 15:2 12:1 17:1 19:1",
                "10:1 11:2 12:1 18:1 16:1",
                "14:2 11:2 15:4 12:1 17:1 19:1",
                "10:2 11:2 12:1 18:1 16:1",
                "14:3 11:2 15:6 12:1 17:1 19:1",
                "10:3 11:2 12:1 18:1 16:1",
                "14:4 11:2 15:8 12:1 17:1 19:1",
                "10:4 11:2 12:1 18:1 16:1",
                "15:10 11:2 12:1 17:1 19:1",
                "14:5 11:2 10:5 12:1 18:1 16:1",
            ]
        ),
        [Facility.Training] = Tree(
            [1, 1, 1, 1, 1, 1, 1, 1, 1, 1],
            [
                "1:2 2:1 4:1 6:1",
                "1:4 0:3 3:1 5:1 7:1",
                "1:6 2:1 4:1 6:1",
                "1:8 0:4 3:1 5:1 7:1",
                "1:10 2:1 4:1 6:1",
                "1:12 0:5 3:1 5:1 7:1",
                "1:14 2:1 4:1 6:1",
                "1:16 0:6 3:1 5:1 7:1",
                "1:18 2:1 4:1 6:1",
                "0:7 1:20 3:1 5:1 7:1",
            ]
        ),
        [Facility.Scouting] = Tree(
            [1, 1, 2, 2, 3, 3, 4, 5, 6, 7],
            [
                "21:1 20:1 27:1",
                "21:2 22:1 24:1 26:1",
                "21:3 23:1 27:1",
                "21:4 20:2 22:2 26:1 24:2",
                "21:5 23:2 27:1",
                "21:6 20:3 22:3 26:1 24:3",
                "21:7 23:3 27:1",
                "21:8 20:4 22:4 26:1 24:4",
                "21:9 23:4 27:1",
                "21:10 20:5 26:1 24:5",
            ]
        ),
    };

    /// <summary>Benefits are written as the upgrade's id and its amount.</summary>
    private static FacilityTree Tree(int[] managerLevels, string[] benefits) =>
        new()
        {
            Levels =
            [
                .. benefits.Select(
                    (text, i) =>
                        new FacilityLevel
                        {
                            Level = (byte)(i + 1),
                            Cost = costs[i],
                            DaysToComplete = days[i],
                            ManagerLevelRequired = managerLevels[i],
                            Benefits = new(
                                text.Split(' ')
                                    .Select(pair => pair.Split(':'))
                                    .Select(pair =>
                                        KeyValuePair.Create(
                                            byte.Parse(pair[0], CultureInfo.InvariantCulture),
                                            float.Parse(pair[1], CultureInfo.InvariantCulture)
                                        )
                                    )
                            ),
                        }
                ),
            ],
        };
}
