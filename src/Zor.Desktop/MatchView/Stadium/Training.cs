using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>The warm-up before the match: a few players keep a ball in the air between them.</summary>
sealed class Training
{
    private const float Run = 5.5f,
        Reach = .8f,
        High = .7f,
        Fast = 9f,
        Pause = 1.2f;

    private static readonly v3d[] Spots = [new(27f, 9f), new(35f, 1f), new(30f, -9f), new(19f, -8f), new(15f, 3f)];

    private static readonly Move Standing = Moves.Get("idle1"),
        Pass = Moves.Get("pass");

    private readonly Practice practice = new();
    private readonly MatchBall ball = new();
    private readonly (Footballer Figure, int Number)[] men;
    private readonly v3d[] places = [.. Spots];
    private float time,
        kickedAt;
    private int kicker,
        receiver = 1;
    private bool shoots;

    public Training(ClubLook club)
    {
        men = [.. Spots.Select((_, i) => (new Footballer(new ManSheet(Outfit.Of(club), new FaceRecipe(i + 3), i + 6)), i + 6))];
        Models = [ball.Model, .. men.Select(man => man.Figure.Model)];
        Kick(Spots[kicker]);
        Advance(0);
    }

    public IReadOnlyList<SceneModel> Models { get; }

    public v3d Ball => practice.Ball.getPositionAbs(time);

    public void Shoot() => shoots = true;

    public void Advance(double seconds)
    {
        time += (float)seconds;
        ball.Move(Ball.ToScene());
        for (int i = 0; i < men.Length; i++)
            Move(i, (float)seconds);
        bool canReach =
            v3d.distXY(places[receiver], Ball) < Reach && Ball.vz < High && v3d.length(practice.Ball.getVelocityAbs(time)) < Fast;
        if (!canReach && !IsLost || time - kickedAt < Pause)
            return;
        v3d from = IsLost ? places[receiver] : Ball;
        (kicker, receiver) = (receiver, (receiver + 2) % men.Length);
        Kick(from);
    }

    public void DrawFlat(PitchCanvas canvas)
    {
        for (int i = 0; i < men.Length; i++)
            canvas.Man(places[i], HeadingTo(places[i], Ball), $"{men[i].Number}", Paint.Club, Paint.ClubOn);
        canvas.Ball(Ball);
    }

    // Whether the ball has left the pitch. The players have more balls, so nobody fetches it.
    private bool IsLost => !cSoccerEngine.isOnPitch(Ball, 0f);

    // Moves a player. The one who gets the ball runs to where it will be, and the others go back to their places.
    private void Move(int man, float seconds)
    {
        v3d target = man == receiver && !IsLost ? practice.Ball.getPositionAbs(time + .35f) : Spots[man],
            way = v3d.flattenZ(target - places[man]);
        float left = v3d.length(way),
            speed = left < .25f ? 0f : MathF.Min(Run, left * 2.2f);
        if (speed > 0f)
            places[man] += v3d.normScale(way, speed * seconds);
        float heading = speed > 2f ? HeadingTo(places[man], target) : HeadingTo(places[man], Ball);
        var figure = men[man].Figure;
        var ahead = new Vector2(0, speed);
        figure.Gait.Advance(ahead, seconds);
        var posture = Standing.At(time / Standing.Seconds % 1);
        figure.Gait.Apply(ref posture, ahead);
        float kick = Pass.Contact + (time - kickedAt) / Pass.Seconds;
        if (man == kicker && kick < 1)
            posture.Blend(Pass.At(kick), MathF.Min(1, (1 - kick) * 4));
        figure.Stand(places[man].ToScene(), heading, posture);
    }

    private void Kick(v3d from)
    {
        kickedAt = time;
        v3d way = v3d.flattenZ((shoots ? new v3d(52f, kicker % 2 == 0 ? 2.4f : -2.4f) : Spots[receiver]) - from);
        var (speed, up) = shoots ? (27f, .16f) : (MathF.Sqrt(v3d.length(way) * 10.5f), .9f);
        shoots = false;
        practice.Kick(from, v3d.rotateZ(v3d.normScale(way, speed), up), time);
    }

    private static float HeadingTo(v3d from, v3d to) => MathF.Atan2(to.vx - from.vx, from.vy - to.vy);
}
