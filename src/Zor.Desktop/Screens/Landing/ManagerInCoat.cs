/*
 * Draws one still figure with fixed vector paths in a space of its own, 620 wide and 1080 high;
 * the caller moves the origin to where he stands. Paint works from back to front on the shared
 * sketch: trousers, neck, head, ears, coat, collar, seams, name and last the bright outlines. A
 * later shape hides the edges of earlier ones, so the order of the calls is part of the picture.
 */
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The manager from behind, in his club's long coat, as large as the picture is high.</summary>
sealed class ManagerInCoat(Sketch sketch, SKColor club)
{
    public const float Width = 620;

    /// <summary>
    /// With its centre at 311, a name 282 wide reaches from 170 to 452, where the sleeve seams end
    /// at a height of 420.
    /// </summary>
    const float Height = 1080,
        NameWidth = 282;
    const string Body =
        "M262 258Q311 282 360 258L372 296Q430 312 470 340Q502 362 510 430L532 600Q536 640 512 668L486 690L478 640L462 846Q380 872 311 870Q236 870 160 846L146 640L138 690L110 668Q86 640 90 600L114 430Q122 362 154 340Q196 310 250 296Z";

    static readonly SKColor Skin = Shade.Of("#4A3429");

    public void Paint(string name)
    {
        // The three differ in the share of near-black given to the mix with the club's colour.
        SKColor cloth = Shade.Mix(club, Shade.Of("#04090D"), .72),
            sheen = Shade.Mix(club, Shade.Of("#04090D"), .5),
            fold = Shade.Mix(club, Shade.Of("#020507"), .86);
        // The legs run on to 1090, past the lower edge at 1080, so no gap shows under them.
        using (
            var trousers = SKShader.CreateLinearGradient(
                new(0, 800),
                new(0, Height + 10),
                [Shade.Of("#0C1216"), Shade.Of("#05080A")],
                SKShaderTileMode.Clamp
            )
        )
            sketch.Fill("M216 800L226 1090H302L312 830L330 1090H408L410 800Z", trousers);
        sketch.Fill("M278 214H344V300H278Z", Shade.Of("#3A2A22"));
        sketch.Fill("M310 96C356 96 372 132 369 176C367 214 350 246 311 246C272 246 254 214 252 176C249 132 266 96 310 96Z", Skin);
        sketch.Fill(
            "M310 88C362 86 380 128 374 178L366 214C352 226 330 232 311 232C290 232 270 226 256 214L248 178C242 128 260 88 310 88Z",
            Shade.Of("#15181A")
        );
        sketch.Fill("M252 172Q240 170 244 192Q248 208 258 206ZM370 172Q382 170 378 192Q374 208 364 206Z", Skin);
        // The gradient covers the coat from 86 to 536, so its stops fall near 212 and 401.
        using (
            var coat = SKShader.CreateLinearGradient(
                new(86, 0),
                new(536, 0),
                [sheen, cloth, fold, cloth],
                [0, .28f, .7f, 1],
                SKShaderTileMode.Clamp
            )
        )
            sketch.Fill(Body, coat);
        // Drawn after the coat, so that the collar lies on its upper edge.
        sketch.Fill("M262 258Q311 282 360 258L376 306Q311 336 246 306Z", fold);
        sketch.Stroke("M146 640Q150 520 172 420M478 640Q472 520 452 420M311 560V868", SKColors.Black, 5, .45);
        sketch.Stroke(
            "M196 690Q240 712 250 780M430 690Q388 712 376 790M200 470Q260 500 300 498M424 466Q372 496 330 498",
            SKColors.Black,
            7,
            .28
        );
        sketch.Centred(name.ToUpperInvariant(), 311, 424, 36, 800, Shade.Chalk.WithAlpha(235), 3, widest: NameWidth);
        // The floodlights make his outline bright, and bluer at the left.
        sketch.Stroke(
            "M250 140C254 108 276 91 306 90M253 296Q196 310 156 340Q123 364 115 430L91 600Q87 640 110 666",
            Shade.Of("#DCEBFA"),
            4,
            .8
        );
        sketch.Stroke(
            "M372 150C370 112 350 92 322 90M368 296Q430 312 469 341Q501 364 509 430L531 600Q535 636 514 664",
            Shade.Of("#FFF6DA"),
            3,
            .5
        );
    }
}
