using System.Numerics;

namespace Zor.Desktop;

/// <remarks>A building site, which grows from week to week until the stand opens.</remarks>
public sealed partial class StadiumPieceModel
{
    /// <summary>The frame grows this much faster than the steps, so it is up long before they are finished.</summary>
    private const float FrameAhead = 1.5f;

    private static readonly Vector3 Steel = new(.52f, .57f, .60f),
        Amber = new(.96f, .62f, .12f),
        RawConcrete = new(.34f, .36f, .37f);

    private void BuildSite()
    {
        var next = StandProfile.Of(piece.Next);
        int standing = Math.Max(profile.RowCount, (int)(next.RowCount * piece.Done));
        var built = next.Cut(standing);
        BuildSteps(built);
        BuildRawBack(built);
        BuildFrame(next);
        BuildFence();
        BuildCrane(bays[bays.Length / 3], next);
        if (!piece.IsCorner && piece.Next > 3)
            BuildCrane(bays[^2], next);
    }

    // Closes the unfinished steps with bare concrete at the back and at the sides.
    private void BuildRawBack(StandProfile built)
    {
        if (built.IsEmpty)
            return;
        var back = new Shape();
        foreach (var bay in bays)
        {
            Across(back, bay, 0, 0, 0, built.Tiers[0].Floor);
            foreach (var tier in built.Tiers)
            {
                float end = tier.BackOf(tier.Rows) - .45f,
                    height = tier.FloorOf(tier.Rows) - tier.Rise;
                back.Quad(bay.At(1, end, 0), bay.At(1, end, height), bay.At(0, end, height), bay.At(0, end, 0));
            }
        }
        foreach (var tier in built.Tiers)
        {
            Side(back, bays[0], 0, tier.Back, tier.Floor, tier.BackOf(tier.Rows) - .45f, tier.FloorOf(tier.Rows) - tier.Rise);
            Side(back, bays[^1], 1, tier.Back, tier.Floor, tier.BackOf(tier.Rows) - .45f, tier.FloorOf(tier.Rows) - tier.Rise);
        }
        Add(models, back, RawConcrete, .1f);
    }

    // The posts and beams of the stand that is being built, as far as the works have come.
    private void BuildFrame(StandProfile next)
    {
        var frame = new Shape();
        float reach = Math.Clamp(piece.Done * FrameAhead + .12f, 0, 1);
        var posts = bays.Select(bay => (bay, Part: 0f)).Append((bay: bays[^1], Part: 1f)).ToList();
        int standing = Math.Max(2, (int)MathF.Ceiling(posts.Count * reach));
        for (int i = 0; i < standing; i++)
        {
            var (bay, part) = posts[i];
            foreach (var tier in next.Tiers)
            {
                float end = tier.BackOf(tier.Rows),
                    top = tier.FloorOf(tier.Rows) - tier.Rise;
                frame
                    .Pole(bay.At(part, tier.Back, tier.Floor - .5f), bay.At(part, end, top - .2f), .22f, 4)
                    .Pole(bay.At(part, end, 0), bay.At(part, end, top + 3), .26f, 4)
                    .Pole(
                        bay.At(part, (tier.Back + end) / 2, 0),
                        bay.At(part, (tier.Back + end) / 2, (tier.Floor + top) / 2 - .4f),
                        .2f,
                        4
                    );
                if (i == 0)
                    continue;
                var (before, at) = posts[i - 1];
                foreach (float height in (ReadOnlySpan<float>)[top / 2, top, top + 3])
                    frame.Pole(before.At(at, end, height), bay.At(part, end, height), .16f, 4);
            }
        }
        Add(models, frame, Steel, .3f);
    }

    private void BuildFence()
    {
        Shape orange = new(),
            white = new();
        foreach (var bay in bays)
        {
            const int boards = 6;
            for (int i = 0; i < boards; i++)
            {
                float from = (float)i / boards,
                    to = (i + 1f) / boards;
                (i % 2 == 0 ? orange : white).Quad(
                    bay.At(from, -.3f, 0),
                    bay.At(from, -.3f, 1.7f),
                    bay.At(to, -.3f, 1.7f),
                    bay.At(to, -.3f, 0)
                );
            }
        }
        Add(models, orange, Amber * .8f, .4f);
        Add(models, white, new(.8f), .3f);
    }

    private void BuildCrane(Bay bay, StandProfile next)
    {
        const float counterweight = 11,
            jib = 34;
        float back = next.End + 7,
            height = next.Top + 19;
        Vector3 foot = bay.At(.5f, back, 0),
            head = bay.At(.5f, back, height),
            along = Vector3.Normalize(bay.At(1, back, 0) - bay.At(0, back, 0) + (bay.At(.5f, 0, 0) - bay.At(.5f, back, 0)) * .7f);
        var crane = new Shape()
            .Pole(foot, head, .7f, 4)
            .Pole(head - along * counterweight, head + along * jib, .45f, 4)
            .Pole(head, head + new Vector3(0, 6, 0), .35f, 4)
            .Pole(head + new Vector3(0, 6, 0), head + along * jib * .8f, .1f, 3)
            .Pole(head + new Vector3(0, 6, 0), head - along * counterweight, .1f, 3);
        var load = head + along * jib * .55f;
        crane.Pole(load, load - new Vector3(0, 9, 0), .08f, 3);
        Add(models, crane, Amber * .85f, .5f);
        Add(
            models,
            new Shape().Pole(
                head - along * counterweight - new Vector3(0, 2.4f, 0),
                head - along * (counterweight - 3) - new Vector3(0, 2.4f, 0),
                1.5f,
                4
            ),
            RawConcrete,
            .3f
        );
    }
}
