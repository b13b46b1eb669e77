using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// A room high in the stand with three managers, each at his own work. The one whom the user chooses shows his skill, and the camera moves
/// up to him.
/// </summary>
public sealed class ManagersOffice : Scene
{
    private const float Ease = .5f,
        Angle = 30,
        Apart = 1.75f,
        Back = 2.4f,
        Side = 8,
        High = 3,
        Blending = 3,
        Juggle = .9f,
        Near = .8f,
        FacingUs = MathF.PI,
        FacingTheBoard = 1.2f;

    private static readonly ManagerType[] Types = [ManagerType.TrainingManager, ManagerType.TacticalManager, ManagerType.SuitManager];

    private static readonly (string Idle, string Action)[] Work = [("idle1", "knee"), ("idle2", "point"), ("idle1", "telephone")];

    private static readonly Vector3 FloorColour = new(.30f, .24f, .20f),
        DeskColour = new(.34f, .22f, .14f);

    /// <summary>
    /// The pictures at the back of the room. Each has its size in pixels, its lower left corner, and its width and height in the room.
    /// </summary>
    private static readonly (PictureRecipe Picture, int Wide, int High, Vector3 Corner, Vector3 Right, Vector3 Up, Copy Lit)[] Hung =
    [
        (new WindowSheet(), 1536, 288, new(-Side, 0, Back), new(Side * 2, 0, 0), new(0, High, 0), Copy.Of(new(.95f), .55f)),
        (new BoardSheetOfMoves(), 760, 480, new(-.95f, 1.05f, Back - .5f), new(1.9f, 0, 0), new(0, 1.2f, 0), Copy.Of(new(.9f), .2f)),
    ];

    private readonly Footballer[] men;
    private readonly Posture[] postures = new Posture[Types.Length];
    private readonly float[] headings = Array.ConvertAll(Types, _ => FacingUs);
    private readonly MatchBall ball = new();
    private readonly SceneModel phone = new(new Shape().Box(new(-.035f, -.075f, -.007f), new(.035f, .075f, .007f)), Copy.Of(new(.05f)));
    private Damped eye,
        aim;

    public ManagersOffice()
    {
        // Detailed clothes take a while to make and the window waits for them, so the men are made in parallel.
        men = [.. Types.AsParallel().AsOrdered().Select(type => new Footballer(new ClothesSheet(FaceOf(type)), isNear: true))];
        Models = [.. Room(), .. men.Select(man => man.Model), ball.Model, ball.Blot, phone];
        Lighting = LockerRoom.Light;
        var (from, to) = Places;
        eye.Jump(from);
        aim.Jump(to);
        Advance(0);
    }

    public override bool IsCloseUp => true;

    /// <summary>A picture of the room without the men. It is shown until they are made.</summary>
    public static PictureRecipe Empty { get; } = new EmptyOffice();

    public override PictureRecipe FirstLook => Empty;

    public override IReadOnlyList<SceneModel> Models { get; }

    /// <summary>The manager who shows his skill; null for none.</summary>
    public ManagerType? Acting { get; set; }

    /// <summary>The manager whom the camera has moved up to; null for none.</summary>
    public ManagerType? Watched { get; set; }

    /// <summary>The face of the manager, which the user then also meets on his pages.</summary>
    public static FaceRecipe FaceOf(ManagerType type) => Looks.User(ManagerCreationSaveData.Of(type));

    public override void Advance(double seconds)
    {
        base.Advance(seconds);
        var (from, to) = Places;
        eye.Travel(from, Ease, (float)seconds);
        aim.Travel(to, Ease, (float)seconds);
        Camera = new(eye.Value, aim.Value, Angle) { Near = .4f, Far = 60 };
        for (int i = 0; i < men.Length; i++)
        {
            var move = Moves.Get(Acting == Types[i] ? Work[i].Action : Work[i].Idle);
            float share =
                (float)(Time / (Types[i] == ManagerType.TrainingManager && Acting == Types[i] ? Juggle : move.Seconds) + i * .3) % 1;
            float change = seconds > 0 ? 1 - MathF.Exp(-(float)seconds * Blending * 4) : 1;
            postures[i].Blend(move.At(share), change);
            // The tactician points at his board, not at the user.
            float heading = Acting == Types[i] && Acting == ManagerType.TacticalManager ? FacingTheBoard : FacingUs;
            headings[i] += (heading - headings[i]) * change;
            men[i].Stand(PlaceOf(i), headings[i], postures[i]);
            // Once the camera is near a man, the next ones are hidden: his panel covers their place.
            men[i].Model.IsShown = Watched is not { } seen || i <= Array.IndexOf(Types, seen) || Vector3.Distance(eye.Value, from) > Near;
        }
        MoveThings();
    }

    public override void DrawFlat(PitchCanvas canvas) { }

    /// <summary>The manager nearest to a point of the picture, or null when none is near.</summary>
    /// <param name="across">From 0 at the left edge to 1 at the right.</param>
    public ManagerType? ManAt(double across, float aspect)
    {
        const double near = .12;
        var camera = Camera.Matrix(aspect);
        var (distance, type) = Types
            .Select((type, i) => (Math.Abs(SeenAt(Vector4.Transform(PlaceOf(i) + Vector3.UnitY, camera)) - across), type))
            .MinBy(man => man.Item1);
        return distance < near ? type : null;

        static double SeenAt(Vector4 at) => (at.X / at.W + 1) / 2;
    }

    private (Vector3 Eye, Vector3 Aim) Places
    {
        get
        {
            if (Watched is not { } type)
                return FromTheDoor;
            // The man stands at the left, and his panel at the right.
            float aside = PlaceOf(Array.IndexOf(Types, type)).X + .62f;
            return (new(aside, 1.5f, -3f), new(aside, 1.18f, 0));
        }
    }

    private static (Vector3 Eye, Vector3 Aim) FromTheDoor => (new(0, 1.5f, -6.2f), new(0, 1.0f, 0));

    private static Vector3 PlaceOf(int man) => new((man - 1) * Apart, 0, man == 1 ? .25f : 0);

    // The ball jumps from the coach's knee to his knee, and the phone lies in the hand of the man in the suit.
    private void MoveThings()
    {
        var coach = PlaceOf(0);
        if (Acting == ManagerType.TrainingManager)
        {
            float flight = (float)(Time / Juggle + .65) % 1;
            ball.Move(coach + new Vector3(-.1f, .82f + flight * (1 - flight) * 1.9f, -.42f));
        }
        else
            ball.Move(coach + new Vector3(-.32f, 0, -.25f));
        phone.IsShown = Acting == ManagerType.SuitManager;
        phone.Place = Matrix4x4.CreateTranslation(0, -.28f, .02f) * men[2].PlaceOf(Bone.HandRight);
    }

    private static IEnumerable<SceneModel> Room()
    {
        var floor = new Shape().Quad(new(-Side, 0, -7), new(-Side, 0, Back), new(Side, 0, Back), new(Side, 0, -7));
        yield return new SceneModel(floor, Copy.Of(FloorColour));
        foreach (var (picture, wide, high, corner, right, up, lit) in Hung)
            yield return new SceneModel(new Shape().Face(corner, right, up), lit) { Surface = new Surface(picture, wide, high) };
        yield return new SceneModel(Desk(), Copy.Of(DeskColour)) { CastsShadow = true };
    }

    private static Shape Desk() =>
        new Shape()
            .Box(new(2.55f, .72f, .3f), new(4.2f, .77f, 1.3f))
            .Box(new(2.65f, 0, .4f), new(2.75f, .72f, 1.2f))
            .Box(new(4, 0, .4f), new(4.1f, .72f, 1.2f));

    private sealed record EmptyOffice : PictureRecipe
    {
        public override void Draw(SKCanvas canvas, float width, float height)
        {
            var (eye, aim) = FromTheDoor;
            var room = new RoomSketch(canvas, new Camera(eye, aim, Angle) { Near = .4f }, width, height);
            canvas.Clear(RoomSketch.Lit(FloorColour, Vector3.UnitY));
            foreach (var (picture, wide, high, corner, right, up, _) in Hung)
                room.Hang(picture, wide, high, corner, right, up);
            room.Fill(Desk(), DeskColour);
        }
    }

    /// <summary>The stadium by night, seen through a wide window.</summary>
    private sealed record WindowSheet : PictureRecipe
    {
        public override void Draw(SKCanvas canvas, float width, float height)
        {
            canvas.Scale(width / 1536);
            var sketch = new Sketch(canvas);
            canvas.Clear(Shade.Of("#1B2226"));
            sketch.Fill("M0 46H1536V206H0Z", Shade.Of("#0B141B"));
            sketch.Fill("M0 84H1536V150H0Z", Shade.Of("#26323B"));
            var picks = new Picks(5);
            for (int i = 0; i < 1500; i++)
                sketch.Disc(
                    picks.Next() * 1536,
                    88 + picks.Next() * 58,
                    1.5,
                    Shade.Of(
                        i % 3 == 0 ? "#C9D3D8"
                        : i % 3 == 1 ? "#4D6FB5"
                        : "#8A4B4B"
                    ),
                    .55
                );
            sketch.Fill("M0 150H1536V206H0Z", Shade.Of("#2F7A48"));
            for (int x = 0; x < 1536; x += 128)
                sketch.Fill(FormattableString.Invariant($"M{x} 150h64v56h-64z"), Shade.Of("#38895A"), .6);
            for (int x = 96; x < 1536; x += 192)
                sketch.Disc(x, 60, 9, Shade.Of("#FFF6DA"), .95);
            for (int x = 0; x <= 1536; x += 192)
                sketch.Fill(FormattableString.Invariant($"M{x - 4} 46h8v160h-8z"), Shade.Of("#11181C"));
            sketch.Fill("M0 200H1536V212H0Z", Shade.Of("#39434A"));
        }
    }

    /// <summary>The tactician's board with a move that he has drawn on it.</summary>
    private sealed record BoardSheetOfMoves : PictureRecipe
    {
        public override void Draw(SKCanvas canvas, float width, float height)
        {
            canvas.Scale(width / 380);
            var sketch = new Sketch(canvas);
            canvas.Clear(Shade.Of("#2A6B45"));
            const string lines = "M14 14H366V226H14ZM190 14V226M14 74H70V166H14M366 74H310V166H366";
            sketch.Stroke(lines, Shade.Chalk, 3, .9);
            sketch.Ring(190, 120, 32, Shade.Chalk, 3, .9);
            foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(90, 60), (96, 180), (140, 120), (226, 70), (232, 176)])
                sketch.Disc(x, y, 9, Shade.Bib);
            sketch.Stroke("M102 62Q170 30 214 66M150 118Q210 110 226 160M240 70L300 104M292 92L302 105L286 108", Shade.Gold, 4);
        }
    }
}
