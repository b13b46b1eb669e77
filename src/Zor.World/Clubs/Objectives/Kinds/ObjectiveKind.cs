namespace Zor.World;

/// <summary>All that is special about one thing that a board can ask for. A new one is a row of its family, a template in ClubObjectivesJson and its texts.</summary>
public abstract record ObjectiveKind(ClubObjectiveSubType SubType, ClubObjectiveLength Length)
{
    private static readonly Dictionary<ClubObjectiveSubType, ObjectiveKind> All = new ObjectiveKind[][]
    {
        PlaceKind.All,
        AmountKind.OfMoney,
        AmountKind.OfGrowth,
    }
        .SelectMany(family => family)
        .ToDictionary(kind => kind.SubType);

    public abstract ClubObjectiveType Family { get; }

    /// <summary>Whether a board asks for it, by what it sees of the club.</summary>
    public Predicate<BoardView> Fits { get; init; } = _ => true;

    /// <summary>Whether it is fulfilled by building, of which the user may be reminded.</summary>
    public bool IsBuilt { get; init; }

    /// <summary>The least and the most that a template may ask for, a share or an amount; null where it names nothing.</summary>
    public (double Least, double Most)? Asks { get; init; }

    public static ObjectiveKind Of(ClubObjectiveSubType type) => All[type];
}
