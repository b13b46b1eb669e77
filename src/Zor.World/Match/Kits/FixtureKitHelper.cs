using ME;

namespace Zor.World;

/// <summary>What everybody wears in one match: the visitors change when their shirts would be mistaken, and goalkeepers and referee take what stands out most.</summary>
public sealed class FixtureKitHelper
{
    // Places in the twelve colours of a kit.
    public const int PRIMARY = 0;
    public const int SECONDARY = 1;
    public const int SHORTS = 2;
    public const int SOCKS = 3;
    public const int TRIM_1 = 4;
    public const int NUMBER_1 = 8;
    public const int NUMBER_2 = 9;
    public const int SHORTS_NUMBER_2 = 11;

    private const int Colours = 12;

    /// <summary>Two shirts that are no more different are mistaken for each other.</summary>
    private const float Mistaken = 50f;

    /// <summary>How much better the second kit must stand out before the visitors change into it.</summary>
    private const float WorthChanging = 15f;

    private const string BlackHex = "000000",
        WhiteHex = "FFFFFF";

    private static readonly Colour[] homeKeepers = [new(.725f, 1f, 0f), new(0f, .725f, 1f), new(1f, 0f, .725f)];
    private static readonly Colour[] awayKeepers = [new(0f, 1f, .776f), new(1f, .776f, 0f), new(.776f, 0f, 1f)];
    private static readonly Colour[] referees = [Colour.Black, new(0f, 1f, .95f), new(1f, 0f, .68f), new(1f, 1f, 0f)];
    private static readonly Colour medic = new(.6f, .6f, .1f);

    public FixtureKitHelper(SeFixtureInfoData fixture)
    {
        var (home, away) = (fixture.home, fixture.away);
        (homeColour1, homeColour2) = (LicencedKitData.HexToColour(home.colour), LicencedKitData.HexToColour(home.numberColour));
        homeKitStyle = StyleOf(home.kitID);
        var (first, second) = ChooseAwayKit(FromAfar(homeColour1, homeColour2, homeKitStyle), away);
        (awayColour1, awayColour2) = (LicencedKitData.HexToColour(first), LicencedKitData.HexToColour(second));
        awayKitStyle = isPlain ? ClubKitStyle.Block : StyleOf(isAwayUsingHomeKit ? away.kitID : away.kitIDAway);
        (homeShorts, homeSocks) = OwnOr(home.shortsColour, homeColour2, home.socksColour, homeColour1);
        (awayShorts, awaySocks) =
            isPlain ? (awayColour2, awayColour1)
            : isAwayUsingHomeKit ? OwnOr(away.shortsColour, awayColour2, away.socksColour, awayColour1)
            : OwnOr(away.shortsColourAway, awayColour2, away.socksColourAway, awayColour1);
        // The second kits of the world's clubs are plain; who has designed his own wants to see it.
        isAwayPatterned = isAwayUsingHomeKit || away.shortsColourAway != "";
        homeKeeperColour = GetHomeKeeperColor(homeColour1, awayColour1);
        awayKeeperColour = FindHighestContrastColor([homeColour1, awayColour1, homeKeeperColour], awayKeepers);
        homeKeeperColour = FindHighestContrastColor([homeColour1, awayColour1, awayKeeperColour], homeKeepers);
        refShirtColour = ChooseReferee();
        if (!fixture.isInternationalMode)
            (homeSponsor, awaySponsor) = (SponsorOf(home), SponsorOf(away));
    }

    /// <summary>Who is on the home side's chests, 0 for nobody.</summary>
    public int homeSponsor { get; }

    public int awaySponsor { get; }

    public Colour homeColour1 { get; }

    public Colour homeColour2 { get; }

    public Colour homeKeeperColour { get; }

    public Colour awayColour1 { get; }

    public Colour awayColour2 { get; }

    public Colour awayKeeperColour { get; }

    public ClubKitStyle homeKitStyle { get; }

    public ClubKitStyle awayKitStyle { get; }

    public bool isAwayUsingHomeKit { get; private set; }

    /// <summary>The linesmen wear it too.</summary>
    public Colour refShirtColour { get; }

    /// <summary>Neither kit of the visitors stands out, so they play in plain black or white.</summary>
    private bool isPlain;

    private readonly Colour homeShorts,
        homeSocks,
        awayShorts,
        awaySocks;

    private readonly bool isAwayPatterned;

    public Colour[] GetColourUsingPlayerType(PitchPlayerType type) =>
        type switch
        {
            PitchPlayerType.HOME_GOALKEEPER => Set(homeKeeperColour, homeKeeperColour, GetBlackOrWhite(homeKeeperColour)),
            PitchPlayerType.AWAY_GOALKEEPER => Set(awayKeeperColour, awayKeeperColour, GetBlackOrWhite(awayKeeperColour)),
            PitchPlayerType.HOME_PLAYER => Outfield(homeColour1, homeColour2, homeShorts, homeSocks),
            PitchPlayerType.AWAY_PLAYER => Outfield(awayColour1, awayColour2, awayShorts, awaySocks),
            PitchPlayerType.REFEREE or PitchPlayerType.LINESMAN => Set(refShirtColour, Colour.Black, GetBlackOrWhite(refShirtColour)),
            PitchPlayerType.PHYSIO => Set(Colour.Black, Colour.Black, Colour.White),
            PitchPlayerType.MEDIC => Set(medic, medic, Colour.White),
            _ => Set(Colour.White, Colour.White, Colour.Black),
        };

    public ClubKitStyle GetKitPattern(PitchPlayerType type) =>
        type switch
        {
            PitchPlayerType.HOME_PLAYER => homeKitStyle,
            PitchPlayerType.AWAY_PLAYER when isAwayPatterned => awayKitStyle,
            _ => ClubKitStyle.Block,
        };

    public static Colour GetHomeKeeperColor(Colour homeColour1, Colour awayColour1) =>
        FindHighestContrastColor([homeColour1, awayColour1], homeKeepers);

    /// <summary>The candidate that is furthest from all colours that are taken; of equals the first.</summary>
    public static Colour FindHighestContrastColor(ReadOnlySpan<Colour> decidedColours, ReadOnlySpan<Colour> colors)
    {
        var best = colors[0];
        float most = 0f;
        foreach (var candidate in colors)
        {
            float nearest = decidedColours.Length == 0 ? 0f : float.PositiveInfinity;
            foreach (var taken in decidedColours)
                nearest = MathF.Min(nearest, ColorDelta(candidate, taken));
            if (nearest > most)
                (best, most) = (candidate, nearest);
        }
        return best;
    }

    /// <summary>What can be read on a shirt of this colour.</summary>
    public static Colour GetBlackOrWhite(Colour kitColor1) =>
        .299f * kitColor1.r + .587f * kitColor1.g + .114f * kitColor1.b > .85f ? Colour.Black : Colour.White;

    public static float ColorDelta(Colour c0, Colour c1) => HexColorDelta(ColorToHex(c0), ColorToHex(c1));

    /// <summary>How different two colours look, as the eye measures it.</summary>
    public static float HexColorDelta(string hex1, string hex2)
    {
        var (l1, a1, b1) = Lab(Colour.FromHex(hex1[..6]));
        var (l2, a2, b2) = Lab(Colour.FromHex(hex2[..6]));
        return (float)Math.Sqrt((l1 - l2) * (l1 - l2) + (a1 - a2) * (a1 - a2) + (b1 - b2) * (b1 - b2));
    }

    public static string ColorToHex(Colour colour) =>
        string.Create(CultureInfo.InvariantCulture, $"{(int)(colour.r * 255f):X2}{(int)(colour.g * 255f):X2}{(int)(colour.b * 255f):X2}");

    /// <summary>Above all he has to stand out from the outfield players, among whom he runs; from the goalkeepers where that leaves a choice.</summary>
    private Colour ChooseReferee()
    {
        var clear = Array.FindAll(
            referees,
            colour => MathF.Min(ColorDelta(colour, homeColour1), ColorDelta(colour, awayColour1)) > Mistaken
        );
        return clear.Length > 0
            ? FindHighestContrastColor([homeKeeperColour, awayKeeperColour], clear)
            : FindHighestContrastColor([homeColour1, awayColour1], referees);
    }

    private (string, string) ChooseAwayKit(string home, SeFixtureInfoTeamData away)
    {
        string first = HexOf(away.colour),
            second = HexOf(away.colourAway);
        float homeKit = HexColorDelta(
                home,
                FromAfar(LicencedKitData.HexToColour(away.colour), LicencedKitData.HexToColour(away.numberColour), StyleOf(away.kitID))
            ),
            awayKit = HexColorDelta(home, second);
        if (homeKit == awayKit || MathF.Max(homeKit, awayKit) < Mistaken)
        {
            isPlain = true;
            string plain = HexColorDelta(home, BlackHex) > HexColorDelta(home, WhiteHex) ? BlackHex : WhiteHex;
            return (plain, plain);
        }
        isAwayUsingHomeKit = awayKit < homeKit + WorthChanging;
        return isAwayUsingHomeKit ? (first, away.numberColour) : (second, away.numberColourAway);
    }

    /// <summary>From the stands two colours that share a shirt run into one.</summary>
    private static string FromAfar(Colour first, Colour second, ClubKitStyle style) =>
        ColorToHex(
            style is ClubKitStyle.Block or ClubKitStyle.Sleeves
                ? first
                : new((first.r + second.r) / 2f, (first.g + second.g) / 2f, (first.b + second.b) / 2f)
        );

    /// <summary>The user's club wears whom he has signed; every other one has had the same partner for ever.</summary>
    private static int SponsorOf(SeFixtureInfoTeamData side) => side.isAI ? side.clubDataID % Sponsor.TotalSponsors + 1 : side.sponsorID;

    private static string HexOf(string text) => ColorToHex(LicencedKitData.HexToColour(text));

    private static ClubKitStyle StyleOf(string kit) =>
        short.TryParse(kit, CultureInfo.InvariantCulture, out short id) ? Club.GetKitStyle(id) : ClubKitStyle.Block;

    private static (Colour Shorts, Colour Socks) OwnOr(string shorts, Colour otherShorts, string socks, Colour otherSocks) =>
        (shorts == "" ? otherShorts : LicencedKitData.HexToColour(shorts), socks == "" ? otherSocks : LicencedKitData.HexToColour(socks));

    private static Colour[] Outfield(Colour primary, Colour secondary, Colour shorts, Colour socks)
    {
        var colours = new Colour[Colours];
        (colours[PRIMARY], colours[SECONDARY], colours[SHORTS], colours[SOCKS]) = (primary, secondary, shorts, socks);
        for (int i = TRIM_1; i < Colours; i += 2)
            (colours[i], colours[i + 1]) = (GetBlackOrWhite(primary), GetBlackOrWhite(secondary));
        colours[SHORTS_NUMBER_2] = GetBlackOrWhite(shorts);
        return colours;
    }

    private static Colour[] Set(Colour shirt, Colour rest, Colour letters)
    {
        var colours = new Colour[Colours];
        Array.Fill(colours, rest, 0, TRIM_1);
        Array.Fill(colours, letters, TRIM_1, Colours - TRIM_1);
        colours[PRIMARY] = shirt;
        return colours;
    }

    // By way of linear light and the daylight white of screens.
    private static (double L, double A, double B) Lab(Colour colour)
    {
        double r = Linear(colour.r),
            g = Linear(colour.g),
            b = Linear(colour.b);
        double x = Root((.4124 * r + .3576 * g + .1805 * b) / .95047);
        double y = Root(.2126 * r + .7152 * g + .0722 * b);
        double z = Root((.0193 * r + .1192 * g + .9505 * b) / 1.08883);
        return (116 * y - 16, 500 * (x - y), 200 * (y - z));

        static double Linear(double c) => c <= .04045 ? c / 12.92 : Math.Pow((c + .055) / 1.055, 2.4);
        static double Root(double t) => t > .008856 ? Math.Cbrt(t) : 7.787 * t + 16 / 116.0;
    }
}
