using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The five colours of a page, made from a club's two colours so that text on them stays legible.</summary>
public readonly record struct ClubTheme(SKColor Fill, SKColor On, SKColor Line, SKColor Text, SKColor Wash)
{
    private const double LeastSeen = 1.35;

    /// <summary>Two colours with a smaller distance than this are too similar to stand side by side.</summary>
    public const double Alike = 100;

    /// <summary>The same for lines, which are all about as bright.</summary>
    private const double LinesAlike = 50;

    /// <summary>How bright an area of half the window can be. Brighter ones would glare in this dark design.</summary>
    private const double Brightest = .7;

    /// <param name="colours">The club's colours, the most important first.</param>
    public static ClubTheme Of(params IEnumerable<SKColor> colours)
    {
        SKColor[] all = [.. colours],
            bright = [.. all.SelectMany(colour => new[] { colour, Raised(colour) }).Where(colour => !IsDull(colour))];
        if (bright.Length > 0)
            return Of(bright[0]);
        // If the club has no bright colour, large areas are as black or white as its shirt, and whatever must stand out from a panel is
        // grey.
        var plain = Of(Shade.Grey);
        SKColor[] shirts = Array.FindAll(all, colour => !IsLikeAccent(colour));
        if (shirts.Length == 0)
            return plain;
        var worn = OfShirt(shirts[0]);
        return plain with { Fill = worn.Fill, On = worn.On };
    }

    private static ClubTheme Of(SKColor fill)
    {
        var on = Shade.InkOn(fill);
        while (Shade.Contrast(on, fill) < 4.5)
            fill = Shade.Mix(fill, on == Shade.Chalk ? SKColors.Black : SKColors.White, .04);
        var wash = Shade.Mix(Shade.Panel, fill, .34);
        while (Shade.Contrast(Shade.Chalk, wash) < 8)
            wash = Shade.Mix(wash, Shade.Panel, .12);
        return new(fill, on, Shade.Lift(fill, Shade.Panel, 3), Shade.Lift(fill, Shade.Panel, 4.8), wash);
    }

    /// <summary>If a country's shirt has no suitable colour, its flag may have one.</summary>
    public static ClubTheme Of(ClubLook club) =>
        Of([Shade.Of(club.Colour1), Shade.Of(club.Colour2), .. club.Nation == null ? [] : FlagBook.Colours(club.Nation)]);

    /// <summary>
    /// The colours for a club's shirt in a match, which must be recognised. So only very dark colours are made lighter, and white a little
    /// darker.
    /// </summary>
    public static ClubTheme OfShirt(SKColor shirt) => Of(Shade.Lift(Shade.Dim(shirt, Brightest), Shade.Panel, LeastSeen));

    /// <summary>A colour for use beside that of a club. If the two are too similar, it becomes chalk white.</summary>
    public static SKColor Beside(SKColor club, SKColor colour) => Shade.Distance(club, colour) < Alike ? Shade.Chalk : colour;

    /// <summary>
    /// The colours of both sides' shirts in a match. Shirts that look alike on a dark page, as claret and black do, are told apart by the
    /// visitors' second colour.
    /// </summary>
    public static (ClubTheme Home, ClubTheme Away) Pair(SKColor home, SKColor away, SKColor second)
    {
        ClubTheme hosts = OfShirt(home),
            guests = OfShirt(away),
            other = OfShirt(second);
        if (IsApart(guests) || !ColourSight.AreMistaken(hosts.Fill.ToColour(), guests.Fill.ToColour()))
            return (hosts, guests);
        return (hosts, IsApart(other) ? other : Of(Shade.Grey));

        bool IsApart(ClubTheme side) => Shade.Distance(hosts.Fill, side.Fill) >= Alike;
    }

    /// <summary>
    /// The colours of two clubs outside a match. Their shirts matter only if the colours of their pages are too similar. So a white side
    /// with a blue page does not see its visitors in white.
    /// </summary>
    public static (ClubTheme Home, ClubTheme Away) Pair(ClubLook home, ClubLook away)
    {
        ClubTheme hosts = Of(home),
            shirt = OfShirt(Shade.Of(home.Colour1)),
            visitors = Of(away),
            grey = Of(Shade.Grey);
        ClubTheme[] guests =
        [
            OfShirt(Shade.Of(away.Colour1)),
            OfShirt(Shade.Of(away.AwayColour1 ?? away.Colour2)),
            OfShirt(Shade.Of(away.Colour2)),
            grey,
        ];
        (ClubTheme, ClubTheme)[] pairs =
        [
            (hosts, visitors),
            (shirt, visitors),
            .. guests.Select(side => (hosts, side)),
            .. guests.Select(side => (shirt, side)),
        ];
        return pairs.FirstOrDefault(AreApart, (hosts, grey));

        // White sides have grey lines, which look like those of black and navy ones.
        static bool AreApart((ClubTheme Home, ClubTheme Away) pair) =>
            Shade.Distance(pair.Home.Fill, pair.Away.Fill) >= Alike && Shade.Distance(pair.Home.Line, pair.Away.Line) >= LinesAlike;
    }

    // Whether a colour is too dark for a panel, nearly white, or so close to the accent colour that buttons would not stand out from it.
    private static bool IsDull(SKColor colour) =>
        Shade.Contrast(colour, Shade.Panel) < LeastSeen || Shade.Luminance(colour) > .8 || IsLikeAccent(colour);

    private static bool IsLikeAccent(SKColor colour) => Shade.Distance(colour, Shade.Bib) < 80;

    // Makes very dark colours such as navy, bottle green and plum lighter, so that they can be used.
    private static SKColor Raised(SKColor colour)
    {
        var most = Math.Max(colour.Red, Math.Max(colour.Green, colour.Blue));
        var least = Math.Min(colour.Red, Math.Min(colour.Green, colour.Blue));
        return most - least > 30 && Shade.Luminance(colour) < .1 ? Shade.Lift(colour, Shade.Panel, 1.5) : colour;
    }
}
