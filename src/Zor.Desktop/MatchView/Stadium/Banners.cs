using System.Numerics;

namespace Zor.Desktop;

/// <summary>
/// Banners with both badges. One is held up behind the teams before a match, and for a final another hangs in front of the far stand.
/// </summary>
sealed class Banners
{
    private const float Wide = 9,
        High = Wide * BannerSheet.Height / BannerSheet.Width,
        BehindTeams = 22.4f,
        FarStand = 49.4f;

    private readonly SceneModel held;
    private readonly SceneModel? hung;

    public Banners(BannerSheet sheet, bool isFinal)
    {
        var surface = new Surface(sheet, BannerSheet.Width, BannerSheet.Height);
        held = new(Cloth(), Copy.Of(new(.96f), .25f) with { Place = new(0, .15f, BehindTeams) }) { Surface = surface };
        if (isFinal)
            hung = new(
                Cloth(),
                [.. ((float[])[-36, -17, 17, 36]).Select(x => Copy.Of(new(.96f), .3f) with { Place = new(x, 1.15f, FarStand) })]
            )
            {
                Surface = surface,
            };
    }

    public IEnumerable<SceneModel> Models => hung == null ? [held] : [held, hung];

    // The banner is only shown while the teams stand in line. Otherwise it would block the way out of the tunnel.
    public void Advance(in MatchMoment now) => held.IsShown = now.Scene == eCutScene.PrematchLineup;

    private static Shape Cloth() => new Shape().Sheet(new(-Wide / 2, 0, 0), new(Wide, 0, 0), new(0, High, 0), Vector2.One);
}
