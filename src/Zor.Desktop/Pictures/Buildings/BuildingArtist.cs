using SkiaSharp;
using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>Puts the models together: which blocks, stands and lamps a building has at its level.</summary>
sealed class BuildingArtist(Sketch sketch, BuildingRecipe recipe)
{
    private static readonly SKColor Wall = Shade.Of("#8FA3AC"), Asphalt = Shade.Of("#2B4650"), White = Shade.Of("#E8EEF0");

    private readonly Model model = new(sketch);
    private readonly int level = Math.Max(1, recipe.Level);
    private readonly SKColor club = Colour(recipe.Club);

    public void Draw()
    {
        model.Face(Shade.Of("#13242B"), new(0, 10), new(10, 10), new(10, 10, -.5), new(0, 10, -.5));
        model.Face(Shade.Of("#0D1A20"), new(10, 0), new(10, 10), new(10, 10, -.5), new(10, 0, -.5));
        model.Ground(Shade.Of("#1E3A3A"), 0, 0, 10, 10);
        switch (recipe.Kind)
        {
            case BuildingKind.Stadium:
                new StadiumArtist(sketch, model, club, level, recipe.Crowded).Draw();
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
            default:
                DrawClubZone();
                break;
        }
    }

    // Neither white nor black roofs stand out at night.
    private static SKColor Colour(ClubLook look)
    {
        SKColor first = Shade.Of(look.Colour1), second = Shade.Of(look.Colour2);
        if (Shade.Luminance(first) is <= .6 and >= .02)
            return first;
        return Shade.Luminance(second) > .6 ? Shade.Of("#5D7C8C") : second;
    }

    private void DrawTraining()
    {
        model.Box(.6, .6, 3.2, 2, 1 + level * .28, Wall, floors: 1 + level / 3, roof: club);
        if (level > 1)
            model.Box(4.2, .7, 1.6, 1.5, .9, Shade.Of("#6F858F"), floors: 1);
        if (level > 3)
            model.Box(6.1, .6, 2.6, 1.7, 1.3, Wall, floors: 1, roof: White);
        else
        {
            model.Tree(6.6, 1);
            model.Tree(7.5, .9, 1.2);
        }
        model.Tree(9.2, 1.2);
        model.Lamp(9.4, 3.2, 3.6);
        model.Pitch(.7, 3.4, 8.6, 2.9, 8);
        if (level > 2)
            model.Pitch(.7, 6.7, 5.6, 2.7, 6);
        for (var cone = 0; cone < 4; cone++)
        {
            var (x, y) = Model.At(new(7 + cone * .6, 7.6 + cone % 2 * .8));
            sketch.Fill(Invariant($"M{x - 2.4} {y}L{x} {y - 6}L{x + 2.4} {y}Z"), Shade.Of("#F0671F"));
        }
        if (level > 1)
            model.Lamp(9.4, 9.4, 3.4);
        if (level > 4)
            model.Lamp(.6, 9.4, 3.4);
    }

    private void DrawYouth()
    {
        model.Box(.7, .7, 4.4, 2.3, 1.1 + level * .25, Shade.Of("#A9B7BC"), floors: 1 + (level + 1) / 3, roof: club);
        if (level > 1)
            model.Box(5.4, 1, 2.2, 1.8, 1, Shade.Of("#7C919A"), floors: 1, roof: Shade.Of("#C9D6DB"));
        model.Tree(8.6, 1.4, 1.2);
        model.Tree(9.1, 2.6);
        model.Pitch(.8, 3.9, 5, 5.2, 6);
        model.Ground(Asphalt, 6.4, 4.2, 2.9, 5);
        if (level > 2)
            model.Box(7, 5, 1.1, 2.1, .7, White, roof: SKColors.White);
        if (level > 3)
            model.Box(8.4, 4.6, .7, 2.2, 1.2 + level * .1, Wall, floors: 2, roof: club);
        model.Box(8.2, 7.6, .7, 1.2, .45, club);
        model.Lamp(6.1, 9.4, 3.2);
        if (level > 4)
            model.Lamp(.5, 9.5, 3.2);
    }

    private void DrawScouting()
    {
        model.Tree(1, 1.4);
        model.Tree(1.2, 3);
        var roof = 1.7 + level * .45;
        model.Box(2.4, 1.4, 3.6, 3.4, roof, Shade.Of("#8CA1AB"), floors: 2 + level / 2, roof: Shade.Of("#C3D1D7"));
        model.Box(3.2, 2, 1.6, 1.6, .5, club, z: roof);
        var (x, y) = Model.At(new(4, 2.8, roof + 1.2));
        sketch.Stroke(Invariant($"M{x} {y + 9}V{y}"), Shade.Of("#C9D6DB"), 2);
        using (sketch.Place(x, y))
        {
            sketch.Canvas.RotateDegrees(-24);
            sketch.Fill("M-7.500 -2A7.500 4.200 0 1 1 7.500 -2A7.500 4.200 0 1 1 -7.500 -2Z", Shade.Of("#EAF1F3"));
        }
        sketch.Disc(x + 3, y - 5.5, 2, Shade.Of("#FF7575"));
        if (level > 1)
            model.Box(6.6, 2, 2.2, 3, 1.1, Shade.Of("#6F858F"), floors: 1, roof: club);
        model.Ground(Asphalt, 1, 6, 8.2, 3.2);
        // The scouts' cars: the more travel, the fuller the yard.
        string[] cars = ["#E8EEF0", "#C4122F", "#F2C230", "#1B2A33", "#6EC1FF"];
        for (var car = 0; car < Math.Min(cars.Length, level); car++)
            model.Box(1.4 + car * 1.6, 6.6 + car % 2 * .6, .8, 1.5, .45, Shade.Of(cars[car]));
        model.Lamp(9.4, 9.4, 3.2);
    }

    private void DrawClubZone()
    {
        model.Box(.8, .8, 5.4, 2.8, 1.7 + level * .2, Shade.Of("#93A7B0"), floors: 2 + level / 4, roof: club);
        model.Face(Shade.Lighter(club, .18), new(.8, 3.6, 1.15), new(6.2, 3.6, 1.15), new(6.2, 4.3, .95), new(.8, 4.3, .95));
        if (level > 1)
            model.Box(6.8, 1.2, 2.2, 2.4, 1.1 + (level > 3 ? .6 : 0), Shade.Of("#7C919A"), floors: level > 3 ? 2 : 1, roof: Shade.Of("#C9D6DB"));
        model.Ground(Shade.Of("#33505A"), .8, 5, 8.4, 4.2);
        for (var flag = 0; flag < Math.Min(4, level + 1); flag++)
        {
            var (x, y) = Model.At(new(2 + flag * 2.15, 6));
            sketch.Stroke(Invariant($"M{x} {y}V{y - 20}"), Shade.Of("#C9D6DB"), 1.5);
            sketch.Fill(Invariant($"M{x} {y - 20}l9 2.5v7l-9 -2.5z"), Shade.Lighter(club, .15));
        }
        model.Tree(2, 8.4, .9);
        model.Tree(5, 8.5, .9);
        model.Tree(8, 8.4, .9);
        if (level > 4)
            model.Box(3, 6.8, 1.2, 1.2, .8, White, roof: club);
        model.Lamp(9.4, 9.4, 3);
    }
}
