using Avalonia.Automation;
using Avalonia.Input;
using ME;

namespace Zor.Desktop;

/// <summary>A ground from above with north at the top. A press on a stand or corner chooses it.</summary>
public sealed class GroundPlan : PitchView
{
    private const float Across = 112,
        Along = 100;

    private readonly GroundLook ground;
    private readonly ClubPaint colours;
    private readonly StadiumPos? chosen;
    private readonly Action<StadiumPos> choose;
    private readonly bool isLarge;

    /// <param name="isLarge">Whether there is room for names and seats.</param>
    public GroundPlan(GroundLook ground, ClubLook club, StadiumPos? chosen, bool isLarge, Action<StadiumPos> choose)
    {
        (this.ground, this.chosen, this.isLarge, this.choose) = (ground, chosen, isLarge, choose);
        colours = ClubPaint.Of(club);
        Ground = new(-Across, -Along, Across * 2, Along * 2);
        Mowing = ground.Mowing;
        Picture = Draw;
        Cursor = new Cursor(StandardCursorType.Hand);
        AutomationProperties.SetName(this, Translation.GetText("ground-pieces"));
    }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        var place = PlaceAt(e.GetPosition(this));
        if (Bay.PieceAt(-place.vx, place.vy) is { } piece)
            choose(piece);
    }

    // The 3D scenes have the east at their left, so the direction is reversed.
    private static v3d On(System.Numerics.Vector3 place) => new(-place.X, place.Z);

    private void Draw(PitchCanvas canvas)
    {
        foreach (var piece in ground.Pieces.OrderBy(piece => piece.Place == chosen))
            Draw(canvas, piece);
        foreach (var piece in ground.Pieces)
            Sign(canvas, piece);
    }

    private void Draw(PitchCanvas canvas, PieceLook piece)
    {
        const float empty = 9;
        var bays = Bay.All.Where(bay => bay.Piece == piece.Place).ToList();
        var profile = StandProfile.Of(piece.Level);
        float end = profile.IsEmpty ? empty : profile.End;
        using (canvas.Context.PushOpacity(profile.IsEmpty ? .35 : 1))
            canvas.Area(
                Outline(bays, 0, end),
                profile.IsEmpty ? Paint.Field
                    : piece.IsSite ? Paint.Line
                    : colours.Fill
            );
        foreach (var tier in profile.Tiers)
        {
            // Every fifth row, as architects draw stairs.
            for (int row = 5; row < tier.Rows; row += 5)
                using (canvas.Context.PushOpacity(.3))
                    canvas.Path(Line(bays, tier.BackOf(row)), Paint.Ink, 1);
            using (canvas.Context.PushOpacity(.6))
                canvas.Path(Line(bays, tier.Back - .6f), Paint.Chalk, 1);
        }
        if (piece is { HasRoof: true, IsSite: false } && !profile.IsEmpty)
            using (canvas.Context.PushOpacity(.8))
                canvas.Area(Outline(bays, end * .45f, end), Paint.Line);
        if (piece.IsSite)
            canvas.Path([.. Outline(bays, 0, StandProfile.Of(piece.Next).End), On(bays[0].At(0, 0, 0))], Paint.Warn, 2, dashed: true);
        if (piece.Place == chosen)
            canvas.Path([.. Outline(bays, 0, end), On(bays[0].At(0, 0, 0))], Paint.Chalk, 3);
    }

    private void Sign(PitchCanvas canvas, PieceLook piece)
    {
        var bays = Bay.All.Where(bay => bay.Piece == piece.Place).ToList();
        var middle = bays[bays.Count / 2];
        float back = Math.Max(StandProfile.Of(Math.Max(piece.Level, piece.Next)).End / 2, 6);
        string level = piece.Level == 0 && !piece.IsSite ? "+" : piece.Next.ToString(AppState.Culture);
        canvas.Sign(
            On(middle.At(bays.Count % 2 == 0 ? 0 : .5f, back, 0)),
            isLarge && piece.Next > 0 ? Translation.GetText("ground-level", ("Level", level)) : level,
            default
        );
    }

    private static v3d[] Outline(List<Bay> bays, float front, float back) => [.. Line(bays, front), .. Line(bays, back).Reverse()];

    private static v3d[] Line(List<Bay> bays, float back) => [.. bays.Select(bay => On(bay.At(0, back, 0))), On(bays[^1].At(1, back, 0))];
}
