namespace Zor.World;

/// <summary>What a season of the user's club has brought.</summary>
public sealed record UserSeason
{
    public required string Season { get; init; }
    public required string Club { get; init; }

    /// <summary>The user's reputation as a manager, from 1 to 10.</summary>
    public required int Name { get; init; }

    public required string League { get; init; }
    public required int Division { get; init; }
    public required int Place { get; init; }
    public required int Clubs { get; init; }

    /// <summary>The place in the table that fits the club's strength.</summary>
    public required int ExpectedPlace { get; init; }

    /// <summary>The mean rating of the best fifteen players.</summary>
    public required int Rating { get; init; }

    public required int Players { get; init; }

    /// <summary>The balance on the last day, before taxes.</summary>
    public required double Balance { get; init; }

    /// <summary>The balance on the worst day of the season.</summary>
    public required double LowestBalance { get; init; }

    /// <summary>The income and costs of all weeks in one sheet.</summary>
    public required BalanceSheet Books { get; init; }

    public required int BoardTrust { get; init; }
    public required int FanTrust { get; init; }
    public required int Injuries { get; init; }
    public required int Messages { get; init; }

    /// <summary>How many questions players have asked the user.</summary>
    public required int Questions { get; init; }

    /// <summary>Whether his league matches looked like those of the others.</summary>
    public required UserFootball? Football { get; init; }

    /// <summary>The board's objectives that ended with this season, and whether they were met.</summary>
    public required IReadOnlyList<(ClubObjectiveSubType Kind, bool IsMet)> Objectives { get; init; }

    /// <summary>The income without transfer fees.</summary>
    public double Income => Books.TotalIncome - Books.TransfersIn;

    /// <summary>The share of the income that is left after wages, staff and running costs. Gifts of the owner don't count.</summary>
    public double ShareLeft => 1 - (Books.UsualOutgoings - Books.OtherOutgoings) / Math.Max(1, Books.UsualIncome + Books.PrizeMoney);
}
