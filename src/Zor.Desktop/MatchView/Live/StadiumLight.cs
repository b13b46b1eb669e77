using System.Numerics;

namespace Zor.Desktop;

/// <summary>The light over a pitch by day and by night, in every weather.</summary>
static class StadiumLight
{
    private const float Degree = MathF.PI / 180,
        SunUp = 35,
        SunAside = -140;

    /// <summary>Where the wall in front of the main stand is.</summary>
    private const float MainStand = -45.3f;

    /// <summary>Lamps all round the roof; those of the main stand are the strongest.</summary>
    public static Lighting Night { get; } =
        new()
        {
            Sky = new(.018f, .032f, .042f),
            Around = new(.56f, .57f, .58f),
            Lamps = Floodlights(1),
            Stands = .4f,
            Pool = 1,
        };

    /// <summary>The light of a stadium without a match, in which all lamps are on.</summary>
    public static Lighting Visit { get; } = Night with { Sky = new(.030f, .048f, .062f), Stands = .86f };

    /// <param name="main">The stand that the sun is behind.</param>
    public static Lighting Of(MatchTimeOfDay day, PieceLook main)
    {
        float snow = day.weather switch
        {
            MatchWeather.HEAVY_SNOW => .62f,
            MatchWeather.LIGHT_SNOW => .3f,
            _ => 0,
        };
        if (day.nightMatch)
            return Night with { Snow = snow };
        if (day.weather != MatchWeather.SUNNY)
        {
            bool dark = !day.shadowsOn && day.weather != MatchWeather.OVERCAST;
            return new()
            {
                Sky = dark ? new(.36f, .40f, .44f) : new(.56f, .61f, .66f),
                Around = dark ? new(.66f, .70f, .74f) : new(.80f, .82f, .84f),
                Lamps = [Lamp.Sky, .. Floodlights(.5f)[..^1]],
                Stands = .74f,
                Pool = .3f,
                Snow = snow,
            };
        }
        float up = (SunUp + day.sunTurn.Up * .4f) * Degree,
            aside = (SunAside + day.sunTurn.Aside * .7f) * Degree;
        var sun = new Vector3(MathF.Cos(up) * MathF.Sin(aside), MathF.Sin(up), MathF.Cos(up) * MathF.Cos(aside));
        // The lower the sun, the warmer its light.
        float warm = Math.Clamp((48 * Degree - up) / (24 * Degree), 0, 1);
        return new()
        {
            Sky = new(.42f, .63f, .86f),
            Around = new(.60f, .65f, .72f),
            Lamps = [new(sun, new(1.02f, .96f - .06f * warm, .80f - .2f * warm), .44f)],
            Stands = .92f,
            Shade = ShadeOf(main, sun),
        };
    }

    // How far the main stand's shadow reaches across the grass. It is thrown by the edge of the roof, or by the last row where there is no
    // roof.
    private static float? ShadeOf(PieceLook main, Vector3 sun)
    {
        var stand = StandProfile.Of(main.Level);
        if (stand.IsEmpty)
            return null;
        var (back, height) = main is { HasRoof: true, IsSite: false } ? (stand.RoofEdge, stand.RoofTop) : (stand.End, stand.Top);
        return MainStand - back - height * sun.Z / sun.Y;
    }

    private static Lamp[] Floodlights(float strength) =>
        [
            new(new(-.62f, .78f, -.42f), new Vector3(.42f, .41f, .38f) * strength, .2f * strength),
            new(new(.6f, .78f, -.4f), new Vector3(.1f) * strength, .17f * strength),
            new(new(-.52f, .78f, .42f), new Vector3(.07f) * strength, .12f * strength),
            new(new(.5f, .78f, .44f), new Vector3(.07f) * strength, .12f * strength),
        ];
}
