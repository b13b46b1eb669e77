using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>Somebody on the pitch who does not play: he goes where he has to be, looks at what concerns him, and signals with one hand.</summary>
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

    /// <summary>Where his eyes are, as an angle round him.</summary>
    public float Heading => heading;

    /// <summary>Where a ball is that he carries under his arm.</summary>
    public Vector3 Carried => Vector3.Transform(new(-.1f, -.19f, .1f), Figure.PlaceOf(Bone.HandRight));

    public void Hide() => (Figure.Model.IsShown, isNew) = (false, true);

    /// <param name="focus">What he looks at while he stands.</param>
    /// <param name="gesture">What his hand shows; nothing leaves it to his legs.</param>
    /// <param name="stares">He looks there while he runs, too.</param>
    /// <param name="hurries">He is wherever the match has him, however fast that is.</param>
    /// <param name="way">The direction in which he shows; he takes the hand on that side.</param>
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
        // Replays and skipped stretches put him where he has to be.
        float passed = now.Time - time;
        time = now.Time;
        if (isNew || passed is < 0 or > Jump || Vector3.Distance(wanted, due) > PutThere * passed + Close)
            place.Jump(wanted);
        due = wanted;
        var before = place.Value;
        var left = wanted - before;
        if (hurries)
            place.Ease(wanted, Close, passed);
        // Small corrections are not worth a step.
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
