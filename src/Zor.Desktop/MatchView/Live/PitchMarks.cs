/*
 * Builds two sets of small boxes once, from the match's dimensions, and afterwards only shows,
 * hides or moves them. Both start hidden; ShowGoals and Circle each reveal one set, and Hide
 * removes both.
 */
using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>
/// For developers: marks the points by which the engine knows the goals and the pitch, and draws a ring round a chosen place.
/// </summary>
sealed class PitchMarks
{
    private const int OnRing = 32;
    private const float RingRadius = 5,
        HalfGrid = 10;

    private static readonly Vector3 Yellow = new(1, 1, 0),
        Green = new(.2f, 1, 0),
        Ochre = new(.8f, .8f, 0);

    private readonly SceneModel goals,
        ring;

    public PitchMarks(cMatch match)
    {
        var dot = new Shape().Box(new(-.07f), new(.07f));
        var places = match.soccerEngine.places;
        float crossbar = match.seSetup.dimensions.goal.vz;
        // Each post yields two marks, one at its own point and one above it at the height of the
        // crossbar. The default at the end marks the origin.
        v3d[] posts = [.. places.frontPost, .. places.backPost];
        List<v3d> points =
        [
            .. posts,
            .. places.bottomCorner,
            .. places.topCorner,
            .. posts.Select(post => new v3d(post.vx, post.vy, crossbar)),
            default,
        ];
        // An upright grid in steps of 1: 21 columns by 6 heights make 126 marks. Its height
        // follows RingRadius, so a change to the ring alters it too.
        for (float x = -HalfGrid; x <= HalfGrid; x++)
        for (float z = 0; z <= RingRadius; z++)
            points.Add(new v3d(x, 0, z));
        goals = new(dot, [.. points.Select(point => Mark(point.ToScene(), Yellow))]);
        // The ring lies round the origin, with a mark in its centre and one every 11.25 degrees,
        // so Circle only has to translate the whole model.
        ring = new(
            dot,
            [
                Mark(default, Ochre),
                .. Enumerable
                    .Range(0, OnRing)
                    .Select(i => MathF.SinCos(i * MathF.Tau / OnRing))
                    .Select(way => Mark(new Vector3(way.Cos, 0, way.Sin) * RingRadius, Green)),
            ]
        );
        Hide();
    }

    public IEnumerable<SceneModel> Models => [goals, ring];

    public void Hide() => goals.IsShown = ring.IsShown = false;

    public void ShowGoals() => goals.IsShown = true;

    public void Circle(Vector3 place) => (ring.IsShown, ring.Place) = (true, Matrix4x4.CreateTranslation(place));

    private static Copy Mark(Vector3 place, Vector3 colour) => Copy.Of(colour, 1) with { Place = place };
}
