/*
 * Turns the kind and level of a building into blocks, trees, lamps and pitches on a plot of 10 by
 * 10. Draw picks the method for the kind, or hands a stadium to StadiumArtist, and then adds the
 * builders if the building is growing. In those methods, each test of the level adds a thing or
 * swaps it for what stood in its place, so the numbers of neighbouring things depend on one
 * another. DrawPlot is separate: Draw does not call it, and a caller that shows a building by
 * itself asks for the slab too.
 */
using SkiaSharp;
using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>Draws the buildings of a club. It decides which blocks, stands and lamps each has at its level.</summary>
/// <param name="solid">A 3D model that is built instead of a drawing; null for a drawing.</param>
sealed partial class BuildingArtist(Sketch sketch, BuildingRecipe recipe, Model? solid = null)
{
    private static readonly SKColor Wall = Shade.Of("#8FA3AC"),
        Pale = Shade.Of("#A9B7BC"),
        Dull = Shade.Of("#6F858F"),
        Tin = Shade.Of("#C3D1D7"),
        Asphalt = Shade.Of("#2B4650"),
        White = Shade.Of("#E8EEF0"),
        Glass = Shade.Of("#5F93A8"),
        Paving = Shade.Of("#4A5352"),
        Bench = Shade.Of("#8A6B48");

    /// <summary>
    /// The shapes go into the given solid model if there is one, or else into a new model that
    /// draws on the sketch.
    /// </summary>
    private readonly Model model = solid ?? new Model(sketch);
    /// <summary>
    /// Level 0 or less looks like level 1. There is no upper limit: above 10 nothing new appears,
    /// but the main buildings still grow in height and floors.
    /// </summary>
    private readonly int level = Math.Max(1, recipe.Level);
    /// <summary>
    /// This is a colour for roofs, flags and signs, not the club itself.
    /// </summary>
    private readonly SKColor club = Colour(recipe.Club);

    /// <summary>Draws the slab under a building that is shown by itself.</summary>
    public void DrawPlot()
    {
        // Only the front and the right side of the slab are drawn, each .5 deep, with the right
        // one darker as if in shade.
        model.Face(Shade.Of("#13242B"), new(0, 10), new(10, 10), new(10, 10, -.5), new(0, 10, -.5));
        model.Face(Shade.Of("#0D1A20"), new(10, 0), new(10, 10), new(10, 10, -.5), new(10, 0, -.5));
        model.Ground(Shade.Of("#1E3A3A"), 0, 0, 10, 10);
    }

    public void Draw()
    {
        switch (recipe.Kind)
        {
            case BuildingKind.Stadium:
                // A stadium follows its ground and its crowd; the level is not passed on.
                new StadiumArtist(sketch, model, club, recipe.Ground, recipe.Crowded).Draw();
                break;
            case BuildingKind.Training:
                DrawTraining();
                break;
            case BuildingKind.Youth:
                DrawYouth();
                break;
            case BuildingKind.Scouting:
                DrawScouting();
                break;
            // Also takes any kind that has no case of its own.
            default:
                DrawClubZone();
                break;
        }
        // Comes after the building, since the pit and the crane are laid over what is already
        // there.
        if (recipe.IsGrowing)
            DrawBuilders();
    }

    /// <summary>The club's colour for roofs. It is neither white nor black, which would not stand out at night.</summary>
    public static SKColor Colour(ClubLook look)
    {
        SKColor first = Shade.Of(look.Colour1),
            second = Shade.Of(look.Colour2);
        // Both limits are included. A club in white and red gets red roofs, because white is too
        // bright. One in black and white gets the grey blue below, since black is too dark and
        // white too bright.
        if (Shade.Luminance(first) is <= .6 and >= .02)
            return first;
        return Shade.Luminance(second) > .6 ? Shade.Of("#5D7C8C") : second;
    }

    private void DrawTraining()
    {
        // Goes from 1.17 at level 1 to 2.7 at level 10. The floors use whole division: one up to
        // level 3, two from 4 and three from 8.
        double house = 1 + level * .17;
        model.Box(.6, .6, 3.2, 2, house, Wall, floors: 1 + level / 4, roof: club);
        // Stands on the roof, so it starts at the height of the house and has to stay within its
        // walls.
        if (level > 8)
            model.Box(1.2, .9, 1.9, 1.2, .6, Glass, z: house, floors: 1, roof: Tin);
        if (level > 1)
            model.Box(4.2, .7, 1.6, 1.5, .9, Dull, floors: 1);
        if (level > 3)
        {
            model.Box(6.1, .6, 2.6, 1.7, 1.3, Wall, floors: 1, roof: White);
            // The panels lie at 1.32, just above the roof at 1.3, so that the two surfaces do not
            // coincide.
            if (level > 7)
                for (var panel = 0; panel < 4; panel++)
                    model.Face(
                        Shade.Of("#27507A"),
                        new(6.3 + panel * .6, .8, 1.32),
                        new(6.75 + panel * .6, .8, 1.32),
                        new(6.75 + panel * .6, 2.1, 1.32),
                        new(6.3 + panel * .6, 2.1, 1.32)
                    );
        }
        else
        {
            // These trees stand where the side building comes at level 4.
            model.Tree(6.6, 1);
            model.Tree(7.5, .9, 1.2);
        }
        model.Tree(9.2, 1.2);
        // Fits into the gap between the house, which ends at y = 2.6, and the pitch, which begins
        // at 3.4.
        if (level > 5)
            model.Box(2.4, 2.8, 5.2, .45, .5, Dull, roof: club);
        model.Lamp(9.4, 3.2, 3.6);
        model.Pitch(.7, 3.4, 8.6, 2.9, 8);
        if (level > 2)
            model.Pitch(.7, 6.7, 5.6, 2.7, 6);
        // The second pitch ends at x = 6.3, which leaves this corner to the hall or the cones.
        if (level > 6)
            DrawHall(6.7, 6.7, 2.6, 2.6);
        else
            DrawCones();
        if (level > 9)
            DrawFlags(3, 1.4, 9.7, 1.9);
        if (level > 1)
            model.Lamp(9.5, 9.5, 3.4);
        if (level > 4)
            model.Lamp(.4, 9.5, 3.4);
    }

    private void DrawYouth()
    {
        // The tower and its clock are placed from this height, so they rise with the school. It
        // has one floor at level 1, two from 2, three from 6 and four from 10.
        double school = 1.1 + level * .15;
        model.Box(.7, .7, 4.4, 2.3, school, Pale, floors: 1 + (level + 2) / 4, roof: club);
        if (level > 9)
        {
            model.Box(2.3, 1.2, .9, .9, 1.3, Pale, z: school, roof: club);
            // In the middle of the tower's front wall, which is at y = 1.2 + .9 = 2.1.
            model.Clock(new(2.75, 2.1, school + .85));
        }
        if (level > 1)
            model.Box(5.4, 1, 2.2, 1.8, 1, Shade.Of("#7C919A"), floors: 1, roof: Tin);
        // The wing takes the place of the two trees.
        if (level > 5)
            model.Box(7.9, .8, 1.4, 2.2, 1.6, Pale, floors: 2, roof: club);
        else
        {
            model.Tree(8.6, 1.4, 1.2);
            model.Tree(9.1, 2.6);
        }
        if (level > 7)
            model.Box(.15, 4.4, .5, 4.2, .5, Dull, roof: club);
        model.Pitch(.8, 3.9, 5, 5.2, 6);
        model.Ground(Asphalt, 6.4, 4.2, 2.9, 5);
        if (level > 2)
            model.Box(7, 5, 1.1, 1.9, .7, White, roof: SKColors.White);
        if (level > 3)
            model.Box(8.4, 4.6, .7, 2.2, 1.2 + level * .12, Wall, floors: 2 + level / 7, roof: club);
        // The hall covers the ground of the small block, so only one of them may be drawn.
        if (level > 8)
            DrawHall(6.6, 7.4, 2.5, 1.7);
        else
            model.Box(8.2, 7.6, .7, 1.2, .45, club);
        if (level > 6)
            DrawFlags(2, 6.3, 9.6, 1.5);
        model.Lamp(6.1, 9.4, 3.2);
        if (level > 4)
            model.Lamp(.5, 9.5, 3.2);
    }

    private void DrawScouting()
    {
        if (level > 5)
            model.Box(.5, 1.7, 1.6, 3, 1.3, Dull, floors: 1, roof: club);
        else
        {
            model.Tree(1, 1.4);
            model.Tree(1.2, 3);
        }
        // Whatever stands on the roof is placed from this height, which goes from 1.88 at level 1
        // to 4.4 at level 10.
        double roof = 1.6 + level * .28;
        model.Box(2.4, 1.4, 3.6, 3.4, roof, Shade.Of("#8CA1AB"), floors: 2 + level / 3, roof: Tin);
        if (level > 8)
            model.Box(4.9, 1.7, .9, 2.6, .5, Glass, z: roof, floors: 1, roof: Tin);
        model.Box(3, 2, 1.6, 1.6, .5, club, z: roof);
        // Centred over the block below it, whose middle is at 3 + .8 and 2 + .8.
        model.Dish(new(3.8, 2.8, roof + 1.2), 1);
        if (level > 9)
            model.Mast(new(2.7, 1.7, roof), 2.2);
        if (level > 7)
            model.Box(3.2, 4.8, 2, .7, .8, Shade.Of("#C9A86A"), floors: 1, roof: club);
        if (level > 1)
        {
            model.Box(6.6, 2, 2.2, 3, 1.1, Dull, floors: 1, roof: club);
            if (level > 3)
                model.Dish(new(7.7, 3.2, 1.9), .8);
        }
        model.Ground(Asphalt, 1, 6, 8.2, 3.2);
        // The scouts' cars. Each level adds one, until a helipad takes the place of some.
        string[] cars = ["#E8EEF0", "#C4122F", "#F2C230", "#1B2A33", "#6EC1FF"];
        // Level 6 still shows five cars, level 7 only three. The third ends at x = 5.2, while a
        // fourth would reach from 5.9 to 6.7 and into the helipad, which begins at 6.2.
        int parked = Math.Min(level > 6 ? 3 : cars.Length, level);
        for (var car = 0; car < parked; car++)
            model.Box(1.4 + car * 1.5, 6.6 + car % 2 * .6, .8, 1.5, .45, Shade.Of(cars[car]));
        if (level > 6)
            DrawHelipad(7.6, 7.6);
        model.Lamp(9.4, 9.4, 3.2);
    }

    private void DrawClubZone()
    {
        double shop = 1.7 + level * .13;
        model.Box(.8, .8, 5.4, 2.8, shop, Shade.Of("#93A7B0"), floors: 2 + level / 5, roof: club);
        // The shop's roof, with its rim and what stands on it.
        model.Box(1.1, 1.1, 4.8, 2.2, .08, Shade.Darker(club, .3), z: shop);
        // Things on the roof start at shop + .08, on top of the plate laid there.
        if (level > 8)
            model.Box(1.4, 1.1, 3.6, 1.6, .8, Glass, z: shop + .08, floors: 1, roof: Tin);
        else
            foreach (double x in (ReadOnlySpan<double>)[1.6, 2.9, 4.6])
                model.Box(x, 1.5, .8, .7, .28, Dull, z: shop + .08, roof: Tin);
        // The awning slopes from the front wall down to y = 4.3, along the whole shop.
        model.Face(Shade.Lighter(club, .18), new(.8, 3.6, 1.15), new(6.2, 3.6, 1.15), new(6.2, 4.3, .95), new(.8, 4.3, .95));
        if (level > 6)
            DrawScreen(shop);
        // Height and floors grow by the same tests: 1.1 with one floor from level 2, 1.8 with two
        // from 4 and 2.5 with three from 8.
        if (level > 1)
            model.Box(
                6.8,
                1.2,
                2.2,
                2.4,
                1.1 + (level > 3 ? .7 : 0) + (level > 7 ? .7 : 0),
                Shade.Of("#7C919A"),
                floors: 1 + (level > 3 ? 1 : 0) + (level > 7 ? 1 : 0),
                roof: Shade.Of("#C9D6DB")
            );
        // The square grows with the number of things on it.
        double square = level > 4 ? 4.2 : 2.4;
        model.Ground(Paving, .8, 4.5, 8.4, square + .5);
        // Six lighter strips, each .7 wide with gaps of the same width. The last begins at 8.5 and
        // ends with the paving at 9.2, so a change of the width needs new steps. They must come
        // before the things on the square.
        for (double x = 1.5; x < 9; x += 1.4)
            model.Ground(Shade.Lighter(Paving, .08), x, 4.5, .7, square + .5);
        if (level > 7)
            DrawFountain(5, 7);
        // Two flags at level 1, three at 2 and four from 3 on. A fifth would stand at x = 10.6,
        // outside the plot.
        DrawFlags(Math.Min(4, level + 1), 2, 5.2, 2.15);
        // The benches stay within the small square, which ends at y = 7.4. At level 5 the kiosk
        // takes their place.
        if (level <= 4)
            foreach (double x in (ReadOnlySpan<double>)[1.9, 3.5, 5.1, 6.7])
                model.Box(x, 6.4, .7, .2, .12, Bench);
        if (level > 4)
            model.Box(1.4, 6.6, 1.2, 1.2, .8, White, roof: club);
        // Takes the corner of the builders' pit, which is why DrawBuilders digs none here from
        // level 6 on.
        if (level > 5)
            for (var table = 0; table < 3; table++)
                model.Parasol(6.9 + table * .85, 6.5 + table % 2 * .8, Shade.Lighter(club, .2));
        model.Tree(2, 8.8, .9);
        model.Tree(5, 8.9, .9);
        model.Tree(8, 8.8, .9);
        if (level > 9)
            DrawPylon(9.2, 5.4);
        // The lamp stands behind the shop, where it lights the square and hides nothing.
        model.Lamp(9.5, .6, 3.6);
    }
}
