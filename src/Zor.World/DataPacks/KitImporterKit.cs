namespace Zor.World;

/// <summary>
/// One whole kit of a club, found by its data id. Empty colours are taken from the shirt, and an empty shirt from the club's colours.
/// </summary>
public sealed record KitImporterKit
{
    public short ClubID { get; set; }

    /// <summary>Whether it is the home kit; for goalkeepers, the first of their two.</summary>
    public bool IsHome { get; set; } = true;

    public bool IsKeeper { get; set; }

    public string? ShirtPrimary { get; set; } = "";

    public string? ShirtSecondary { get; set; } = "";

    /// <summary>The name of a <see cref="KitStyleAssetID"/>.</summary>
    public string? ShirtStyle { get; set; } = "";

    public string? ShortsPrimary { get; set; } = "";

    public string? SocksPrimary { get; set; } = "";

    public string? TrimPrimary { get; set; } = "";

    public string? TrimSecondary { get; set; } = "";

    public string? ShirtNamePrimary { get; set; } = "";

    /// <summary>The colour of the letters' outline; the numbers have one too.</summary>
    public string? ShirtNameSecondary { get; set; } = "";

    public float ShirtNameWidth { get; set; } = 1;

    public string? ShirtNumberPrimary { get; set; } = "";

    public string? ShirtNumberSecondary { get; set; } = "";

    public float ShirtNumberWidth { get; set; } = 1;

    public string? ShortsNumberPrimary { get; set; } = "";

    public string? ShortsNumberSecondary { get; set; } = "";

    public float ShortsNumberWidth { get; set; } = 1;

    /// <summary>The name of a <see cref="KitFont"/>.</summary>
    public string? Font { get; set; } = "";

    public string? KitTexturePath { get; set; } = "";

    /// <summary>The name of the club, for people who edit the pack.</summary>
    public string? Club { get; set; } = "";

    internal KitType Type =>
        IsKeeper
            ? IsHome
                ? KitType.GOALKEEPER
                : KitType.GOALKEEPER_2
            : IsHome
                ? KitType.HOME
                : KitType.AWAY;

    /// <summary>Whether the row changes nothing.</summary>
    internal bool IsEmpty =>
        this
        == new KitImporterKit
        {
            ClubID = ClubID,
            IsHome = IsHome,
            IsKeeper = IsKeeper,
            Club = Club,
        };

    /// <param name="material">The address of the picture that the row names.</param>
    internal KitData ConvertToKitData(World.Club club, string material)
    {
        var own = IsHome ? club.HomeKit : club.AwayKit;
        Colour first =
                Read(ShirtPrimary)
                ?? (
                    IsKeeper
                        ? FixtureKitHelper.GetHomeKeeperColor(
                            LicencedKitData.HexToColour(club.HomeColour1),
                            LicencedKitData.HexToColour(club.AwayColour1)
                        )
                        : LicencedKitData.HexToColour(own.Colour1)
                ),
            second = Read(ShirtSecondary) ?? (IsKeeper ? first : LicencedKitData.HexToColour(own.Colour2)),
            shorts = Read(ShortsPrimary) ?? second;
        var pattern =
            DataPackParser.KitOf(ShirtStyle) is { } kit ? World.Club.GetKitStyle(kit)
            : IsKeeper ? ClubKitStyle.Block
            : World.Club.GetKitStyle(own.KitID);
        bool isBusy = pattern.IsBusy;
        return new(
            first,
            second,
            pattern,
            shorts,
            Read(SocksPrimary) ?? first,
            Read(TrimPrimary),
            Read(TrimSecondary),
            Letters(ShirtNamePrimary, ShirtNameSecondary, ShirtNameWidth, first, isBusy),
            Letters(ShirtNumberPrimary, ShirtNumberSecondary, ShirtNumberWidth, first, isBusy),
            Letters(ShortsNumberPrimary, ShortsNumberSecondary, ShortsNumberWidth, shorts, isBusy: false),
            Enum.TryParse<KitFont>(Font, ignoreCase: true, out var font) ? font : KitFont.Plain,
            material
        );
    }

    private static KitTextData Letters(string? colour, string? outline, float width, Colour ground, bool isBusy)
    {
        var ink = Read(colour) ?? FixtureKitHelper.GetBlackOrWhite(ground);
        return new(ink, Read(outline) ?? FixtureKitHelper.GetBlackOrWhite(ink), width > 0 && (isBusy || Read(outline) != null), width);
    }

    private static Colour? Read(string? colour) => string.IsNullOrEmpty(colour) ? null : LicencedKitData.HexToColour(colour);
}
