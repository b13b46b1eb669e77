using System.Numerics;

namespace Zor.Desktop;

/// <remarks>Everything above the spectators: the roof with its lamps, and the masts in open corners.</remarks>
public sealed partial class StadiumPieceModel
{
    private const float HaloReach = 19,
        MastHeight = 33,
        MastBack = 15;
    private const int LitBays = 4,
        LampsInRow = 5,
        LampRows = 4;

    private static readonly Vector3 LampLight = new(1.15f, 1.13f, 1.02f);

    private void BuildRoof()
    {
        Shape under = new(),
            beams = new(),
            above = new(),
            rim = new();
        float end = profile.End + .6f,
            edge = profile.RoofEdge,
            back = profile.RoofBack,
            height = profile.RoofHeight,
            top = profile.RoofTop,
            fascia = 1.5f;
        var lit = new List<Copy>();
        var hazy = new List<Copy>();
        foreach (var bay in bays)
        {
            Across(under, bay, end, back, edge, height);
            for (float part = .02f; part < 1; part += .49f)
                beams.Quad(
                    bay.At(part, end, back - .1f),
                    bay.At(part, edge, height - .1f),
                    bay.At(part + .035f, edge, height - .1f),
                    bay.At(part + .035f, end, back - .1f)
                );
            Across(beams, bay, edge, height, edge, height + fascia);
            above.Quad(
                bay.At(1, end, back + .5f),
                bay.At(1, edge + 2, top - .1f),
                bay.At(0, edge + 2, top - .1f),
                bay.At(0, end, back + .5f)
            );
            rim.Quad(
                bay.At(1, edge + 2, top - .1f),
                bay.At(1, edge, height + fascia),
                bay.At(0, edge, height + fascia),
                bay.At(0, edge + 2, top - .1f)
            );
            rim.Quad(bay.At(1, end, back - .4f), bay.At(1, end, back + .5f), bay.At(0, end, back + .5f), bay.At(0, end, back - .4f));
            lit.AddRange(
                Enumerable
                    .Range(0, 4)
                    .Select(i => new Copy(bay.At((i + .5f) / 4, edge - .1f, height + .75f), bay.Heading, LampLight, 1, default))
            );
            if (bay.Number % LitBays == 0)
                hazy.Add(Copy.Of(new(1, .98f, .88f), .75f) with { Place = bay.At(.5f, edge - .2f, height + .7f) });
        }
        CloseRoof(rim, bays[0], 0, end, back, edge, height);
        CloseRoof(rim, bays[^1], 1, end, back, edge, height);
        Add(roof, under, new(.09f, .13f, .16f), .7f);
        Add(roof, beams, new(.17f, .24f, .28f), .8f);
        Add(roof, above, new(.36f, .42f, .46f), .3f);
        Add(roof, rim, dress[bays[0]].Seats * .75f, .5f);
        lamps.Add(new(new Shape().Face(new(-.8f, -.35f, 0), new(1.6f, 0, 0), new(0, .7f, 0)), lit));
        AddHalos(hazy);
    }

    private static void CloseRoof(Shape rim, Bay bay, float part, float end, float back, float edge, float height)
    {
        if (part == 0)
            rim.Quad(bay.At(0, end, back), bay.At(0, end, back + .5f), bay.At(0, edge, height + .6f), bay.At(0, edge, height));
        else
            rim.Quad(bay.At(1, edge, height), bay.At(1, edge, height + .6f), bay.At(1, end, back + .5f), bay.At(1, end, back));
    }

    private void BuildFloodlight()
    {
        var bay = bays[bays.Length / 2];
        Vector3 foot = bay.At(.5f, MastBack, 0),
            head = bay.At(.5f, MastBack, MastHeight),
            right = Vector3.Normalize(bay.At(1, MastBack, 0) - bay.At(0, MastBack, 0)),
            up = Vector3.UnitY;
        var mast = new Shape().Pole(foot, head, .5f, 6);
        var panel = new Shape();
        // The panel of lamps faces the pitch, and its back faces the town.
        Vector3 corner = bay.At(.5f, MastBack - .6f, MastHeight - 1) - right * 3.4f,
            wide = right * 6.8f,
            high = up * 5.2f;
        panel.Face(corner, wide, high).Face(corner + wide, -wide, high);
        Add(models, mast, new(.42f, .48f, .52f), .3f);
        Add(models, panel, new(.16f, .2f, .23f), .5f);
        var lit =
            from row in Enumerable.Range(0, LampRows)
            from i in Enumerable.Range(0, LampsInRow)
            select new Copy(
                bay.At(.5f, MastBack - .7f, MastHeight - .4f + row * 1.2f) + right * (i - 2) * 1.3f,
                bay.Heading,
                LampLight,
                1,
                default
            );
        lamps.Add(new(new Shape().Face(new(-.5f, -.4f, 0), new(1, 0, 0), new(0, .8f, 0)), [.. lit]));
        AddHalos([Copy.Of(new(1, .98f, .88f), .9f) with { Place = bay.At(.5f, MastBack - 1, MastHeight + 1.4f) }]);
    }

    // Adds the haze around strong lamps, which reaches far into the picture.
    private void AddHalos(IReadOnlyList<Copy> places)
    {
        if (places.Count > 0)
            halos.Add(
                new(new Shape().Face(new(-HaloReach, -HaloReach, 0), new(HaloReach * 2, 0, 0), new(0, HaloReach * 2, 0)), places)
                {
                    Look = Look.Halo,
                }
            );
    }
}
