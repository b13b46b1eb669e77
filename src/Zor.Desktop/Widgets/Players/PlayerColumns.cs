using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The columns from which tables of players are made. Name, position and rating are always shown, however narrow the window is.
/// </summary>
public static class PlayerColumns
{
    public static Column<PlayerView> Number { get; } =
        Columns.Of<PlayerView, TextBlock>(
            "PlayerNumber",
            "Squad-Number",
            28,
            (cell, player) => cell.Text = player.SquadNoText,
            3,
            player => player.SquadNo == 0 ? null : player.SquadNo,
            make: () => new TextBlock { Classes = { "t3" } }
        );

    public static Column<PlayerView> Position { get; } =
        Columns.Of<PlayerView, PositionChip>(
            "Position",
            "Squad-Position",
            92,
            (cell, player) => cell.Position = player.Position,
            0,
            player => Order(player.Position),
            HorizontalAlignment.Left
        );

    public static Column<PlayerView> Face { get; } =
        Columns.Of<PlayerView, Picture>(
            "PlayerImage",
            "",
            32,
            (cell, player) => cell.Recipe = player.Face,
            2,
            isFixed: true,
            make: () => new Picture { Width = 32, Height = 32 }
        );

    public static Column<PlayerView> Name { get; } =
        Columns.Of<PlayerView, PlayerNameCell>(
            "PlayerName",
            "Squad-Name",
            210,
            (cell, player) => cell.Show(player),
            0,
            player => player.FullName,
            HorizontalAlignment.Left
        ) with
        {
            IsTransparent = true,
        };

    /// <summary>
    /// The column of names for squads, which can also be sorted by the players' tags. Players with bids come first, then those who are away
    /// or listed.
    /// </summary>
    public static Column<PlayerView> NameAndTags { get; } =
        Name with
        {
            Aside = ("Squad-Info", player => player.Tags.Select(tag => tag.Status).FirstOrDefault(status => status != null)),
        };

    public static Column<PlayerView> Age { get; } = Columns.Number<PlayerView>("PlayerAge", "Squad-Age", 32, player => player.Age, 2);

    public static Column<PlayerView> Nation { get; } =
        Columns.Text<PlayerView>("Nationality", "Squad-Nat", 44, player => CountryData.LettersOf(player.Country), 5, look: "t2");

    public static Column<PlayerView> Rating { get; } =
        Columns.Of<PlayerView, RatingHexagon>(
            "RatingHexagon",
            "Squad-Rating",
            44,
            (cell, player) => cell.Rating = player.Rating,
            0,
            player => player.Rating,
            make: () => new RatingHexagon { Size = 30 }
        );

    public static Column<PlayerView> Potential { get; } =
        Columns.Of<PlayerView, PotentialCell>(
            "RatingPotential",
            "potential",
            72,
            (cell, player) => cell.Show(player.Trend, player.Potential),
            3,
            player => player.Potential?.Higher ?? player.Rating
        );

    public static Column<PlayerView> Condition { get; } =
        Columns.Of<PlayerView, ConditionBar>(
            "PlayerCondition",
            "fitness-title",
            92,
            (cell, player) => cell.Fitness = player.Fitness,
            1,
            player => player.Fitness,
            HorizontalAlignment.Right,
            make: () => new ConditionBar { Width = 92 }
        );

    public static Column<PlayerView> Morale { get; } =
        Columns.Of<PlayerView, Panel>(
            "MoraleInfoRowPanel",
            "Squad-Mor",
            48,
            (cell, player) => ((MoodIcon)cell.Children[0]).Morale = player.Morale,
            1,
            player => player.Morale,
            make: () => new Panel { Children = { new MoodIcon().Id("PlayerMoral") } }
        );

    public static Column<PlayerView> Chemistry { get; } =
        Columns.Of<PlayerView, Panel>(
            "Chemistry",
            "abbv-team-chemistry",
            44,
            (cell, player) => ((TextBlock)cell.Children[0]).Text = player.ChemistryText,
            4,
            player => player.Chemistry,
            HorizontalAlignment.Right,
            make: () => new Panel { Children = { new TextBlock().Id("Text") } }
        );

    public static Column<PlayerView> Average { get; } =
        Columns.Of<PlayerView, TextBlock>(
            "Average",
            "Squad-AvgPerformance",
            54,
            ShowAverage,
            3,
            player => player.Average,
            HorizontalAlignment.Right,
            make: () => new TextBlock()
        );

    public static Column<PlayerView> Value { get; } =
        Columns.Money<PlayerView>("PlayerValue", "Squad-Value", 58, player => player.Value, 2);

    public static Column<PlayerView> Wage { get; } =
        Columns.Figure<PlayerView>(
            "PlayerWages",
            "wages",
            50,
            player => player.Wage,
            value => MonetaryHelpers.GetValueTextPrecise(value, true),
            4,
            "t2"
        ) with
        {
            Longest = Value.Longest,
        };

    public static Column<PlayerView> Status { get; } =
        Columns.Text<PlayerView>(
            "SquadStatus",
            "status",
            88,
            player => PlayerSquadStatus.GetStatusString(player.SquadStatus),
            5,
            player => (int)player.SquadStatus,
            "t2"
        );

    public static Column<PlayerView> Club { get; } =
        Columns.Of<PlayerView, ClubCell>(
            "Club",
            "Squad-Club",
            170,
            (cell, player) => cell.Show(player.Club, player.ClubName),
            2,
            player => player.ClubName,
            HorizontalAlignment.Left,
            make: () => new ClubCell { IsLink = true }
        );

    /// <summary>For tables without room for the names of clubs.</summary>
    public static Column<PlayerView> ClubBadge { get; } =
        Columns.Of<PlayerView, Picture>(
            "ClubBadge",
            "",
            24,
            (cell, player) =>
            {
                cell.Recipe = player.Club?.Badge;
                ToolTip.SetTip(cell, player.ClubName);
            },
            0,
            isFixed: true,
            make: () => new Picture { Width = 24, Height = 24 }
        );

    public static Column<PlayerView> Answer { get; } =
        Columns.Text<PlayerView>(
            "Answer",
            "would-join",
            170,
            player => player.Answer is { } answer ? Translation.GetText(answer) : null,
            0
        );

    public static Column<PlayerView> Played { get; } =
        Columns.Text<PlayerView>(
            "Appearances",
            "Squad-Apps",
            72,
            player => Appearances(player.Season),
            1,
            player => player.Season?.TotalAppearances ?? 0
        );

    public static Column<PlayerView> Goals { get; } = Count("Goals", "Squad-GoalsScored", StatType.Goal);

    public static Column<PlayerView> Assists { get; } = Count("Assists", "Squad-Assists", StatType.Assist);

    public static Column<PlayerView> Best { get; } = Count("Duv", "DuV", StatType.ManOfTheMatch);

    public static Column<PlayerView> Yellows { get; } = Count("Yellow", "player-yellow-cards", StatType.Yellows);

    public static Column<PlayerView> Reds { get; } = Count("Red", "player-red-cards", StatType.Reds);

    public static Column<PlayerView> ContractLeft { get; } =
        Columns.Text<PlayerView>(
            "ContractYearsLeft",
            "contract-expiry",
            110,
            player => player.ContractEnd is { } end ? Helpers.GetTimeRemaining(Game.GetInstance().CurrentDate, end) : null,
            2,
            player => player.ContractEnd
        );

    public static Column<PlayerView> ContractEnd { get; } =
        Columns.Text<PlayerView>(
            "ContractExpireDate",
            "expire-date",
            100,
            player => player.ContractEnd is { } end ? TimeDateHelpers.FormatShortDateForVersion(end) : null,
            1,
            player => player.ContractEnd
        );

    /// <summary>The columns with everything that a manager wants to know about his squad.</summary>
    public static IReadOnlyList<Column<PlayerView>> Squad { get; } =
    [
        Number,
        Position,
        Face,
        NameAndTags,
        Nation.Ranked(6),
        Age,
        Rating,
        Potential,
        Condition,
        Morale,
        Chemistry,
        Average,
        Value,
        Wage,
        Status,
    ];

    /// <summary>The columns with the players' statistics of this season.</summary>
    public static IReadOnlyList<Column<PlayerView>> Season { get; } =
    [Number, Position, Face, NameAndTags, Nation, Played, Goals, Assists, Best, Average.Ranked(1), Yellows, Reds];

    /// <summary>The columns with the players' contracts.</summary>
    public static IReadOnlyList<Column<PlayerView>> Contracts { get; } =
    [Number, Position, Face, NameAndTags, Nation.Ranked(6), Age, Wage.Ranked(1), Value, ContractLeft, ContractEnd, Status];

    /// <summary>The columns for players of other clubs. Where there is little room, their clubs and their prices are shown first.</summary>
    public static IReadOnlyList<Column<PlayerView>> Search { get; } =
    [
        Position,
        Face.Ranked(4),
        Name with
        {
            Aside = ("Squad-Nat", player => player.Country),
        },
        Club.Ranked(1),
        Age.Ranked(1),
        Rating with
        {
            StartsHigh = true,
        },
        Value.Ranked(1) with
        {
            StartsHigh = true,
        },
        Wage.Ranked(2),
        ContractLeft.Ranked(5),
    ];

    /// <summary>The columns for players without a club. In place of a contract, they show how the player would answer an offer.</summary>
    public static IReadOnlyList<Column<PlayerView>> FreeAgents { get; } =
    [
        .. Search
            .Where(column => column.Id != Wage.Id && column.Id != ContractLeft.Id)
            .Select(column => column.Id == Club.Id ? Answer : column),
    ];

    private static Column<PlayerView> Count(string id, TextKey heading, StatType type) =>
        Columns.Number<PlayerView>(id, heading, 48, player => player.Season?.GetStat(type) ?? 0);

    /// <summary>The number of matches that he has started, and in brackets those in which he came on as a substitute.</summary>
    private static string Appearances(StatContainer? season) =>
        season == null ? Columns.Missing : $"{season.GetStat(StatType.Appearances)} ({season.GetStat(StatType.SubstituteAppearances)})";

    private const double GoodAverage = 7.5;

    private static void ShowAverage(TextBlock cell, PlayerView player)
    {
        cell.Text = player.Average?.ToString("0.0", AppState.Culture) ?? Columns.Missing;
        cell.Foreground =
            player.Average >= GoodAverage ? Paint.Pos
            : player.Average == null ? Paint.T3
            : Paint.Chalk;
    }

    /// <summary>The order of positions, from the goal to the front. Within a line, the deepest position comes first.</summary>
    private static int Order(int position) =>
        position == 0 ? int.MaxValue : ((int)Helpers.GetPlayerBasicPosition(position) << 16) + (position & -position);
}
