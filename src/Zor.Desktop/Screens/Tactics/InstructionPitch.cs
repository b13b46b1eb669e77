using Avalonia;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>
/// A picture of what one tab of the instructions says: how wide, fast and boldly the team plays, how it moves forward and finishes, or
/// where it stands, presses and tackles. For the set pieces, it names the captain and the takers.
/// </summary>
public sealed class InstructionPitch : Chart
{
    private const double Dot = 11,
        Advance = .02,
        Foremost = .95;

    private static readonly (TacticsInstructionRole Role, Point From)[] setPieces =
    [
        (TacticsInstructionRole.PEN_TAKER, new(.895, .5)),
        (TacticsInstructionRole.FK_LEFT, new(.7, .27)),
        (TacticsInstructionRole.FK_RIGHT, new(.7, .73)),
        (TacticsInstructionRole.CORNER_LEFT, new(.985, .03)),
        (TacticsInstructionRole.CORNER_RIGHT, new(.985, .97)),
    ];

    private readonly List<(Point Place, string Number, bool IsKeeper)> men = [];
    private readonly List<(Point From, string Name)> takers = [];
    private cInstructions shown = new();
    private (Point Place, string Name, bool IsKeeper)? captain;

    /// <summary>The colours of the outfield players' shirts and numbers; null for the club's own.</summary>
    public (IBrush Fill, IBrush On)? Shirts { get; set; }

    public (IBrush Fill, IBrush On)? KeeperShirt { get; set; }

    /// <summary>The tab of the instructions that is open below the picture.</summary>
    public InstructionTab Tab
    {
        get;
        set
        {
            field = value;
            InvalidateVisual();
        }
    }

    /// <summary>Reads the user's tactics.</summary>
    public void Show()
    {
        var tactics = TacticsController.Current;
        shown = new cInstructions();
        shown.copy(tactics.inst!);
        men.Clear();
        bool isClub = UI.IsClubMode;
        for (int place = 0; place < LineUp.Starters; place++)
        {
            var player = Game.playerData(tactics.lineUp[place]);
            if (TacticsController.IsSentOff(player.Id))
                continue;
            men.Add((PlaceOf(place), Mark(player, isClub ? player.SquadNo : place + 1), player.IsGoalKeeper));
        }
        takers.Clear();
        foreach (var (role, from) in setPieces)
            if (NameOf(role) is { } name)
                takers.Add((from, name));
        captain = NameOf(TacticsInstructionRole.CAPTAIN) is { } leader
            ? (PlaceOf(shown.captain.value), leader, shown.captain.value == 0)
            : null;
        InvalidateVisual();

        string? NameOf(TacticsInstructionRole role) =>
            tactics.lineUp[TacticsController.GetPlayerInstructionIndex(role)] is var id && !TacticsController.IsSentOff(id)
                ? Game.playerData(id).GetSurname(true)
                : null;

        // The text on a player's shirt. A national team is numbered by its line-up, and a player without a number has his initials.
        static string Mark(PlayerData player, int number) =>
            number > 0
                ? number.ToString(AppState.Culture)
                : $"{player.Forename.FirstOrDefault()}{player.Surname.FirstOrDefault()}".Trim('\0');
    }

    private Point PlaceOf(int man)
    {
        int[] cell = FormationData.Formations[shown.formationid].PosData[man].pos;
        return new((cell[1] + .5) / FormationData.GridNumRows, .5 + (3 - cell[0]) / 7.6);
    }

    public override void Render(DrawingContext context)
    {
        var room = new Rect(Bounds.Size);
        using var clip = context.PushClip(new RoundedRect(room, 4));
        context.FillRectangle(Paint.TurfRound, room);
        DrawLines(context, room);
        switch (Tab)
        {
            case InstructionTab.Takers:
                using (context.PushOpacityMask(Paint.Faint(.45)!, room))
                    DrawMen(context, room);
                DrawTakers(context, room);
                return;
            case InstructionTab.General:
                DrawPace(context, room);
                break;
            case InstructionTab.Attack:
                DrawWays(context, room);
                DrawFinish(context, room);
                break;
            case InstructionTab.Defence:
                DrawZone(context, room);
                break;
        }
        DrawMen(context, room);
    }

    private void DrawMen(DrawingContext context, Rect room)
    {
        var (fill, on) = Shirts ?? (Paint.Club, Paint.ClubOn);
        var (keeperFill, keeperOn) = KeeperShirt ?? (Paint.Ink, Paint.Chalk);
        var tackles = (Tab, shown.tacklingstyle.value) switch
        {
            (InstructionTab.Defence, Tactics.TacklingStyleHard) => Paint.Warn,
            (InstructionTab.Defence, Tactics.TacklingStyleAggressive) => Paint.Neg,
            _ => Paint.Chalk,
        };
        foreach (var (place, number, isKeeper) in men)
        {
            var at = Stand(place, isKeeper, room);
            context.DrawEllipse(isKeeper ? keeperFill : fill, new Pen(tackles, tackles == Paint.Chalk ? 1.5 : 3), at, Dot, Dot);
            Draw(context, Write(number, isKeeper ? keeperOn : on, 11, FontWeight.Bold), at, .5);
        }
    }

    /// <summary>Where a player stands. The bolder the team plays, the further forward he is.</summary>
    private Point Stand(Point place, bool isKeeper, Rect room)
    {
        double forward = isKeeper ? 0 : (shown.mentality.value - Tactics.MentalityNormal) * Advance;
        return new(Math.Min(place.X + forward, Foremost) * room.Width, place.Y * room.Height);
    }

    /// <summary>
    /// Draws the name of each taker beside the ball of his set piece, and the captain's name below his place, or above it if there is no
    /// room.
    /// </summary>
    private void DrawTakers(DrawingContext context, Rect room)
    {
        List<Rect> taken = [];
        foreach (var (from, name) in takers)
        {
            var ball = new Point(from.X * room.Width, from.Y * room.Height);
            context.DrawEllipse(Paint.Chalk, null, ball, 3.5, 3.5);
            var words = Write(name, Paint.Chalk, 12, FontWeight.Bold);
            taken.Add(Plate(words, ball.WithX(ball.X - 9), 1));
            Label(words, taken[^1]);
        }
        if (captain is not { } leader)
            return;
        var place = Stand(leader.Place, leader.IsKeeper, room);
        context.DrawEllipse(Paint.Gold, null, place, Dot, Dot);
        Draw(context, Write(Translation.GetText("captain-mark"), Paint.Ink, 11, FontWeight.Bold), place, .5);
        var armband = Write(leader.Name, Paint.Gold, 12, FontWeight.Bold);
        Rect below = Plate(armband, place.WithY(place.Y + 2 * Dot), .5),
            above = Plate(armband, place.WithY(place.Y - 2 * Dot), .5);
        bool isTaken = place.Y + 3 * Dot > room.Height || taken.Exists(plate => plate.Intersects(below));
        Label(armband, isTaken ? above : below);

        Rect Plate(FormattedText words, Point at, double side)
        {
            double left = Math.Clamp(at.X - words.Width * side, 6, Math.Max(6, room.Width - words.Width - 6)),
                top = Math.Clamp(at.Y - words.Height / 2, 3, room.Height - words.Height - 3);
            return new Rect(left - 5, top - 1, words.Width + 10, words.Height + 2);
        }

        void Label(FormattedText words, Rect plate)
        {
            context.DrawRectangle(Paint.OverScene, null, new RoundedRect(plate, 4));
            context.DrawText(words, plate.TopLeft + new Point(5, 1));
        }
    }

    /// <summary>
    /// Draws the width of the game as an area, and its style as arrows. They point further forward for bold play, have more heads for fast
    /// play, and bend for creative play.
    /// </summary>
    private void DrawPace(DrawingContext context, Rect room)
    {
        double inset =
            shown.width.value switch
            {
                Tactics.WidthNarrow => .2,
                Tactics.WidthNormal => .11,
                _ => .04,
            } * room.Height;
        Shade(context, room.Deflate(new Thickness(0, inset)));
        foreach (double y in new[] { inset, room.Height - inset })
            context.DrawLine(Dashes, new Point(0, y), new Point(room.Width, y));
        double bend = Math.Max(shown.creativity.value - Tactics.CreativityDisciplined, 0) * room.Height * .03,
            tip = (.72 + (shown.mentality.value - Tactics.MentalityNormal) * .1) * room.Width,
            beside = inset + .08 * room.Height;
        foreach (double y in new[] { beside, room.Height / 2, room.Height - beside })
            PitchArrow.Draw(
                context,
                Paint.Bib,
                new Point(tip - .3 * room.Width, y),
                new Point(tip, y),
                bend,
                shown.tempoid.value,
                isEverybodys: true
            );
    }

    /// <summary>Draws the zone between the back line and the place where pressing begins.</summary>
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
        Shade(context, new Rect(back, 0, front - back, room.Height));
        foreach (double x in new[] { back, front })
            context.DrawLine(Dashes, new Point(x, 0), new Point(x, room.Height));
    }

    private static Pen Dashes => new(Paint.Chalk, 2, new DashStyle([3, 2], 0));

    private static void Shade(DrawingContext context, Rect part)
    {
        using var faint = context.PushOpacity(.14);
        context.FillRectangle(Paint.Chalk, part);
    }

    private static void DrawLines(DrawingContext context, Rect room)
    {
        using var faint = context.PushOpacity(.3);
        var pen = new Pen(Paint.Chalk, 1.5);
        double middle = room.Width / 2,
            box = room.Height * .59,
            depth = room.Width * .159;
        // One shape, so that the lines are no brighter where they cross.
        var lines = new GeometryGroup
        {
            Children =
            {
                new LineGeometry(new Point(middle, 0), new Point(middle, room.Height)),
                new EllipseGeometry(new Rect(room.Center, default(Size)).Inflate(room.Height * .135)),
                new RectangleGeometry(new Rect(-2, (room.Height - box) / 2, depth, box)),
                new RectangleGeometry(new Rect(room.Width - depth, (room.Height - box) / 2, depth + 2, box)),
            },
        };
        context.DrawGeometry(null, pen, lines);
    }

    /// <summary>The longer the passes, the longer the arrows.</summary>
    private void DrawWays(DrawingContext context, Rect room)
    {
        byte style = shown.attackingstyle.value;
        double[] lengths = shown.passingstyleid.value switch
        {
            Tactics.PassingStyleShort => [.18],
            Tactics.PassingStyleMixed => [.18, .34, .44],
            Tactics.PassingStyleDirect => [.34],
            _ => [.44],
        };
        if (style is Tactics.AttackingStyleMixed or Tactics.AttackingStyleBothFlanks or Tactics.AttackingStyleLeftFlank)
            Passes(.08);
        if (style is Tactics.AttackingStyleMixed or Tactics.AttackingStyleBothFlanks or Tactics.AttackingStyleRightFlank)
            Passes(.92);
        if (style is Tactics.AttackingStyleMixed or Tactics.AttackingStyleMiddle)
            Passes(.5);

        void Passes(double y)
        {
            foreach (var (row, length) in lengths.Index())
            {
                double at = (y + (y > .5 ? -row : row) * .1) * room.Height,
                    tip = room.Width * .93;
                PitchArrow.Draw(context, Paint.Bib, new Point(tip - length * room.Width, at), new Point(tip, at), isEverybodys: true);
            }
        }
    }

    /// <summary>What the wingers do with the ball, and where the forwards finish.</summary>
    private void DrawFinish(DrawingContext context, Rect room)
    {
        foreach (bool isLeft in new[] { true, false })
        {
            switch (shown.attwingers.value)
            {
                case Tactics.WingersOverlappingRuns:
                    Run((.97, .2), (.95, .42), isLeft);
                    break;
                case Tactics.WingersEarlyCrosses:
                    Run((.74, .2), (.93, .42), isLeft);
                    break;
                case Tactics.WingersWorkIntoBox:
                    Run((.8, .16), (.87, .32), isLeft);
                    break;
            }
            if (shown.attforwards.value == Tactics.ForwardsWorkIntoBox)
                Run((.82, .44), (.92, .46), isLeft);
            else if (shown.attforwards.value == Tactics.ForwardsShootOnSight)
                Run((.7, .38), (.99, .48), isLeft);
        }

        void Run((double X, double Y) from, (double X, double Y) to, bool isLeft) =>
            PitchArrow.Draw(context, Paint.Info, At(from, isLeft), At(to, isLeft), 0, 1);

        Point At((double X, double Y) place, bool isLeft) => new(place.X * room.Width, (isLeft ? place.Y : 1 - place.Y) * room.Height);
    }
}
