using System.Numerics;

namespace Zor.Desktop;

/// <summary>
/// The things that are needed to present a trophy: a podium, the cup in the captain's hands, and confetti in the winners' colours.
/// </summary>
sealed class TrophyPresentation
{
    public const float FirstStep = .3f,
        SecondStep = .7f;

    private const float HalfWidth = 3.1f,
        Edge = .07f;

    private static readonly Vector3 Gold = new(.98f, .76f, .26f),
        White = new(.97f);

    private readonly SceneModel podium,
        trim,
        cup;
    private readonly SceneModel[] paper;

    /// <param name="home">The colours of both sides' shirts.</param>
    public TrophyPresentation(Outfit home, Outfit away)
    {
        var steps = new Shape()
            .Box(new(-HalfWidth, 0, -.7f), new(HalfWidth, FirstStep, .7f))
            .Box(new(-HalfWidth, 0, .7f), new(HalfWidth, SecondStep, 1.9f));
        podium = new(steps, Copy.Of(new(.13f, .16f, .2f), .1f))
        {
            Place = Matrix4x4.CreateTranslation(FinalWhistle.Podium),
            CastsShadow = true,
        };
        // The front edge of each step is bright. Otherwise the steps would look like one dark block from afar.
        var edges = new Shape()
            .Box(new(-HalfWidth - .01f, FirstStep - Edge, -.72f), new(HalfWidth + .01f, FirstStep + .005f, -.68f))
            .Box(new(-HalfWidth - .01f, SecondStep - Edge, .68f), new(HalfWidth + .01f, SecondStep + .005f, .72f));
        trim = new(edges, Copy.Of(Gold, .3f)) { Place = podium.Place };
        var body = new Shape().Turned(
            0,
            default,
            [
                (.5f, .15f, .15f),
                (.47f, .155f, .155f),
                (.34f, .13f, .13f),
                (.22f, .07f, .07f),
                (.15f, .028f, .028f),
                (.08f, .035f, .035f),
                (.05f, .085f, .085f),
                (-.04f, .095f, .095f),
            ],
            default,
            Vector2.One,
            14
        );
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            body.Pole(new(side * .13f, .42f, 0), new(side * .23f, .38f, 0), .014f, 5)
                .Pole(new(side * .23f, .38f, 0), new(side * .2f, .24f, 0), .014f, 5)
                .Pole(new(side * .2f, .24f, 0), new(side * .07f, .2f, 0), .014f, 5);
        cup = new(body, Copy.Of(Gold, .45f));
        paper = [Weather.Confetti(ColoursOf(home)), Weather.Confetti(ColoursOf(away))];
        Hide();
    }

    public IEnumerable<SceneModel> Models => [podium, trim, cup, .. paper];

    public bool IsShown => cup.IsShown;

    /// <param name="captain">The player who holds the trophy; null while none is shown.</param>
    public void Advance(in MatchMoment now, Footballer? captain)
    {
        if (now.Scene != eCutScene.TrophyCelebration || captain == null)
        {
            Hide();
            return;
        }
        podium.IsShown = trim.IsShown = cup.IsShown = true;
        cup.Place = Matrix4x4.CreateTranslation(captain.Hands + new Vector3(0, -.1f, 0));
        for (int side = 0; side < paper.Length; side++)
            paper[side].IsShown = side == (int)now.Winner && now.SceneAge > FinalWhistle.Lifted;
    }

    private void Hide()
    {
        podium.IsShown = trim.IsShown = cup.IsShown = false;
        foreach (var model in paper)
            model.IsShown = false;
    }

    private static Vector3[] ColoursOf(Outfit side) => [side.Shirt.ToVector(), side.Second.ToVector(), side.Shirt.ToVector(), Gold, White];
}
