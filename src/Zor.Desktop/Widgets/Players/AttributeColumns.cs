using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The columns for the attributes of players, so that a squad can be sorted by each of them.</summary>
public static class AttributeColumns
{
    private const string Unknown = "??";

    private const float Strong = 80,
        Fair = 60;

    private const double Short = 30,
        Whole = 76;

    private static readonly Column<PlayerView>[] who =
    [
        PlayerColumns.Position,
        PlayerColumns.Face,
        PlayerColumns.NameAndTags,
        PlayerColumns.Rating,
    ];

    /// <summary>The technical attributes of outfield players. In narrow windows, those that only few players need are left out.</summary>
    public static IReadOnlyList<Column<PlayerView>> Technical { get; } =
    [
        .. who,
        OfField(Attribs.Marking, "attr-short-marking"),
        OfField(Attribs.Tackling, "attr-short-tackling"),
        OfField(Attribs.Positioning, "attr-short-positioning"),
        OfField(Attribs.Movement, "attr-short-movement"),
        OfField(Attribs.Finishing, "attr-short-finishing"),
        OfField(Attribs.Dribbling, "attr-short-dribbling"),
        OfField(Attribs.Crossing, "attr-short-crossing"),
        OfField(Attribs.Control, "attr-short-control"),
        OfField(Attribs.Passing, "attr-short-passing"),
        OfField(Attribs.Creativity, "attr-short-creativity"),
        OfField(Attribs.LongPassing, "attr-short-longPassing").Ranked(3),
        OfField(Attribs.LongShots, "attr-short-longshots").Ranked(3),
        OfField(Attribs.Penalties, "attr-short-penalties").Ranked(3),
        OfField(Attribs.FreeKicks, "attr-short-freekicks").Ranked(3),
        OfField(Attribs.Corners, "attr-short-corners").Ranked(3),
    ];

    /// <summary>The attributes that only matter for keepers.</summary>
    public static IReadOnlyList<Column<PlayerView>> Keeping { get; } =
    [
        .. who,
        OfKeeper(Attribs.KeeperShotStopping, "attr-short-shotStopping"),
        OfKeeper(Attribs.KeeperHandling, "attr-short-handling"),
        OfKeeper(Attribs.KeeperOneOnOnes, "attr-short-oneOnOnes"),
        OfKeeper(Attribs.KeeperCommandOfArea, "attr-short-commandOfArea"),
        OfKeeper(Attribs.KeeperPositioning, "attr-short-positioning"),
        OfKeeper(Attribs.KeeperDistribution, "attr-short-distribution"),
        OfKeeper(Attribs.KeeperSavingPenalties, "attr-short-penalties"),
    ];

    public static IReadOnlyList<Column<PlayerView>> Physical { get; } =
    [
        .. who,
        Of(Attribs.Pace, "attr-pace", Whole),
        Of(Attribs.Strength, "attr-strength", Whole),
        Of(Attribs.AerialAbility, "attr-aerialAbility", Whole),
        Of(Attribs.Stamina, "attr-stamina", Whole, isKeepers: false),
        Of(Attribs.WorkRate, "attr-workrate", Whole, isKeepers: false),
    ];

    public static IReadOnlyList<Column<PlayerView>> Mental { get; } =
    [
        .. who,
        Of(Attribs.Aggression, "attr-aggression", Whole),
        Of(Attribs.Composure, "attr-composure", Whole),
        Of(Attribs.Concentration, "attr-concentration", Whole + 16),
        Of(Attribs.Leadership, "attr-leadership", Whole),
        Of(Attribs.Flair, "attr-flair", Whole - 16, isKeepers: false),
    ];

    private static Column<PlayerView> OfField(byte attribute, TextKey heading) => Of(attribute, heading, Short, isKeepers: false);

    private static Column<PlayerView> OfKeeper(byte attribute, TextKey heading) => Of(attribute, heading, Short, isKeepers: true);

    /// <param name="isKeepers">
    /// Whether only keepers have the attribute, or only outfield players. The same number can mean something else for the others. Null if
    /// all players have it.
    /// </param>
    private static Column<PlayerView> Of(byte attribute, TextKey heading, double width, bool? isKeepers = null)
    {
        return Columns.Of<PlayerView, TextBlock>(
            $"Attribute{attribute}",
            heading,
            width,
            Show,
            1,
            player => ValueOf(player),
            HorizontalAlignment.Right
        ) with
        {
            StartsHigh = true,
        };

        int? ValueOf(PlayerView player) =>
            player.Attributes is { } known && (isKeepers ?? known.isKeeper) == known.isKeeper ? (int)known.attrsDisplay[attribute] : null;

        void Show(TextBlock cell, PlayerView player)
        {
            int? value = ValueOf(player);
            cell.Text =
                player.Attributes == null ? Unknown
                : value is { } known ? known.ToString(AppState.Culture)
                : Columns.Missing;
            cell.Foreground =
                value >= Strong ? Paint.Pos
                : value >= Fair ? Paint.Chalk
                : Paint.T2;
        }
    }
}
