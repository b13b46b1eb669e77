using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>
/// A person on the pitch who does not play, such as the referee. He goes where he has to be, looks at what concerns him, and signals with
/// one hand.
/// </summary>
sealed class Official
{
    private const float Fastest = 7.2f,
        Jump = 1.5f,
        PutThere = 20,
        FirstStep = 1.2f,
        Running = 2.4f,
        Turning = 5,
        Raising = 9,
        Close = .15f;

    private static readonly Move Standing = Moves.Get("idle1"),
        Kneeling = Moves.Get("kneel");

    private Damped place;
    private Vector3 due;
    private Posture stance,
        signal;
    private float heading,
        time,
        raised,
        down;
    private bool isNew = true;

    public Official(Outfit outfit, FaceRecipe face) => Figure = new(new ManSheet(outfit, face, LongSleeves: outfit.HasTrousers), 1.85f);

    public Footballer Figure { get; }

    public Vector3 Place => place.Value;

    public bool IsShown => Figure.Model.IsShown;

    /// <summary>The hand that he signals with.</summary>
    public Bone Hand { get; private set; } = Bone.HandRight;

    /// <summary>The direction that he faces, in radians.</summary>
    public float Heading => heading;

    /// <summary>Where the ball is when he carries it under his arm.</summary>
    public Vector3 Carried => Vector3.Transform(new(-.1f, -.19f, .1f), Figure.PlaceOf(Bone.HandRight));

    public void Hide() => (Figure.Model.IsShown, isNew) = (false, true);

    /// <param name="focus">What he looks at while he stands.</param>
    /// <param name="gesture">What he shows with his hand; null for nothing.</param>
    /// <param name="stares">Whether he also looks there while he runs.</param>
    /// <param name="hurries">Whether he is always where the match puts him, however fast that is.</param>
    /// <param name="way">The direction in which he points. He uses the hand on that side.</param>
    public void Advance(
        Vector3 wanted,
        in MatchMoment now,
        Vector3 focus,
        Move? gesture = null,
        float share = 0,
        Vector3 way = default,
        bool kneels = false,
        bool stares = false,
        bool hurries = false
    )
    {
        Figure.Model.IsShown = true;
        // After a replay or a skipped stretch, he is put where he has to be at once.
        float passed = now.Time - time;
        time = now.Time;
        if (isNew || passed is < 0 or > Jump || Vector3.Distance(wanted, due) > PutThere * passed + Close)
            place.Jump(wanted);
        due = wanted;
        var before = place.Value;
        var left = wanted - before;
        if (hurries)
            place.Ease(wanted, Close, passed);
        // He makes no step for small corrections of his place.
        else if (left.Length() > FirstStep)
            place.Ease(before + left * MathF.Min(1, Fastest * .9f / left.Length()), .9f, passed);
        else
            place.Ease(before, .9f, passed);
        var step = place.Value - before;
        float speed = passed > .0001f ? step.Length() / passed : 0;
        float looks =
            Ceremony.IsStanding(now) ? Ceremony.Heading
            : speed > Running && !stares ? MathF.Atan2(step.X, step.Z)
            : MathF.Atan2(focus.X - before.X, focus.Z - before.Z);
        heading += MathF.IEEERemainder(looks - heading, MathF.Tau) * (isNew ? 1 : 1 - MathF.Exp(-now.Seconds * Turning));
        isNew = false;
        var (sin, cos) = MathF.SinCos(heading);
        var ahead = passed > .0001f ? new Vector2(step.X * cos - step.Z * sin, step.X * sin + step.Z * cos) / passed : Vector2.Zero;
        Figure.Gait.Advance(ahead, passed > 0 ? MathF.Min(passed, .2f) : 0);
        stance = Standing.At(now.Time / Standing.Seconds % 1);
        Figure.Gait.Apply(ref stance, ahead);
        down += ((kneels && speed < 1 ? 1 : 0) - down) * (1 - MathF.Exp(-now.Seconds * Turning));
        if (down > .01f)
            stance.Blend(Kneeling.At(now.Time / Kneeling.Seconds % 1), down);
        Signal(gesture, share, way, now.Seconds);
        Figure.Stand(place.Value, heading, stance);
    }

    private void Signal(Move? gesture, float share, Vector3 way, float seconds)
    {
        float change = 1 - MathF.Exp(-seconds * Raising);
        raised += ((gesture == null ? 0 : 1) - raised) * change;
        if (gesture != null)
        {
            var wanted = gesture.At(share);
            if (way != default)
            {
                var right = Figure.PlaceOf(Bone.HandRight).Translation - Figure.PlaceOf(Bone.HandLeft).Translation;
                Hand = Vector3.Dot(right, way) >= 0 ? Bone.HandRight : Bone.HandLeft;
            }
            else
                Hand = Bone.HandRight;
            signal.Blend(Hand == Bone.HandLeft ? wanted.Mirrored() : wanted, raised < .05f ? 1 : change);
        }
        if (raised < .01f)
            return;
        int side = Hand - Bone.HandRight;
        foreach (var joint in (ReadOnlySpan<Joint>)[Joint.ArmR + side, Joint.OutR + side, Joint.ElbowR + side])
            stance.Blend(signal, raised, joint, joint);
    }
}
