using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>A role as a small pitch: where the man stands, and where he or his passes go.</summary>
public sealed class RolePicture : Control
{
    // Left stays left, also in languages that are written from the right.
    protected override bool BypassFlowDirectionPolicies => true;

    // X leads from the own goal at the left to the other goal at the right.
    // csharpier-ignore
    private static readonly Dictionary<PlayerRoles, (double X, double Y)[]> Ways = new()
    {
        [PlayerRoles.KEEPER] = [(.07, .5)],
        [PlayerRoles.MODERN_KEEPER] = [(.07, .5), (.3, .5)],
        [PlayerRoles.STOPPER] = [(.2, .5), (.42, .5)],
        [PlayerRoles.GENERAL_DEF] = [(.2, .5)],
        [PlayerRoles.BALL_PLAYING_DEF] = [(.2, .5), (.62, .25)],
        [PlayerRoles.FULL_BACK] = [(.2, .2), (.45, .2)],
        [PlayerRoles.WING_BACK] = [(.25, .2), (.9, .2)],
        [PlayerRoles.BALL_WINNING_MID] = [(.5, .5), (.28, .25), (.28, .75)],
        [PlayerRoles.DEEP_LYING_PLAYMAKER] = [(.38, .5), (.75, .25), (.75, .75)],
        [PlayerRoles.BOX_TO_BOX] = [(.5, .5), (.15, .5), (.85, .5)],
        [PlayerRoles.GENERAL_MID] = [(.5, .5)],
        [PlayerRoles.PLAYMAKER] = [(.5, .5), (.82, .25), (.82, .75)],
        [PlayerRoles.WIDE_MID] = [(.5, .2), (.75, .2)],
        [PlayerRoles.WINGER] = [(.6, .2), (.95, .2)],
        [PlayerRoles.ADV_PLAYMAKER] = [(.65, .5), (.92, .25), (.92, .75)],
        [PlayerRoles.SUPPORT_STRIKER] = [(.68, .5), (.92, .5)],
        [PlayerRoles.TARGET_MAN] = [(.88, .5), (.65, .25), (.65, .75)],
        [PlayerRoles.FINISHER] = [(.75, .5), (.98, .5)],
        [PlayerRoles.WIDE_FORWARD] = [(.7, .2), (.93, .5)],
        [PlayerRoles.DEEP_LYING_FORWARD] = [(.88, .5), (.6, .5)],
        [PlayerRoles.GENERAL_FORWARD] = [(.85, .5)],
    };

    private PlayerRoles role;

    public RolePicture() => (Width, Height) = (60, 36);

    public PlayerRoles Role
    {
        set
        {
            role = value;
            InvalidateVisual();
        }
    }

    public override void Render(DrawingContext context)
    {
        var room = new Rect(Bounds.Size);
        context.DrawRectangle(Paint.TurfRound, null, room, 3, 3);
        using (context.PushOpacity(.3))
            context.DrawLine(new Pen(Paint.Chalk), new Point(room.Width / 2, 0), new Point(room.Width / 2, room.Height));
        if (!Ways.TryGetValue(role, out var ways))
            return;
        var man = At(ways[0]);
        foreach (var way in ways.Skip(1))
            PitchArrow.Draw(context, Paint.Bib, man, At(way), size: 6);
        context.DrawEllipse(Paint.Club, new Pen(Paint.Chalk), man, 4, 4);

        Point At((double X, double Y) place) => new(place.X * room.Width, place.Y * room.Height);
    }
}
