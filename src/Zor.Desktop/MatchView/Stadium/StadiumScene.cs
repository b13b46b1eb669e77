using System.Numerics;

namespace Zor.Desktop;

/// <summary>The home ground on a match night.</summary>
public sealed class StadiumScene : Scene
{
    /// <summary>How quickly the main camera follows; the part of the way left after a second.</summary>
    private const float Lag = .25f;

    private readonly List<SceneModel> models;
    private readonly PlayingBall ball = new();
    private StadiumView view;
    private float watched = 28;

    public StadiumScene(ClubLook home, ClubLook away)
    {
        models = [.. Furniture.Create(home), .. new Stands(home, away).Models, ball.Model];
        Sky = new(.018f, .032f, .042f);
        Advance(0);
    }

    public override IReadOnlyList<SceneModel> Models => models;

    public StadiumView View
    {
        get => view;
        set
        {
            view = value;
            Look();
        }
    }

    public void Shoot() => ball.Shoot();

    public override void Advance(double seconds)
    {
        base.Advance(seconds);
        ball.Advance(seconds);
        watched += (Math.Clamp(ball.Place.vx, -34, 34) - watched) * (1 - MathF.Pow(Lag, (float)seconds));
        Look();
    }

    public override void DrawFlat(PitchCanvas canvas) => canvas.Ball(ball.Place);

    private void Look()
    {
        Camera = view switch
        {
            StadiumView.Stand => new(new(16, 5.5f, 2), new(19, 8.2f, 60), 34),
            StadiumView.Goal => new(new(30, 2.2f, -13), new(53, 2.6f, 2), 44),
            StadiumView.Roof => new(new(-74, 23, 2.3f), new(10, -6, 2.3f), 50),
            _ => new(new(watched * .9f, 18, -62), new(watched, .6f, 7), 27),
        };
        var middle = view == StadiumView.Main ? new Vector3(watched, 0, 0) : new Vector3(30, 0, 4);
        Sun = new(new(-.42f, .78f, -.46f), middle, 46);
    }
}
