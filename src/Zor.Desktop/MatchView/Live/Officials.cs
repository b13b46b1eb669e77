using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>The referee and his two assistants as they are seen. They are where the match has them, and show what was decided.</summary>
sealed class Officials
{
    private const float Fastest = 7.2f,
        Jump = 1.5f;

    private static readonly Move Standing = Moves.Get("idle1"),
        Card = Moves.Get("card"),
        Warning = Moves.Get("warning"),
        Whistle = Moves.Get("whistle"),
        Point = Moves.Get("point"),
        FlagUp = Moves.Get("flagUp"),
        FlagDown = Moves.Get("flagDown");

    private static readonly Vector3 Yellow = new(1, .92f, .016f),
        Red = new(1, .05f, .04f);

    private readonly Person referee;
    private readonly Person[] linesmen;
    private readonly SceneModel yellowCard,
        redCard;
    private readonly SceneModel[] flags;

    public Officials(FixtureKitHelper kits)
    {
        referee = new(Outfit.Of(kits, PitchPlayerType.REFEREE), skin: 1);
        var lines = Outfit.Of(kits, PitchPlayerType.LINESMAN);
        linesmen = [new(lines, skin: 4), new(lines, skin: 1)];
        var card = new Shape().Sheet(new(-.06f, -.42f, 0), new(.12f, 0, 0), new(0, .16f, 0), Vector2.One);
        (yellowCard, redCard) = (new(card, Copy.Of(Yellow, .5f)), new(card, Copy.Of(Red, .5f)));
        var flag = new Shape()
            .Pole(new(0, -.3f, 0), new(0, -.95f, 0), .012f, 4)
            .Sheet(new(0, -.93f, 0), new(0, 0, .4f), new(0, .34f, 0), Vector2.One);
        flags = [new(flag, Copy.Of(new(1, .3f, .1f), .2f)), new(flag, Copy.Of(new(1, .85f, .1f), .2f))];
    }

    public IEnumerable<SceneModel> Models =>
        [referee.Figure.Model, .. linesmen.Select(man => man.Figure.Model), yellowCard, redCard, .. flags];

    public Vector3 Referee => referee.Place;

    public void Advance(in MatchMoment now)
    {
        MoveReferee(now);
        for (int side = 0; side < linesmen.Length; side++)
            MoveLinesman(side, now);
    }

    private void MoveReferee(in MatchMoment now)
    {
        var state = now.State;
        var info = state.engineStateInfo;
        yellowCard.IsShown = redCard.IsShown = false;
        Move? gesture = null;
        float share = 0;
        var wanted = PlaceOf(now.Match.referee, now);
        if (now.IsCard)
        {
            if (state.engineState is engineStates.YELLOW_CARD or engineStates.RED_CARD or engineStates.SECOND_YELLOW_CARD)
            {
                (gesture, share) = (Card, now.Age / Card.Seconds);
                bool isRed =
                    state.engineState == engineStates.RED_CARD || state.engineState == engineStates.SECOND_YELLOW_CARD && share > .55f;
                (isRed ? redCard : yellowCard).IsShown = share is > .1f and < .95f;
            }
            else if (state.engineState == engineStates.NO_CARD && info?.refState == (int)refStates.WARNING)
                (gesture, share) = (Warning, now.Age / Warning.Seconds);
        }
        else if (state.action == actions.FOUL || state.engineState is >= engineStates.FIRST_HALF_END and <= engineStates.ET_SECOND_HALF_END)
            (gesture, share) = (Whistle, now.Age / Whistle.Seconds);
        else if (state.engineState == engineStates.FREE_KICK_PREPARE)
            (gesture, share) = (Point, now.Age / Point.Seconds);
        referee.Advance(Ceremony.IsStanding(now) ? Ceremony.PlaceOf(0) : wanted, now, gesture, share);
        yellowCard.Place = redCard.Place = referee.Figure.PlaceOf(Bone.HandRight);
    }

    private static Vector3 PlaceOf(cOfficial official, in MatchMoment now) => official.newRun.positionAbs(now.Time).ToScene();

    private void MoveLinesman(int side, in MatchMoment now)
    {
        float half = side == 0 ? 1 : -1;
        bool isOffside =
            now.State.engineState is engineStates.FREE_KICK_PREPARE or engineStates.FREE_KICK
            && now.State.action != actions.FOUL
            && now.State.prevAction != actions.FOUL
            && now.State.engineStateInfo?.fouledNum == null
            && now.Ball.X * half > 0;
        var linesman = linesmen[side];
        linesman.Advance(
            Ceremony.IsStanding(now) ? Ceremony.PlaceOf(side + 1) : PlaceOf(now.Match.linesmen[1 - side], now),
            now,
            isOffside && now.Age < FlagUp.Seconds ? FlagUp : FlagDown,
            isOffside ? now.Age / FlagUp.Seconds : 0
        );
        flags[side].Place = linesman.Figure.PlaceOf(Bone.HandRight);
    }

    private sealed class Person
    {
        private Damped place;
        private Posture stance;
        private float heading,
            time;
        private bool isNew = true;

        public Person(Outfit outfit, byte skin) =>
            Figure = new(
                new ManSheet(outfit, new FaceRecipe(skin * 31, 38, skin, HairColour: 2, Hair: 1, Beard: 1), LongSleeves: skin == 4),
                1.85f
            );

        public Footballer Figure { get; }

        public Vector3 Place => place.Value;

        public void Advance(Vector3 wanted, in MatchMoment now, Move? gesture, float share)
        {
            // Replays and skipped stretches put him where he has to be.
            float passed = now.Time - time;
            time = now.Time;
            if (isNew || passed is < 0 or > Jump)
                place.Jump(wanted);
            isNew = false;
            var before = place.Value;
            var way = wanted - before;
            // Small corrections are not worth a step.
            if (way.Length() > 1.2f)
                place.Ease(before + way * MathF.Min(1, Fastest * .9f / way.Length()), .9f, passed);
            else
                place.Ease(before, .9f, passed);
            var step = place.Value - before;
            float speed = passed > .0001f ? step.Length() / passed : 0;
            float looks =
                Ceremony.IsStanding(now) ? Ceremony.Heading
                : speed > 2.4f ? MathF.Atan2(step.X, step.Z)
                : MathF.Atan2(now.Ball.X - before.X, now.Ball.Z - before.Z);
            heading += MathF.IEEERemainder(looks - heading, MathF.Tau) * (1 - MathF.Exp(-now.Seconds * 5));
            var (sin, cos) = MathF.SinCos(heading);
            var ahead = passed > .0001f ? new Vector2(step.X * cos - step.Z * sin, step.X * sin + step.Z * cos) / passed : Vector2.Zero;
            Figure.Gait.Advance(ahead, passed > 0 ? MathF.Min(passed, .2f) : 0);
            stance = Standing.At(now.Time / Standing.Seconds % 1);
            Figure.Gait.Apply(ref stance, ahead);
            if (gesture != null && share < 1)
            {
                float weight = gesture.Loops ? 1 : Math.Clamp(MathF.Min(share, 1 - share) * 10, 0, 1);
                stance.Blend(gesture.At(share), weight, Joint.ArmR, Joint.ArmR);
                stance.Blend(gesture.At(share), weight, Joint.OutR, Joint.OutR);
                stance.Blend(gesture.At(share), weight, Joint.ElbowR, Joint.ElbowR);
            }
            Figure.Stand(place.Value, heading, stance);
        }
    }
}
