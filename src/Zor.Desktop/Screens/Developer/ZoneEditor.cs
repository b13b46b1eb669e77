using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using ME;

namespace Zor.Desktop;

/// <summary>
/// Edits the zone in which players of a role move, with and without the ball. Its corners can be dragged. Matches use it at once, and it
/// can be copied as code for the sources.
/// </summary>
public sealed class ZoneEditor : StackPanel
{
    /// <summary>How near to a corner a press has to be, in metres.</summary>
    private const double Near = 3;

    private static readonly PlayerRoles[] roles = [.. Enum.GetValues<PlayerRoles>().Where(role => role > PlayerRoles.MODERN_KEEPER)];

    private readonly PitchView pitch = new()
    {
        Height = 320,
        Ground = new Rect(-25, -25, 85, 50),
        Cursor = new Cursor(StandardCursorType.Hand),
    };

    private int role;
    private bool isDefending;
    private int held = -1;

    public ZoneEditor()
    {
        Spacing = 8;
        pitch.Picture = Draw;
        pitch.PointerPressed += (_, e) => held = CornerAt(e.GetPosition(pitch));
        pitch.PointerReleased += (_, _) => held = -1;
        pitch.PointerMoved += (_, e) => Drag(e.GetPosition(pitch));
        Children.AddRange([
            new WrapPanel
            {
                ItemSpacing = 12,
                LineSpacing = 8,
                Children =
                {
                    new ChoiceBox("Role", roles.Select(one => (ChoiceView)one.ToString().Replace('_', ' ')), 0, Choose) { Width = 260 },
                    Pose.Button("More corners", () => Change([.. Zone, Next])),
                    Pose.Button("Fewer corners", () => Change([.. Zone.SkipLast(1)])),
                    Pose.Button("Copy as code", () => Code.CopyToClipboard()),
                },
            },
            new StepBar(
                "His side",
                ["has the ball", "defends"],
                0,
                chosen =>
                {
                    isDefending = chosen == 1;
                    pitch.InvalidateVisual();
                }
            ),
            pitch,
        ]);
    }

    private v2d[] Zone =>
        isDefending
            ? FormationZoneData.GetDefendingRoleFormationZone(roles[role])
            : FormationZoneData.GetAttackingRoleFormationZone(roles[role]);

    /// <summary>Where a new corner appears: a little behind the last but one.</summary>
    private v2d Next => Zone.Length > 1 ? Zone[^2] with { x = Zone[^2].x - 2 } : new v2d(0, 5);

    /// <summary>The zone as the code that the table of zones contains.</summary>
    private string Code =>
        $"[{string.Join(", ", Zone.Select(corner => string.Create(CultureInfo.InvariantCulture, $"new({corner.x:0.#}f, {corner.y:0.#}f)")))}]";

    private void Choose(int chosen)
    {
        role = chosen;
        pitch.InvalidateVisual();
    }

    private void Change(v2d[] zone)
    {
        FormationZoneData.Replace(Zone, zone);
        pitch.InvalidateVisual();
    }

    private int CornerAt(Point point)
    {
        var place = pitch.PlaceAt(point);
        var zone = Zone;
        int nearest = -1;
        double least = Near;
        for (int i = 0; i < zone.Length; i++)
            if (v3d.distXY(place, new v3d(zone[i].x, zone[i].y)) is var distance && distance < least)
                (nearest, least) = (i, distance);
        return nearest;
    }

    private void Drag(Point point)
    {
        if (held < 0 || held >= Zone.Length)
            return;
        var place = pitch.PlaceAt(point);
        v2d[] zone = [.. Zone];
        zone[held] = new v2d(MathF.Round(place.vx, 1), MathF.Round(place.vy, 1));
        Change(zone);
    }

    private void Draw(PitchCanvas canvas)
    {
        v3d[] corners = [.. Zone.Select(corner => new v3d(corner.x, corner.y))];
        using (canvas.Context.PushOpacity(.35))
            for (int i = 2; i < corners.Length; i++)
                canvas.Area(corners.AsSpan(i - 2, 3), Paint.Info);
        foreach (var corner in corners)
            canvas.Dot(corner, Paint.Bib, 5);
        canvas.Man(default, MathF.PI / 2, "", Paint.Gold, Paint.Ink);
    }
}
