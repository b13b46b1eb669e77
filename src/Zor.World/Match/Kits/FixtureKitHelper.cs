using ME;

namespace Zor.World;

/// <summary>
/// Chooses all kits for a match. The away side changes its kit if the shirts are too similar. Goalkeepers and referee get colours that
/// stand out.
/// </summary>
public sealed class FixtureKitHelper
{
    // The places of the parts in the list of a kit's twelve colours.
    public const int PRIMARY = 0;
    public const int SECONDARY = 1;
    public const int SHORTS = 2;
    public const int SOCKS = 3;
    public const int TRIM_1 = 4;
    public const int NUMBER_1 = 8;
    public const int NUMBER_2 = 9;
    public const int SHORTS_NUMBER_2 = 11;

    private const int Colours = 12;

    /// <summary>
    /// The referee and a goalkeeper are too similar with a smaller difference than this. Their colours are so bright that they look more
    /// alike than others.
    /// </summary>
    private const float MistakenWhenBright = 60f;

    /// <summary>How much better the second kit must stand out before the visitors change into it.</summary>
    private const float WorthChanging = 15f;

    private static readonly Colour[] homeKeepers = [new(.725f, 1f, 0f), new(0f, .725f, 1f), new(1f, 0f, .725f)];
    private static readonly Colour[] awayKeepers = [new(0f, 1f, .776f), new(1f, .776f, 0f), new(.776f, 0f, 1f)];
    private static readonly Colour[] referees = [Colour.Black, new(0f, 1f, .95f), new(1f, 0f, .68f), new(1f, 1f, 0f)];

    /// <summary>What the hosts' keeper wears where each of his usual colours leaves two shirts of the match too similar.</summary>
    private static readonly Colour spareKeeper = new(0f, 1f, .5f);

    private static readonly Colour medic = new(.6f, .6f, .1f);

    private readonly Strip homeStrip,
        awayStrip;

    private readonly KitData? homeKeeperKit,
        awayKeeperKit;

    public FixtureKitHelper(SeFixtureInfoData fixture)
    {
        // National teams get no kit from a data pack: their ids are also ids of clubs, whose kits they would get.
        Func<int, KitType, KitData?> kitOf = fixture.isInternationalMode ? (_, _) => null : LicencedKitData.GetLicencedKitForClub;
        var (home, away) = (fixture.home, fixture.away);
        homeStrip = Strip.Home(home, kitOf(home.clubDataID, KitType.HOME));
        awayStrip = ChooseAwayKit(
            Strip.Home(away, kitOf(away.clubDataID, KitType.HOME)),
            Strip.Away(away, kitOf(away.clubDataID, KitType.AWAY))
        );
        Colour[] shirts = [.. homeStrip.Looks, .. awayStrip.Looks];
        homeKeeperKit = KeeperKit(home, homeColour1, awayColour1);
        awayKeeperKit = KeeperKit(away, homeColour1, awayColour1, homeKeeperKit?.shirtPrimaryColour ?? homeColour1);
        (homeKeeperColour, awayKeeperColour) = ChooseKeepers();
        refShirtColour = ChooseReferee(shirts);
        // If only a goalkeeper's colour was left for the referee, or a keeper looks like stripes from afar, all three choose again.
        if (
            Nearest(refShirtColour, [homeKeeperColour, awayKeeperColour], ColourSight.Difference) < MistakenWhenBright
            || Array.Exists(
                shirts,
                shirt => ColourSight.AreMistaken(homeKeeperColour, shirt) || ColourSight.AreMistaken(awayKeeperColour, shirt)
            )
        )
            (homeKeeperColour, awayKeeperColour, refShirtColour) = ChooseTogether(shirts);
        if (!fixture.isInternationalMode)
            (homeSponsor, awaySponsor) = (SponsorOf(home, away), SponsorOf(away, home));

        // The first of the two goalkeeper kits in the data pack that is not too similar to any other shirt; null when there is none.
        KitData? KeeperKit(SeFixtureInfoTeamData side, params Colour[] taken) =>
            new[] { KitType.GOALKEEPER, KitType.GOALKEEPER_2 }
                .Select(type => kitOf(side.clubDataID, type))
                .FirstOrDefault(kit => kit != null && !taken.Any(colour => ColourSight.AreMistaken(kit.shirtPrimaryColour, colour)));
    }

    /// <summary>The sponsor on the home side's shirts; 0 for none.</summary>
    public int homeSponsor { get; }

    public int awaySponsor { get; }

    public Colour homeColour1 => homeStrip.First;

    public Colour homeKeeperColour { get; }

    public Colour awayColour1 => awayStrip.First;

    public Colour awayColour2 => awayStrip.Second;

    public Colour awayKeeperColour { get; }

    public bool isAwayUsingHomeKit { get; private set; }

    /// <summary>The colour of the referee's shirt, which the linesmen wear too.</summary>
    public Colour refShirtColour { get; }

    public Colour[] GetColourUsingPlayerType(PitchPlayerType type) =>
        type switch
        {
            _ when GetKit(type) is { } kit => Whole(kit),
            PitchPlayerType.HOME_GOALKEEPER => Set(homeKeeperColour, homeKeeperColour, GetBlackOrWhite(homeKeeperColour)),
            PitchPlayerType.AWAY_GOALKEEPER => Set(awayKeeperColour, awayKeeperColour, GetBlackOrWhite(awayKeeperColour)),
            PitchPlayerType.HOME_PLAYER => Outfield(homeStrip),
            PitchPlayerType.AWAY_PLAYER => Outfield(awayStrip),
            PitchPlayerType.REFEREE or PitchPlayerType.LINESMAN => Set(refShirtColour, Colour.Black, GetBlackOrWhite(refShirtColour)),
            PitchPlayerType.PHYSIO => Set(Colour.Black, Colour.Black, Colour.White),
            PitchPlayerType.MEDIC => Set(medic, medic, Colour.White),
            _ => Set(Colour.White, Colour.White, Colour.Black),
        };

    /// <summary>The kit from the data pack; null for a kit that the game makes from a few colours.</summary>
    public KitData? GetKit(PitchPlayerType type) =>
        type switch
        {
            PitchPlayerType.HOME_PLAYER => homeStrip.Kit,
            PitchPlayerType.AWAY_PLAYER => awayStrip.Kit,
            PitchPlayerType.HOME_GOALKEEPER => homeKeeperKit,
            PitchPlayerType.AWAY_GOALKEEPER => awayKeeperKit,
            _ => null,
        };

    public ClubKitStyle GetKitPattern(PitchPlayerType type) =>
        type switch
        {
            PitchPlayerType.HOME_PLAYER => homeStrip.Style,
            PitchPlayerType.AWAY_PLAYER => awayStrip.Style,
            _ => GetKit(type)?.shirtPattern ?? ClubKitStyle.Block,
        };

    public static Colour GetHomeKeeperColor(Colour homeColour1, Colour awayColour1) =>
        FindHighestContrastColor([homeColour1, awayColour1], homeKeepers);

    /// <summary>The colour that differs most from all colours already taken; the first of equally good ones.</summary>
    public static Colour FindHighestContrastColor(ReadOnlySpan<Colour> decidedColours, ReadOnlySpan<Colour> colors)
    {
        var best = colors[0];
        float most = 0f;
        foreach (var candidate in colors)
        {
            float nearest = decidedColours.Length == 0 ? 0f : Nearest(candidate, decidedColours, ColourSight.Difference);
            if (nearest > most)
                (best, most) = (candidate, nearest);
        }
        return best;
    }

    /// <summary>Black or white, whichever is readable on a shirt of this colour.</summary>
    public static Colour GetBlackOrWhite(Colour kitColor1) =>
        .299f * kitColor1.r + .587f * kitColor1.g + .114f * kitColor1.b > .85f ? Colour.Black : Colour.White;

    public static string ColorToHex(Colour colour) =>
        string.Create(CultureInfo.InvariantCulture, $"{(int)(colour.r * 255f):X2}{(int)(colour.g * 255f):X2}{(int)(colour.b * 255f):X2}");

    /// <summary>The colours of the two goalkeepers, who wear the kits from the data pack if there are any.</summary>
    private (Colour Home, Colour Away) ChooseKeepers()
    {
        Colour[] taken = [homeColour1, awayColour1];
        var home = homeKeeperKit?.shirtPrimaryColour ?? FindHighestContrastColor(taken, homeKeepers);
        var away = awayKeeperKit?.shirtPrimaryColour ?? FindHighestContrastColor([.. taken, home], awayKeepers);
        return (homeKeeperKit?.shirtPrimaryColour ?? FindHighestContrastColor([.. taken, away], homeKeepers), away);
    }

    /// <summary>
    /// Chooses the colours of both goalkeepers and the referee so that no two shirts of the match are too similar to most people and, where
    /// possible, to the colour-blind. Then the two that look most alike, to whatever eyes, differ as much as possible.
    /// </summary>
    private (Colour Home, Colour Away, Colour Referee) ChooseTogether(Colour[] shirts)
    {
        Colour[] hosts = homeKeeperKit == null ? [.. homeKeepers, spareKeeper] : [homeKeeperColour],
            guests = awayKeeperKit == null ? awayKeepers : [awayKeeperColour];
        return (from home in hosts from away in guests from referee in referees select (home, away, referee)).MaxBy(three =>
        {
            var (seen, _) = Least(ColourSight.Difference);
            var (least, referee) = Least(ColourSight.DifferenceToAnybody);
            bool isUsual = three.home != spareKeeper;
            return (MathF.Min(seen, ColourSight.Mistaken), MathF.Min(least, ColourSight.Mistaken), isUsual, least, referee);

            (float OfAll, float Referee) Least(Func<Colour, Colour, float> delta)
            {
                float referee = Nearest(three.referee, [three.home, three.away, .. shirts], delta),
                    keepers = MathF.Min(Nearest(three.home, [three.away, .. shirts], delta), Nearest(three.away, shirts, delta));
                return (MathF.Min(referee, keepers), referee);
            }
        });
    }

    /// <summary>How different a colour is from the most similar one of others.</summary>
    private static float Nearest(Colour colour, ReadOnlySpan<Colour> others, Func<Colour, Colour, float> delta)
    {
        float nearest = float.PositiveInfinity;
        foreach (var other in others)
            nearest = MathF.Min(nearest, delta(colour, other));
        return nearest;
    }

    /// <summary>
    /// Chooses the referee's shirt. It must above all differ from the outfield players, and from the goalkeepers where possible.
    /// </summary>
    private Colour ChooseReferee(Colour[] shirts)
    {
        var clear = Array.FindAll(referees, colour => !Array.Exists(shirts, shirt => ColourSight.AreMistaken(colour, shirt)));
        return clear.Length > 0
            ? FindHighestContrastColor([homeKeeperColour, awayKeeperColour], clear)
            : FindHighestContrastColor(shirts, referees);
    }

    private Strip ChooseAwayKit(Strip first, Strip second)
    {
        float homeKit = ColourSight.Difference(homeColour1, first.First),
            awayKit = ColourSight.Difference(homeColour1, second.First);
        var worn =
            homeKit == awayKit ? Strip.Plain(FindHighestContrastColor([homeColour1], [Colour.White, Colour.Black]))
            : awayKit < homeKit + WorthChanging ? first
            : second;
        // They change into their other kit if only that one is clear to everybody.
        if (IsLostOnTheColourBlind(worn))
            worn =
                Array.Find([first, second], kit => !ColourSight.AreMistaken(homeColour1, kit.First) && !IsLostOnTheColourBlind(kit))
                ?? worn;
        isAwayUsingHomeKit = worn == first;
        return worn;
    }

    /// <summary>Whether somebody who cannot tell red from green would take a shirt for that of the hosts.</summary>
    private bool IsLostOnTheColourBlind(Strip strip) => ColourSight.AreMistakenByTheColourBlind(homeColour1, strip.First);

    /// <summary>
    /// The sponsor of a club. The user's club has the one that he has signed. Each other club has a fixed one, unless it meets the user's
    /// club with the same sponsor.
    /// </summary>
    private static int SponsorOf(SeFixtureInfoTeamData side, SeFixtureInfoTeamData other)
    {
        if (!side.isAI)
            return side.sponsorID;
        int sponsor = side.clubDataID % Sponsor.TotalSponsors + 1;
        return !other.isAI && other.sponsorID == sponsor ? sponsor % Sponsor.TotalSponsors + 1 : sponsor;
    }

    private static Colour[] Outfield(Strip strip)
    {
        var colours = new Colour[Colours];
        (colours[PRIMARY], colours[SECONDARY], colours[SHORTS], colours[SOCKS]) = (strip.First, strip.Second, strip.Shorts, strip.Socks);
        for (int i = TRIM_1; i < Colours; i += 2)
            (colours[i], colours[i + 1]) = (GetBlackOrWhite(strip.First), GetBlackOrWhite(strip.Second));
        colours[SHORTS_NUMBER_2] = GetBlackOrWhite(strip.Shorts);
        return colours;
    }

    private static Colour[] Whole(KitData kit)
    {
        var colours = Outfield(new(kit));
        (colours[NUMBER_1], colours[NUMBER_2]) = (kit.numberTextData.primary, kit.numberTextData.secondary);
        colours[SHORTS_NUMBER_2] = kit.shortsNumberTextData.primary;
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
}
