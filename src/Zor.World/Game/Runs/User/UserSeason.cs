namespace Zor.World;

/// <summary>What a season of the user's club has brought.</summary>
public sealed record UserSeason
{
    public required string Season { get; init; }
    public required string Club { get; init; }

    /// <summary>How good a manager the world thinks the user, from 1 to 10.</summary>
    public required int Name { get; init; }

    public required string League { get; init; }
    public required int Division { get; init; }
    public required int Place { get; init; }
    public required int Clubs { get; init; }

    /// <summary>Where its strength would have put it.</summary>
    public required int ExpectedPlace { get; init; }

    /// <summary>The best fifteen of the squad.</summary>
    public required int Rating { get; init; }

    public required int Players { get; init; }

    /// <summary>On the last day, before taxes.</summary>
    public required double Balance { get; init; }

    /// <summary>On the worst day of the season.</summary>
    public required double LowestBalance { get; init; }

    /// <summary>All weeks in one sheet.</summary>
    public required BalanceSheet Books { get; init; }

    public required int BoardTrust { get; init; }
    public required int FanTrust { get; init; }
    public required int Injuries { get; init; }
    public required int Messages { get; init; }

    /// <summary>Questions that players have asked.</summary>
    public required int Questions { get; init; }

    /// <summary>All that the board had asked for and that ended with this season.</summary>
    public required IReadOnlyList<(ClubObjectiveSubType Kind, bool IsMet)> Objectives { get; init; }

    /// <summary>What the club lives on: without sales.</summary>
    public double Income => Books.TotalIncome - Books.TransfersIn;

    /// <summary>The part of it that players, staff and running costs leave. Nobody counts on an owner's gifts.</summary>
    public double ShareLeft => 1 - (Books.UsualOutgoings - Books.OtherOutgoings) / Math.Max(1, Books.UsualIncome + Books.PrizeMoney);
}
