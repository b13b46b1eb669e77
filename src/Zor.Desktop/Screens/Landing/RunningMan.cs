/*
 * Builds a jointed figure in metres, with Y up, and paints it through the camera as flat rounded
 * shapes. Paint first places hip and legs from Phase and Stride, sets the lower foot on the grass,
 * and only then derives chest and head from the corrected hip. Its local functions share these
 * joints, the scale at the hip and the choice of the near side. They paint from the far side to
 * the near one, since nothing but the order of drawing hides one limb behind another.
 */
using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A player in full run, seen from the touchline.</summary>
/// <param name="Turn">Where he runs, in radians from the right-hand goal.</param>
/// <param name="Phase">The moment of his stride.</param>
/// <param name="Stride">The length of his stride, from 0 for standing to 1 for sprinting.</param>
sealed record RunningMan(int Number, float X, float Z, float Turn, float Phase, float Stride, string Skin, string Hair)
{
    static readonly SKColor Shadow = new(3, 18, 10, 38),
        Boots = Shade.Of("#E8F24A"),
        Depth = Shade.Of("#04120B");

    public void Paint(Sketch sketch, TouchlineCamera camera, Strip strip)
    {
        // At Turn 0 he runs towards positive X and side points to positive Z, towards the camera;
        // a negative front.Z means that he runs away from it.
        Vector3 front = new(MathF.Cos(Turn), 0, MathF.Sin(Turn)),
            side = new(-front.Z, 0, front.X);
        Vector3 From(Vector3 start, float ahead, float across, float up) => start + front * ahead + side * across + Vector3.UnitY * up;

        var hip = new Vector3(X, .93f - Stride * .05f, Z);
        var legs = new Leg[2];
        for (var k = 0; k < 2; k++)
        {
            // The angle of the thigh in radians, where 0 hangs straight down and more swings
            // ahead. Adding half a turn for the second leg makes the two swing in opposite
            // directions.
            var lift = MathF.Sin(Phase + k * MathF.PI) * Stride;
            // The knee bends most while the thigh comes forward, and never less than .1. At Phase
            // 0 and Stride 1 the first leg gets 1.45, while the second would get -.35 and is held
            // at .1.
            var bend = Math.Max(.1f, (MathF.Cos(Phase + k * MathF.PI) * .9f + .55f) * Stride);
            var top = From(hip, 0, k == 0 ? -.11f : .11f, 0);
            var knee = From(top, MathF.Sin(lift) * .45f, 0, -MathF.Cos(lift) * .45f);
            // Taking the bend from the thigh's angle folds the shin backwards.
            var foot = From(knee, MathF.Sin(lift - bend) * .46f, 0, -MathF.Cos(lift - bend) * .46f);
            legs[k] = new Leg(top, knee, foot, From(foot, .2f, 0, .02f));
        }
        // Moves the whole body so that the lower foot stands on the grass.
        var drop = new Vector3(0, Math.Min(legs[0].Foot.Y, legs[1].Foot.Y) - .06f, 0);
        // Hip and legs move by the same amount, so they stay joined. At Stride 0 the foot comes
        // out at about .022, so drop is about -.038 and the hip rises from .93 to about .968, with
        // the foot at .06.
        hip -= drop;
        for (var k = 0; k < 2; k++)
            legs[k] = new Leg(legs[k].Top - drop, legs[k].Knee - drop, legs[k].Foot - drop, legs[k].Toe - drop);

        // One scale, in pixels for a metre, serves the thickness of the whole figure; only the
        // positions of the joints get perspective of their own.
        var size = camera.Project(hip).Scale;
        var lean = .12f + Stride * .14f;
        Vector3 chest = From(hip, lean, 0, .5f),
            head = From(chest, lean * .5f, 0, .34f);
        var skin = Shade.Of(Skin);
        // Index 1 is the side towards which side points, and that is nearer to the camera when
        // front.X is positive.
        var near = front.X >= 0 ? 1 : 0;

        // One shadow for each of the four floodlights.
        foreach (var (dx, dz) in (ReadOnlySpan<(float, float)>)[(1.25f, .45f), (-1.2f, .5f), (.95f, -.4f), (-.9f, -.45f)])
        {
            var (ax, ay, _) = camera.Project(new Vector3(X, 0, Z));
            var (bx, by, _) = camera.Project(new Vector3(X + dx, 0, Z + dz));
            using var line = new SKPath();
            line.MoveTo(ax, ay);
            line.LineTo(bx, by);
            // The colour is mostly transparent, so the grass is darkest at his feet, where the
            // four lines overlap.
            sketch.Stroke(line, Shadow, size * .24f);
        }

        Arm(1 - near);
        Lower(1 - near);
        Lower(near);
        Body();
        Arm(near);
        Limb(From(chest, .03f, 0, .12f), head, .12f, Shade.Mix(skin, Shade.Of("#2B0A18"), .3), .12f);
        Head();

        void Lower(int k)
        {
            var leg = legs[k];
            var far = k == near ? 0 : .22;
            // Drawn from back to front: leg, shorts, sock and boot.
            Limb(leg.Top, leg.Knee, .2f, Shade.Mix(skin, Depth, far), .15f);
            // The shorts are wider than the thigh and end at .68 of its length, which leaves skin
            // above the knee.
            Limb(leg.Top, Vector3.Lerp(leg.Top, leg.Knee, .68f), .25f, Shade.Mix(strip.Shorts, Depth, far), .235f);
            Limb(leg.Knee, leg.Foot, .145f, Shade.Mix(strip.Socks, Depth, far), .1f);
            Limb(leg.Foot, leg.Toe, .1f, Shade.Mix(Boots, Depth, far), .08f);
        }

        void Arm(int k)
        {
            // The minus sign swings each arm against the leg of the same side.
            var swing = -MathF.Sin(Phase + k * MathF.PI) * Stride * .9f;
            var shoulder = From(chest, 0, k == 0 ? -.21f : .21f, .1f);
            var elbow = From(shoulder, MathF.Sin(swing) * .28f, k == 0 ? -.09f : .09f, -MathF.Cos(swing) * .28f);
            // The forearm stays 1.1 radians, about 63 degrees, ahead of the upper arm.
            var hand = From(elbow, MathF.Sin(swing + 1.1f) * .26f, 0, -MathF.Cos(swing + 1.1f) * .26f);
            var far = k == near ? 0 : .22;
            Limb(elbow, hand, .085f, Shade.Mix(skin, Depth, far), .065f);
            Limb(shoulder, elbow, .13f, Shade.Mix(strip.Sleeves, Depth, far), .125f);
        }

        void Body()
        {
            Limb(From(chest, 0, 0, .02f), From(hip, 0, 0, .06f), .4f, strip.Shirt, .33f);
            if (strip.Stripes is { } stripe)
            {
                foreach (var offset in (ReadOnlySpan<float>)[-.09f, .09f])
                    Limb(From(chest, -.01f, offset, .1f), From(hip, 0, offset * .9f, .04f), .075f, stripe, .07f);
            }
            Vector3 upper = From(chest, 0, 0, .02f),
                lower = From(hip, 0, 0, .08f);
            // Light and shade are moved along the world's X, not along side, so the light stays at
            // the left of the picture whichever way he runs.
            Limb(upper + new Vector3(-.1f, .03f, 0), lower + new Vector3(-.09f, 0, 0), .11f, SKColors.White.WithAlpha(41), .1f);
            Limb(upper + new Vector3(.13f, 0, 0), lower + new Vector3(.11f, 0, 0), .12f, SKColors.Black.WithAlpha(51), .1f);
            // The number is on his back, so it is left out unless he is clearly turned away: a
            // Turn of -.4 gives about -.39 and shows it.
            if (front.Z >= -.35f)
                return;
            var (ax, ay, _) = camera.Project(From(chest, 0, 0, .08f));
            var (bx, by, _) = camera.Project(hip);
            sketch.Centred(
                Number.ToString(),
                (ax + bx) / 2,
                ay * .6f + by * .4f + size * .11f,
                size * .3f,
                800,
                strip.Stripes is null ? Shade.InkOn(strip.Shirt) : SKColors.White
            );
        }

        void Head()
        {
            var (x, y, _) = camera.Project(head);
            var away = front.Z < -.3f;
            Oval(x, y - size * .02f, .105f, .135f, skin);
            // From behind, the hair covers nearly the whole head; otherwise it sits higher and is
            // less tall, so that the face stays free.
            Oval(x - front.X * .03f * size, y - size * (away ? .03f : .075f), .112f, away ? .13f : .085f, Shade.Of(Hair));
        }

        void Oval(float x, float y, float width, float height, SKColor colour)
        {
            using var brush = new SKPaint { IsAntialias = true, Color = colour };
            // DrawOval takes radii, so these sizes are half widths in metres, unlike the full
            // widths that Limb halves.
            sketch.Canvas.DrawOval(x, y, width * size, height * size, brush);
        }

        void Limb(Vector3 from, Vector3 to, float width, SKColor colour, float endWidth)
        {
            var (ax, ay, _) = camera.Project(from);
            var (bx, by, _) = camera.Project(to);
            using var outline = Capsule(new(ax, ay), width * size / 2, new(bx, by), endWidth * size / 2);
            sketch.Fill(outline, colour);
        }
    }

    /// <summary>A limb with round ends, thicker at one than at the other.</summary>
    static SKPath Capsule(Vector2 a, float radiusA, Vector2 b, float radiusB)
    {
        var along = b - a;
        // When both ends fall on one point, 1 stands in for the length and prevents a division by
        // zero.
        var length = along.Length() is var l and > 0 ? l : 1;
        var normal = new Vector2(-along.Y, along.X) / length;
        var angle = MathF.Atan2(normal.Y, normal.X) * 180 / MathF.PI;
        var path = new SKPath();
        path.MoveTo(a.X + normal.X * radiusA, a.Y + normal.Y * radiusA);
        // Each arc goes half round its own end, and ArcTo adds the straight side that leads to it.
        // The caller must dispose the path.
        path.ArcTo(new SKRect(b.X - radiusB, b.Y - radiusB, b.X + radiusB, b.Y + radiusB), angle, -180, false);
        path.ArcTo(new SKRect(a.X - radiusA, a.Y - radiusA, a.X + radiusA, a.Y + radiusA), angle + 180, -180, false);
        path.Close();
        return path;
    }

    /// <summary>
    /// Joints in metres; Foot is the end of the shin, from which the boot runs to Toe.
    /// </summary>
    readonly record struct Leg(Vector3 Top, Vector3 Knee, Vector3 Foot, Vector3 Toe);

    /// <summary>What a team wears.</summary>
    public sealed record Strip(SKColor Shirt, SKColor Sleeves, SKColor Shorts, SKColor Socks, SKColor? Stripes = null);
}
