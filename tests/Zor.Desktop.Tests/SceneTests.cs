using System.Numerics;
using Avalonia.Headless.XUnit;

namespace Zor.Desktop.Tests;

public class SceneTests
{
    private static readonly Camera FromMainStand = new(new(0, 18, -62), Vector3.Zero, 27);

    [Fact]
    public void FromTheMainStandTheRightGoalIsOnTheRightAndWhatIsHighIsHigh()
    {
        Vector3 middle = OnPicture(FromMainStand, Vector3.Zero),
            right = OnPicture(FromMainStand, new(10, 0, 0)),
            up = OnPicture(FromMainStand, new(0, 5, 0)),
            far = OnPicture(FromMainStand, new(0, 0, 20));
        Assert.True(right.X > middle.X);
        Assert.True(up.Y > middle.Y);
        Assert.True(far.Y > middle.Y && far.Z > middle.Z, "the far side is further away");
    }

    [Fact]
    public void NumbersOnTheWallReadTheRightWayRoundForWhoeverLooksAtThem()
    {
        var stands = new StadiumGenerator(SampleClubs.League[0], SampleClubs.League[1]);
        stands.GenerateStadium(GroundLook.Sample, showCrowd: false);
        var numbers = stands.Models.Where(model => model.Look == Look.Clear).SelectMany(model => model.Shape.Vertices.Chunk(4)).ToList();
        Assert.Equal(Bay.All.Count, numbers.Count);
        foreach (var wall in numbers)
        {
            // A step back from the wall, on the side that it faces.
            var camera = new Camera(wall[0].Place + wall[0].Normal * 10, wall[0].Place, 40);
            Vector3 lowLeft = OnPicture(camera, wall[0].Place),
                highLeft = OnPicture(camera, wall[1].Place),
                lowRight = OnPicture(camera, wall[3].Place);
            Assert.True(lowRight.X > lowLeft.X && highLeft.Y > lowLeft.Y);
            Assert.True(wall[3].At.X > wall[0].At.X && wall[1].At.Y < wall[0].At.Y);
            Assert.True(Clockwise(lowLeft, highLeft, lowRight), "the card draws what turns clockwise");
        }
    }

    [Theory]
    [InlineData("box"), InlineData("pole"), InlineData("ball")]
    public void EveryTriangleLooksOutwards(string kind)
    {
        var shape = kind switch
        {
            "box" => new Shape().Box(new(-1), new(1)),
            "pole" => new Shape().Pole(new(0, -1, 0), new(0, 1, 0), .5f),
            _ => new Shape().Ball(1),
        };
        for (int i = 0; i < shape.Corners.Count; i += 3)
        {
            Vertex a = shape.Vertices[(int)shape.Corners[i]],
                b = shape.Vertices[(int)shape.Corners[i + 1]],
                c = shape.Vertices[(int)shape.Corners[i + 2]];
            var normal = Vector3.Cross(b.Place - a.Place, c.Place - a.Place);
            // At the poles of a ball two corners of a triangle coincide.
            Assert.True(normal.Length() < 1e-5f || Vector3.Dot(normal, a.Normal + b.Normal + c.Normal) > 0);
        }
    }

    [AvaloniaFact]
    public void WithoutOpenGlTheSceneIsShownFromAboveAtOnceAndGoesOn()
    {
        using var window = new TestWindow();
        var stage = window.Stage;
        var scene = new StadiumScene(SampleClubs.League[0], SampleClubs.League[1]);
        stage.Scene.Show(scene);
        Assert.NotNull(stage.Scene.WhyFlat);
        Assert.False(stage.Backdrop.IsVisible);
        double before = scene.Time;
        Routines.Current.Frame(.1);
        Assert.Equal(before + .1, scene.Time, 3);

        stage.Scene.IsPlaying = false;
        Routines.Current.Frame(.1);
        stage.Scene.Hide();
        Routines.Current.Frame(.1);
        Assert.Equal(before + .1, scene.Time, 3);
        Assert.True(stage.Backdrop.IsVisible);
    }

    private static Vector3 OnPicture(Camera camera, Vector3 place)
    {
        var point = Vector4.Transform(place, camera.Matrix(16 / 9f));
        return new Vector3(point.X, point.Y, point.Z) / point.W;
    }

    private static bool Clockwise(Vector3 a, Vector3 b, Vector3 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X) < 0;
}
