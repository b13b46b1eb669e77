using System.Collections.Concurrent;
using Avalonia.Media;
using Material.Icons;
using static Material.Icons.MaterialIconKind;

namespace Zor.Desktop;

/// <summary>
/// Every icon of the game by its name. A name is looked up in the table first and then among the kinds of the icon package,
/// so a page may also write "Magnify".
/// </summary>
public static class Icons
{
    /// <summary>The side of the square that all outlines are written for.</summary>
    public const double Grid = 24;

    // csharpier-ignore
    private static readonly Dictionary<string, MaterialIconKind> Table = new()
    {
        ["Inbox_Injured"] = MedicalBag,
        ["Inbox_Suspension"] = MaterialIconKind.Card,
        ["icon_club_zone"] = StorefrontOutline,
        ["icon_comp_complete"] = Podium,
        ["icon_comp_prog"] = Tournament,
        ["icon_concern_change"] = EmoticonSadOutline,
        ["icon_finances"] = Finance,
        ["icon_friendly"] = HandshakeOutline,
        ["icon_inbox"] = EmailOutline,
        ["icon_league"] = FormatListNumbered,
        ["icon_loan_response"] = AccountArrowLeftOutline,
        ["icon_manager"] = AccountTieOutline,
        ["icon_manager_level_up"] = ChevronTripleUp,
        ["icon_manager_points"] = StarCircleOutline,
        ["icon_manager_tick"] = AccountCheckOutline,
        ["icon_moralechange"] = EmoticonHappyOutline,
        ["icon_player_award"] = MedalOutline,
        ["icon_player_media"] = MicrophoneVariant,
        ["icon_player_random_incident"] = Dice5Outline,
        ["icon_player_retire"] = SofaSingleOutline,
        ["icon_scout"] = Binoculars,
        ["icon_squad"] = AccountGroupOutline,
        ["icon_training"] = Dumbbell,
        ["icon_transfers"] = SwapHorizontalBold,
        ["icon_transfers_accepted"] = FileSign,
        ["icon_upgrade_complete"] = StadiumOutline,
        ["icon_youth"] = AccountSchoolOutline,
        ["AttractTopTalents"] = Magnet,
        ["BigGamePlayer"] = ShieldStarOutline,
        ["Board"] = AccountTieOutline,
        ["Cement"] = Crane,
        ["CustomFormation"] = Strategy,
        ["FutureStar"] = StarShootingOutline,
        ["PlayerPractice"] = DoorOpen,
        ["Playerloyalty"] = HeartOutline,
        ["Pre-match"] = BullhornOutline,
        ["SquadIcon"] = AccountGroupOutline,
        ["Training"] = Dumbbell,
        ["WorldClassTraining"] = WhistleOutline,
        ["YouthChance"] = AccountSchoolOutline,
        ["cash"] = Cash,
        ["arrowNeutral"] = ArrowRightThick,
        ["decline"] = TrendingDown,
        ["developing"] = TrendingUp,
        ["nochange"] = TrendingNeutral,
        ["star_full"] = Star,
        ["star_half"] = StarHalfFull,
        ["star_empty"] = StarOutline,
        ["save_tick"] = CheckBold,
        ["save_cross"] = CloseThick,
    };

    // The kinds of the icon package by name. There are seven thousand, and the runtime would search through all of them for each name.
    private static readonly Lazy<Dictionary<string, MaterialIconKind>> Package = new(() =>
        Enum.GetNames<MaterialIconKind>().Zip(Enum.GetValues<MaterialIconKind>()).ToDictionary(pair => pair.First, pair => pair.Second)
    );

    // The angle of the referee's card, which is upright and a little tilted. The package only has bank cards, which lie on their side.
    private const double CardTurn = 100;

    // "arrow1" points straight up and "arrow10" straight down; the ones between turn evenly.
    private const int Arrows = 10;

    private static readonly ConcurrentDictionary<string, Geometry?> Geometries = new();

    /// <summary>The names in the game's own table, including the arrows.</summary>
    public static IEnumerable<string> Names => Table.Keys.Concat(Enumerable.Range(1, Arrows).Select(number => "arrow" + number));

    /// <summary>The kind in the icon package, and the angle in degrees by which it is turned clockwise; null for an unknown name.</summary>
    public static (MaterialIconKind Kind, double Turn)? Find(string name)
    {
        name = name[(name.LastIndexOf('/') + 1)..];
        if (Table.TryGetValue(name, out var kind))
            return (kind, kind == MaterialIconKind.Card ? CardTurn : 0);
        if (
            name.StartsWith("arrow", StringComparison.Ordinal)
            && int.TryParse(name.AsSpan(5), out var number)
            && number is >= 1 and <= Arrows
        )
            return (ArrowUpThick, (number - 1) * 180.0 / (Arrows - 1));
        return Package.Value.TryGetValue(name, out kind) ? (kind, 0) : null;
    }

    /// <summary>The outline of an icon on the grid of 24. For an unknown name, logs an error and returns null.</summary>
    public static Geometry? Outline(string name) => Geometries.GetOrAdd(name, Load);

    private static Geometry? Load(string name)
    {
        if (Find(name) is not { } icon)
        {
            Debug.LogError($"unknown icon \"{name}\"");
            return null;
        }
        var outline = Geometry.Parse(MaterialIconDataProvider.GetData(icon.Kind));
        if (icon.Turn != 0)
            outline.Transform = new RotateTransform(icon.Turn, Grid / 2, Grid / 2);
        return outline;
    }
}
