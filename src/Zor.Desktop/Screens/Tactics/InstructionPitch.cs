using Avalonia;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>The instructions as a picture: where the side stands and presses, how wide it plays, and which way it goes forward.</summary>
public sealed class InstructionPitch : Chart
{
    private const double Dot = 11,
        Head = 9;

    private readonly List<(Point Place, string Number, bool IsKeeper)> men = [];
    private cInstructions shown = new();

    /// <summary>Reads the user's tactics.</summary>
    public void Show()
    {
        var tactics = TacticsController.Current;
        shown = new cInstructions();
        shown.copy(tactics.inst!);
        men.Clear();
        foreach (var (place, cell) in FormationData.Formations[shown.formationid].PosData.Index())
        {
            var player = Game.playerData(tactics.lineUp[place]);
            men.Add(
                (
                    new Point((cell.pos[1] + .5) / FormationData.GridNumRows, .5 + (3 - cell.pos[0]) / 7.6),
                    player.SquadNo == 0 ? "" : player.SquadNo.ToString(AppState.Culture),
                    player.IsGoalKeeper
                )
            );
        }
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        var room = new Rect(Bounds.Size);
        using var clip = context.PushClip(new RoundedRect(room, 4));
        context.FillRectangle(Paint.TurfRound, room);
        DrawZone(context, room);
        DrawLines(context, room);
        DrawWays(context, room);
        foreach (var (place, number, isKeeper) in men)
        {
            var at = new Point(place.X * room.Width, place.Y * room.Height);
            context.DrawEllipse(isKeeper ? Paint.Ink : Paint.Club, new Pen(Paint.Chalk, 1.5), at, Dot, Dot);
            Draw(context, Write(number, isKeeper ? Paint.Chalk : Paint.ClubOn, 11, FontWeight.Bold), at, .5);
        }
    }

    /// <summary>From the back line to where pressing begins, as wide as the side plays.</summary>
    private void DrawZone(DrawingContext context, Rect room)
    {
        double back =
            shown.backline.value switch
            {
                Tactics.BacklineDeep => .1,
                Tactics.BacklineNormal => .17,
                _ => .26,
            } * room.Width;
        double front =
            shown.pressingid.value switch
            {
                Tactics.PressingOwnArea => .45,
                Tactics.PressingOwnHalf => .62,
                _ => .84,
            } * room.Width;
        double inset =
            shown.width.value switch
            {
                Tactics.WidthNarrow => .2,
                Tactics.WidthNormal => .11,
                _ => .04,
            } * room.Height;
        using (context.PushOpacity(.14))
            context.FillRectangle(Paint.Chalk, new Rect(back, inset, front - back, room.Height - 2 * inset));
        var dashes = new Pen(Paint.Chalk, 2, new DashStyle([3, 2], 0));
        foreach (double x in new[] { back, front })
            context.DrawLine(dashes, new Point(x, inset), new Point(x, room.Height - inset));
    }

    private static void DrawLines(DrawingContext context, Rect room)
    {
        using var faint = context.PushOpacity(.3);
        var pen = new Pen(Paint.Chalk, 1.5);
        double middle = room.Width / 2,
            box = room.Height * .59,
            depth = room.Width * .159;
        context.DrawLine(pen, new Point(middle, 0), new Point(middle, room.Height));
        context.DrawEllipse(null, pen, room.Center, room.Height * .135, room.Height * .135);
        context.DrawRectangle(null, pen, new Rect(-2, (room.Height - box) / 2, depth, box));
        context.DrawRectangle(null, pen, new Rect(room.Width - depth, (room.Height - box) / 2, depth + 2, box));
    }

    /// <summary>The longer the passes, the longer the arrows.</summary>
    private void DrawWays(DrawingContext context, Rect room)
    {
        byte style = shown.attackingstyle.value;
        double length =
            shown.passingstyleid.value switch
            {
                Tactics.PassingStyleShort => .18,
                Tactics.PassingStyleMixed => .26,
                Tactics.PassingStyleDirect => .34,
                _ => .44,
            } * room.Width;
        if (style is Tactics.AttackingStyleMixed or Tactics.AttackingStyleBothFlanks or Tactics.AttackingStyleLeftFlank)
            Arrow(room.Height * .08);
        if (style is Tactics.AttackingStyleMixed or Tactics.AttackingStyleBothFlanks or Tactics.AttackingStyleRightFlank)
            Arrow(room.Height * .92);
        if (style is Tactics.AttackingStyleMixed or Tactics.AttackingStyleMiddle)
            Arrow(room.Height * .5);

        void Arrow(double y)
        {
            double tip = room.Width * .93;
            var pen = new Pen(Paint.Bib, 2.5);
            context.DrawLine(pen, new Point(tip - length, y), new Point(tip - Head, y));
            var head = new StreamGeometry();
            using (var path = head.Open())
            {
                path.BeginFigure(new Point(tip, y), true);
                path.LineTo(new Point(tip - Head * 1.4, y - Head * .7));
                path.LineTo(new Point(tip - Head * 1.4, y + Head * .7));
            }
            context.DrawGeometry(Paint.Bib, null, head);
        }
    }
}
