using Zor.Core;

namespace ME;

/// <content>From the grid that the manager picked to places on the pitch.</content>
public sealed partial class cTeam
{
    private const int GridColumns = 7;
    private const int GridRows = 9;

    /// <summary>
    /// How far up the men stand while the opponents have the ball, the hindmost first, as shares of the way from the back line to the
    /// foremost man. Whatever a side looks like with the ball, without it most of its men are behind the ball.
    /// </summary>
    private static readonly float[] defensiveDepths = [0f, 0f, 0f, 0f, 0.33f, 0.42f, 0.45f, 0.5f, 0.7f, 1f];

    /// <summary>
    /// Where the central midfielders of a side under fire stay while it attacks, as a share of the way from the back line to the foremost
    /// man.
    /// </summary>
    private const float HoldingDepth = 0.1f;

    /// <summary>From where on a man counts as a forward.</summary>
    private const float ForwardDepth = 0.7f;

    /// <summary>How much closer to a lone forward the midfield plays, and how much further from two or more.</summary>
    private const float JoinsLoneForward = 1f,
        StaysBehindForwards = 0.5f;

    /// <summary>The cells of the formation that a side's instructions name.</summary>
    public FormationPosData[] GetFormation(int id) => soccerEngine.input.formations[id];

    public void setFormation(int formationID)
    {
        this.formationID = formationID;
        formation = formationGridToPercentage(GetFormation(formationID));
        formationMetres = formationToMetres(formation);
        placesWithBall = Even(formationMetres);
        placesWithoutBall = FallBack(GetFormation(formationID), formationMetres);
        placesUnderFire = Hold(GetFormation(formationID), placesWithBall);
    }

    /// <summary>Cells as shares of the pitch: x from the back line to the foremost place, y across.</summary>
    public static v2d[] formationGridToPercentage(FormationPosData[] cells)
    {
        var places = new v2d[cells.Length];
        float low = float.PositiveInfinity,
            high = float.NegativeInfinity;
        for (int i = 0; i < cells.Length; i++)
        {
            float across = MathF.Round(100f / GridColumns * (cells[i].pos[0] + 0.5f));
            float x = MathF.Max(MathF.Round(100f / GridRows * (cells[i].pos[1] + 0.5f)) - 28f, 0f);
            places[i] = new v2d(x, 100f - across);
            low = MathF.Min(low, x);
            high = MathF.Max(high, x);
        }
        for (int i = 0; i < places.Length; i++)
            places[i].x = MathF.Round(100f / (high - low) * places[i].x);
        return places;
    }

    public static v2d[] formationToMetres(v2d[] percentages)
    {
        var places = Array.ConvertAll(
            percentages,
            place => new v2d(place.x * cSoccerEngine.pitchLength / 100f, place.y * cSoccerEngine.pitchWidth / 100f)
        );
        PartCentralDefenders(places);
        return places;
    }

    private static bool IsOnFlank(FormationPosData cell) => cell.pos[0] is 0 or GridColumns - 1;

    /// <summary>Takes back whoever would stand further up than in other sides. Of a line, the men on the flanks fall back first.</summary>
    public static v2d[] FallBack(FormationPosData[] cells, v2d[] metres)
    {
        var places = (v2d[])metres.Clone();
        int taken = 0;
        foreach (var line in Enumerable.Range(1, metres.Length - 1).GroupBy(Line).OrderBy(line => line.Key))
        {
            int[] slots = [.. line];
            float deepest = defensiveDepths.Skip(taken).Take(slots.Length).Average() * cSoccerEngine.pitchLength;
            taken += slots.Length;
            foreach (int slot in slots)
                places[slot].x = MathF.Min(places[slot].x, deepest);
        }
        return places;

        (float, bool) Line(int slot) => (metres[slot].x, !IsOnFlank(cells[slot]));
    }

    /// <summary>Moves the midfield, so that about as many men attack with one forward as with two or three.</summary>
    private static v2d[] Even(v2d[] metres)
    {
        const float length = cSoccerEngine.pitchLength;
        int forwards = metres.Count(place => place.x >= ForwardDepth * length);
        float ahead = forwards == 1 ? JoinsLoneForward : -StaysBehindForwards;
        return Array.ConvertAll(metres, place => new v2d(place.x + ahead * place.x * (1f - place.x / length), place.y));
    }

    /// <summary>Keeps the central midfielders back, so that a lost ball finds them between the opponents and the goal.</summary>
    private static v2d[] Hold(FormationPosData[] cells, v2d[] metres)
    {
        var places = (v2d[])metres.Clone();
        for (int slot = 1; slot < places.Length; slot++)
        {
            if (!IsOnFlank(cells[slot]) && places[slot].x < ForwardDepth * cSoccerEngine.pitchLength)
                places[slot].x = MathF.Min(places[slot].x, HoldingDepth * cSoccerEngine.pitchLength);
        }
        return places;
    }

    /// <summary>
    /// Moves central defenders apart who have the same place: the two hindmost rows of the grid are one line on the pitch.
    /// </summary>
    private static void PartCentralDefenders(v2d[] places)
    {
        const float halfGap = 5f;
        for (int i = 2; i < places.Length; i++)
        {
            int other = Array.FindIndex(places, 1, i - 1, place => place == places[i]);
            if (other < 0)
                continue;
            places[other].y += halfGap;
            places[i].y -= halfGap;
        }
    }

    /// <summary>The place of a slot, turned onto the pitch.</summary>
    public v3d getFormationPos(int slot, v2d[] places) => v3d.pitchPos(goalDirection, ToPoint(places[slot]));

    /// <summary>The shape for a kick-off, in the attacking frame.</summary>
    public v2d[] formationToOwnHalf(v2d[] metres) =>
        formationCompress(metres, new FormationEdges(PenaltyAreaDepth + 12f, cSoccerEngine.pitchHalfLength, 2f, 77f, 0.9f));

    /// <summary>The shape for a ball at a place, both in the attacking frame.</summary>
    public v2d[] formationToPos(v3d reference, TeamID teamInPlay, float biasMod) =>
        formationCompress(
            formationMetres,
            getFormationEdges(reference, teamInPlay == TeamID.UNDEFINED ? match.teamInPlay : teamInPlay, biasMod)
        );

    /// <summary>The lines of the shape for a ball at a place. Both teams follow the instructions of the side in play.</summary>
    private FormationEdges getFormationEdges(v3d reference, TeamID teamInPlay, float biasMod)
    {
        var inPlay = match.teams[Math.Max((int)match.teamInPlay, 0)].Inst;
        float ball = reference.vx + cSoccerEngine.pitchHalfLength,
            area = PenaltyAreaDepth;
        float share = (ball - 3f - area) / (74f - area);
        float fromX = 0.7f * ball,
            advance = 0f;
        if (share >= 0f)
        {
            share = MathF.Min(share, 1f);
            advance = share * share;
            fromX = area + (cSoccerEngine.pitchHalfLength - area) * advance;
        }
        float defending = ball < 62f && homeAway != teamInPlay ? 1f - MathF.Max((ball - 20f) / 52f, 0f) : 0f;
        float depth = 50f - 25f * defending;
        int mentality = inPlay.mentality.value;
        float toX = fromX + depth + advance * (44f + 4f * (mentality - 3) - depth);
        float margin = inPlay.width.value switch
        {
            WidthNarrow => 16f,
            WidthNormal => 8f,
            _ => 4f,
        };
        float centre = Math.Clamp(reference.vy, -margin, margin);
        return new(fromX, toX, centre + margin, centre + cSoccerEngine.pitchWidth - margin, 0.6f + 0.05f * (mentality - 3) + biasMod);
    }

    private static v2d[] formationCompress(v2d[] metres, FormationEdges edges)
    {
        var places = new v2d[metres.Length];
        places[0] = new v2d(metres[0].x - 52f, metres[0].y - 39f);
        float bend = edges.fromX + (edges.toX - edges.fromX) * edges.bias;
        for (int i = 1; i < metres.Length; i++)
        {
            float t = metres[i].x / cSoccerEngine.pitchLength,
                rest = 1f - t;
            places[i] = new v2d(
                rest * rest * edges.fromX + 2f * t * rest * bend + t * t * edges.toX - 52f,
                (edges.toY - edges.fromY) / cSoccerEngine.pitchWidth * metres[i].y + edges.fromY - 39f
            );
        }
        return places;
    }

    /// <summary>Back and front line, both sides, and how far forward the middle of the team leans.</summary>
    private readonly record struct FormationEdges(float fromX, float toX, float fromY, float toY, float bias);
}
