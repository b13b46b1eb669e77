/*
 * Paints the site in layers: lawns, streets and traffic first, then all that stands upright, and
 * light at the end. Trees, houses and the club's buildings are not drawn when they are added; each
 * goes into a list with its depth, and Draw runs that list from back to front. The random choices
 * share one sequence made from the club's id, so adding, dropping or moving a call to Next changes
 * what comes after it. The list keeps its entries, so an instance serves for a single Draw.
 */
using SkiaSharp;
using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>Draws the club's buildings on their site, and the town around them at night.</summary>
sealed class SiteArtist(Sketch sketch, SiteRecipe site, SiteView view)
{
    private static readonly SKColor Grass = Shade.Of("#17332F"),
        Lawn = Shade.Of("#1F443B"),
        Street = Shade.Of("#22333B"),
        Kerb = Shade.Of("#3A525C"),
        LampLight = Shade.Of("#FFD58A");

    private readonly Picks picks = new(site.Club.Id);
    /// <summary>
    /// The depth is x + y at the middle of a thing's base, which for a square is x + y + size from
    /// its far corner. The academy's 2 comes before the stadium's 18.4, and that before the
    /// training ground's 33.4.
    /// </summary>
    private readonly List<(double Depth, Action Draw)> things = [];

    public void Draw()
    {
        using (sketch.Place(view.Left, view.Top, view.Scale))
        {
            DrawGround();
            DrawStreets();
            DrawTown();
            foreach (var section in SitePlan.Sections)
                AddSection(section);
            foreach (var (_, draw) in things.OrderBy(thing => thing.Depth))
                draw();
            DrawFloodlight();
        }
    }

    private void DrawGround()
    {
        // This is in pixels and reaches beyond the ends of the streets, which stay within 180 *
        // 8.66, or about 1559, to each side.
        sketch.Fill("M-2000 -1500H2000V1500H-2000Z", Grass);
        foreach (var section in SitePlan.Sections)
        {
            var (x, y, size) = SitePlan.PlotOf(section);
            Ground(Lawn, x - .5, y - .5, size + 1, size + 1);
        }
    }

    private void DrawStreets()
    {
        const double far = 90;
        // All kerbs come before any street, since otherwise a kerb would run across the crossings.
        for (var street = -4; street <= 4; street++)
        {
            // Street 0 covers -2.1 to -.4 and street 1 covers 18.7 to 20.4, so the stadium's plot
            // from .2 to 18.2 lies between them.
            double at = street * SitePlan.BlockSize - SitePlan.StreetWidth - .4;
            Ground(Kerb, at - .25, -far, SitePlan.StreetWidth + .5, 2 * far);
            Ground(Kerb, -far, at - .25, 2 * far, SitePlan.StreetWidth + .5);
        }
        for (var street = -4; street <= 4; street++)
        {
            double at = street * SitePlan.BlockSize - SitePlan.StreetWidth - .4,
                middle = at + SitePlan.StreetWidth / 2;
            Ground(Street, at, -far, SitePlan.StreetWidth, 2 * far);
            Ground(Street, -far, at, 2 * far, SitePlan.StreetWidth);
            for (double along = -60; along < 70; along += 1.6)
            {
                Ground(Kerb, middle - .05, along, .1, .7);
                Ground(Kerb, along, middle - .05, .7, .1);
            }
            // The step is a quarter of a block, which gives four lamps to a block, standing on the
            // kerb.
            for (double along = -58; along < 70; along += 5.2)
            {
                Glow(at - .2, along);
                Glow(along, at - .2);
            }
            AddTraffic(middle);
        }
    }

    /// <summary>Cars at night, of which only the lights can be seen.</summary>
    private void AddTraffic(double middle)
    {
        for (var car = 0; car < 7; car++)
        {
            double along = picks.Next() * 100 - 45;
            bool isComing = picks.Next() < .5,
                isAcross = picks.Next() < .5;
            // Half a street is .85 wide, so .4 from the middle keeps both lanes on it. White
            // lights have one side and red lights the other.
            double lane = middle + (isComing ? .4 : -.4);
            var (x, y) = isAcross ? SitePlan.At(along, lane) : SitePlan.At(lane, along);
            var (endX, endY) = isAcross ? SitePlan.At(along + .9, lane) : SitePlan.At(lane, along + .9);
            var colour = isComing ? Shade.Of("#FFF6DC") : Shade.Of("#FF5E4F");
            sketch.Stroke(Invariant($"M{x} {y}L{endX} {endY}"), colour, 1.3, .85);
        }
    }

    private void DrawTown()
    {
        for (var across = -4; across <= 4; across++)
        for (var down = -4; down <= 4; down++)
        {
            double left = across * SitePlan.BlockSize,
                back = down * SitePlan.BlockSize;
            // One pick sets the character of a whole block: below .28 it is a park, above .8 it
            // has tall houses.
            var kind = picks.Next();
            // Parts of the club's site without a building are green.
            bool isOfClub = SitePlan.Sections.Any(section =>
                SitePlan.PlotOf(section) is var (x, y, size) && x + size > left && x < left + 18 && y + size > back && y < back + 18
            );
            for (var place = 0; place < 36; place++)
            {
                // The places form six columns and six rows, 3 units apart: place 8 is in column 2
                // of row 1. The picks shift each place a little, so that the grid does not show.
                double x = left + .8 + place % 6 * 3 + picks.Next() * .8,
                    y = back + .8 + place / 6 * 3 + picks.Next() * .8;
                double size = picks.Next(),
                    high = picks.Next();
                // The check comes after the four picks, so a skipped place uses up as many as a
                // planted one, and moving a plot does not shift the sequence here.
                if (IsOnPlot(x, y))
                    continue;
                if (isOfClub || kind < .28 || size < .16)
                    AddTree(x + .6, y + .6, .8 + size * .6);
                else
                    AddHouse(x, y, 1.3 + size * .9, (kind > .8 ? 2.2 : .7) + high * (kind > .8 ? 2.4 : .7));
            }
        }
    }

    /// <summary>
    /// The margin is wider on the far sides because x and y are a thing's far corner, from which it
    /// extends towards the plot. For the stadium, both must lie between -2.4 and 18.8 to count.
    /// </summary>
    private static bool IsOnPlot(double x, double y) =>
        SitePlan
            .Sections.Select(SitePlan.PlotOf)
            .Any(plot => x > plot.X - 2.6 && x < plot.X + plot.Size + .6 && y > plot.Y - 2.6 && y < plot.Y + plot.Size + .6);

    private void AddTree(double x, double y, double size) => things.Add((x + y, () => OnPlot(x, y, 1, model => model.Tree(0, 0, size))));

    private void AddHouse(double x, double y, double size, double height)
    {
        // A height of 3.4 gives 4 floors. The lowest houses, at .7, would round down to none, so
        // they get one.
        int floors = Math.Max(1, (int)(height / .8));
        // The colour is picked now and not inside the action, because actions run by depth and
        // would take their picks in another order.
        var wall = Shade.Mix(Shade.Of("#5C727C"), Shade.Of("#6E6258"), picks.Next());
        things.Add(
            (
                x + y + size,
                () => OnPlot(x, y, 1, model => model.Box(0, 0, size, size, height, wall, floors: floors, roof: Shade.Of("#33464F")))
            )
        );
    }

    private void AddSection(SiteSection section)
    {
        var (kind, level, isGrowing) = section switch
        {
            SiteSection.Stadium => (BuildingKind.Stadium, 0, site.Works.Stadium),
            SiteSection.Training => (BuildingKind.Training, site.Levels.Training, site.Works.Training),
            SiteSection.YouthAcademy => (BuildingKind.Youth, site.Levels.Youth, site.Works.Youth),
            SiteSection.Scouting => (BuildingKind.Scouting, site.Levels.Scouting, site.Works.Scouting),
            _ => (BuildingKind.ClubZone, site.Levels.ClubZone, site.Works.ClubZone),
        };
        var (x, y, size) = SitePlan.PlotOf(section);
        var recipe = new BuildingRecipe(kind, level, site.Club, Crowded: true, isGrowing, site.Ground);
        // A model is ten units wide, so the stadium is scaled by 1.8 and the others by 1.2. The
        // model from OnPlot goes unused: the artist draws on the same sketch, which is already
        // placed.
        things.Add((x + y + size, () => OnPlot(x, y, size / 10, _ => new BuildingArtist(sketch, recipe).Draw())));
    }

    /// <summary>Draws a model with its far corner on a point of the ground.</summary>
    private void OnPlot(double x, double y, double scale, Action<Model> draw)
    {
        var (left, top) = SitePlan.At(x, y);
        var (cornerX, cornerY) = Model.At(new(0, 0));
        // The model puts its far corner at (95, 64), so that offset is taken off, scaled. For the
        // stadium the origin goes to (-171, -113.2), and its corner then lands on (0, 2).
        using var place = sketch.Place(left - cornerX * scale, top - cornerY * scale, scale);
        draw(new Model(sketch));
    }

    /// <summary>The light that the stadium's masts throw over the whole site.</summary>
    private void DrawFloodlight()
    {
        var (x, y, size) = SitePlan.PlotOf(SiteSection.Stadium);
        var (left, top) = SitePlan.At(x + size / 2, y + size / 2);
        // This has to follow the buildings, since the light is added to whatever is already
        // painted.
        Light(left, top, 190, Shade.Of("#BFEBD2"), 62);
        Light(left, top - 40, 420, Shade.Lighter(BuildingArtist.Colour(site.Club), .3), 34);
    }

    private void Glow(double x, double y)
    {
        var (left, top) = SitePlan.At(x, y);
        Light(left, top, 9, LampLight, 70);
        sketch.Disc(left, top, .8, LampLight);
    }

    /// <summary>Draws light on the ground. It looks flat, since the ground is seen from the side.</summary>
    private void Light(double x, double y, double radius, SKColor colour, byte strength)
    {
        using var shader = SKShader.CreateRadialGradient(
            new SKPoint(0, 0),
            (float)radius,
            [colour.WithAlpha(strength), colour.WithAlpha((byte)(strength * .4)), colour.WithAlpha(0)],
            [0, .45f, 1],
            SKShaderTileMode.Clamp
        );
        // Plus adds the light to the colours below, so overlapping glows get brighter and do not
        // cover each other.
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Plus };
        using var place = sketch.Place(x, y);
        // The gradient and the circle are both centred on the placed origin, so this squashes them
        // together, and the scale ends when the place is disposed of.
        sketch.Canvas.Scale(1, .6f);
        sketch.Canvas.DrawCircle(0, 0, (float)radius, paint);
    }

    private void Ground(SKColor colour, double x, double y, double width, double depth)
    {
        using var path = new SKPath();
        path.AddPoly([Corner(x, y), Corner(x + width, y), Corner(x + width, y + depth), Corner(x, y + depth)]);
        sketch.Fill(path, colour);

        // The pattern always matches and only names the two parts of the tuple, so the default is
        // never returned.
        static SKPoint Corner(double x, double y) => SitePlan.At(x, y) is var (left, top) ? new SKPoint((float)left, (float)top) : default;
    }
}
