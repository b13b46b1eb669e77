using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>What stands on the pitch and round it: grass, goals, corner flags and boards.</summary>
static class Furniture
{
    private const float GoalLine = 52,
        Touchline = 39,
        PostWidth = 3.66f,
        BarHeight = 2.44f,
        NetDepth = 1.8f,
        PostRadius = .06f;

    /// <summary>Where the boards stand that the ball bounces off: at both ends, at the far side and at the near side.</summary>
    private const float EndBoards = 55.7f,
        FarBoards = 47.3f,
        NearBoards = -42.7f,
        BoardHeight = 1.05f,
        BoardLength = 13;

    private const int NetHoles = 8;

    /// <summary>How light the grass is round the mown pitch, where 0 is dark and 1 is light.</summary>
    private const float Unmown = -.35f;

    /// <param name="mowing">The pattern of the grass.</param>
    /// <param name="boards">The boards round the pitch, so that the caller can change what they show.</param>
    /// <param name="guest">On neutral ground, the club whose colours the flags of the eastern half have; otherwise null.</param>
    /// <param name="sheet">The picture on the boards; null for the game's own sponsors.</param>
    public static IEnumerable<SceneModel> Create(
        ClubLook home,
        int mowing,
        out SceneModel boards,
        ClubLook? guest = null,
        BoardSheet? sheet = null
    )
    {
        boards = Boards(sheet ?? new([]), out var backs);
        return [boards, backs, Grass(mowing), .. Create(home, guest ?? home)];
    }

    // The light parts of the grass come first and lie a little higher, so that the graphics card never paints the dark ones over them.
    public static SceneModel Grass(int mowing)
    {
        const float above = .012f,
            x = MowingPattern.HalfLength,
            z = MowingPattern.HalfWidth;
        var pitch = new Shape();
        foreach (var part in MowingPattern.Of(mowing))
            pitch.Ground(part, above, Vector2.One);
        pitch.Ground([new(-x, -z), new(-x, z), new(x, z), new(x, -z)], 0);
        var round = new Vector2(Unmown);
        pitch
            .Ground([new(-62, z), new(-62, 54), new(62, 54), new(62, z)], 0, round)
            .Ground([new(-62, -48), new(-62, -z), new(62, -z), new(62, -48)], 0, round)
            .Ground([new(-62, -z), new(-62, z), new(-x, z), new(-x, -z)], 0, round)
            .Ground([new(x, -z), new(x, z), new(62, z), new(62, -z)], 0, round);
        return new SceneModel(pitch) { Look = Look.Grass, Surface = new Surface(Noise) };
    }

    private static IEnumerable<SceneModel> Create(ClubLook west, ClubLook east)
    {
        yield return new SceneModel(Frame(), Copy.Of(new(1.02f))) { CastsShadow = true };
        var net = new Surface(Mesh);
        yield return new SceneModel(Net(), Copy.Of(new(.95f), .4f)) { Look = Look.Clear, Surface = net };
        var pole = new Shape().Pole(default, new(0, 1.5f, 0), .025f);
        var flag = new Shape().Sheet(new(0, 1.1f, 0), new(.42f, 0, .1f), new(0, .36f, 0), Vector2.One);
        var corners =
            from x in (float[])[-GoalLine, GoalLine]
            from z in (float[])[-Touchline, Touchline]
            select Copy.Plain with
            {
                Place = new(x, 0, z),
            };
        yield return new SceneModel(pole, [.. corners]) { CastsShadow = true };
        yield return new SceneModel(
            flag,
            [.. corners.Select(copy => copy with { Colour = Shade.Of((copy.Place.X < 0 ? east : west).Colour1).ToVector() })]
        )
        {
            CastsShadow = true,
        };
    }

    // The boards face inwards, so that their texts can be read from the pitch.
    private static SceneModel Boards(BoardSheet sheet, out SceneModel backs)
    {
        Shape boards = new(),
            behind = new();
        // The gap between these two is the way to the tunnel.
        Line(new(-EndBoards, 0, FarBoards), new(-Tunnel.HalfWidth, 0, FarBoards), 0);
        Line(new(Tunnel.HalfWidth, 0, FarBoards), new(EndBoards, 0, FarBoards), 0);
        Line(new(EndBoards, 0, FarBoards), new(EndBoards, 0, NearBoards), 1);
        Line(new(EndBoards, 0, NearBoards), new(-EndBoards, 0, NearBoards), 2);
        Line(new(-EndBoards, 0, NearBoards), new(-EndBoards, 0, FarBoards), 3);
        backs = new SceneModel(behind, Copy.Of(new(.11f, .14f, .17f)));
        return new SceneModel(boards, Copy.Of(new(.94f), .8f)) { Surface = sheet.Print(), CastsShadow = true };

        void Line(Vector3 from, Vector3 to, int side)
        {
            int count = (int)MathF.Round(Vector3.Distance(from, to) / BoardLength);
            Vector3 step = (to - from) / count,
                up = new(0, BoardHeight, 0);
            for (int i = 0; i < count; i++)
            {
                var left = from + step * i;
                boards.Quad(left, left + up, left + up + step, left + step, sheet.LeastOf(side, i), sheet.MostOf(side, i));
                behind.Quad(left + step, left + up + step, left + up, left);
            }
        }
    }

    private static Shape Frame()
    {
        var frame = new Shape();
        foreach (float end in (ReadOnlySpan<float>)[-1, 1])
        {
            Vector3 near = new(end * (GoalLine + PostRadius), 0, -PostWidth - PostRadius),
                far = near with { Z = -near.Z },
                up = new(0, BarHeight + PostRadius, 0);
            frame.Pole(near, near + up, PostRadius).Pole(far, far + up, PostRadius).Pole(near + up, far + up, PostRadius);
            foreach (var post in (ReadOnlySpan<Vector3>)[near, far])
                frame.Pole(post + up, post + new Vector3(end * NetDepth, 0, 0), .02f, 5);
        }
        return frame;
    }

    private static Shape Net()
    {
        var net = new Shape();
        foreach (float end in (ReadOnlySpan<float>)[-1, 1])
        {
            float x = end * GoalLine,
                back = x + end * NetDepth,
                top = x + end * .7f;
            Vector3 across = new(0, 0, PostWidth * 2);
            var holes = new Vector2(PostWidth * 2, BarHeight);
            net.Sheet(new(top, BarHeight, -PostWidth), across, new(x - top, 0, 0), new(holes.X, .7f));
            net.Sheet(new(back, 0, -PostWidth), across, new(top - back, BarHeight, 0), holes);
            // The side of the net, whose back slopes down to the ground.
            foreach (float side in (ReadOnlySpan<float>)[-PostWidth, PostWidth])
            {
                Vector3 foot = new(x, 0, side),
                    head = new(x, BarHeight, side),
                    behind = new(top, BarHeight, side),
                    end_ = new(back, 0, side);
                net.Cut(foot, head, behind, end_).Cut(end_, behind, head, foot);
            }
        }
        return net;
    }

    // The picture for a square metre of net.
    private static SKBitmap Mesh()
    {
        const int size = 256;
        var pixels = new SKBitmap(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(pixels);
        canvas.Clear(SKColors.Transparent);
        var sketch = new Sketch(canvas);
        for (int i = 0; i < NetHoles; i++)
        {
            float at = (i + .5f) * size / NetHoles;
            sketch.Stroke(FormattableString.Invariant($"M{at} -9V{size + 9}M-9 {at}H{size + 9}"), SKColors.White, 4, .6);
        }
        return pixels;
    }

    private static SKBitmap Noise()
    {
        const int size = 256;
        var random = new Picks(3);
        var pixels = new SKColor[size * size];
        for (int i = 0; i < pixels.Length; i++)
        {
            byte grey = (byte)random.Below(256);
            pixels[i] = new SKColor(grey, grey, grey);
        }
        // All at once: setting the pixels one by one takes so long that the window stands still.
        return new SKBitmap(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Premul)) { Pixels = pixels };
    }
}
