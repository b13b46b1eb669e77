using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>Draws a match from above. Switches decide how much of what the engine thinks is drawn as well.</summary>
public sealed class MatchLayers
{
    private const float Ahead = 4f,
        Step = .25f;

    private readonly (string Name, Action<PitchCanvas, MatchPlayback, MatchSample> Draw)[] all;
    private readonly Switch[] switches;
    private readonly (ClubPaint Home, ClubPaint Away) colours;

    public MatchLayers(ClubLook home, ClubLook away)
    {
        colours = ClubPaint.Pair(home, away);
        all =
        [
            ("Zones of the roles", DrawZones),
            ("Back and front lines", DrawLines),
            ("Offside line", DrawOffside),
            ("Formation places", DrawPlaces),
            ("Planned runs", DrawRuns),
            ("Path of the ball", DrawBallPath),
        ];
        switches = [.. all.Select(_ => new Switch())];
    }

    /// <summary>The player who is marked for a close look.</summary>
    public cPlayer? Tagged { get; set; }

    public IBrush ColourOf(int team) => (team == 0 ? colours.Home : colours.Away).Fill;

    public void ShowAll()
    {
        foreach (var one in switches)
            one.IsChecked = true;
    }

    /// <summary>A line with a switch for each layer.</summary>
    public IEnumerable<Control> Switches(Action changed)
    {
        for (int i = 0; i < all.Length; i++)
        {
            switches[i].IsCheckedChanged += (_, _) => changed();
            Avalonia.Automation.AutomationProperties.SetName(switches[i], all[i].Name);
            var name = new TextBlock { Text = all[i].Name, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center };
            DockPanel.SetDock(switches[i], Dock.Right);
            yield return new DockPanel { Children = { switches[i], name } };
        }
    }

    /// <summary>Marks the player who is nearest to a place. If he is marked already, removes the mark.</summary>
    public void Tag(MatchPlayback play, v3d place)
    {
        using (play.Match.sim.At(play.Shown.Time))
        {
            var nearest = play.Match.findNearestPlayer(place, 0f)[0];
            Tagged = nearest == Tagged ? null : nearest;
        }
    }

    public void Draw(PitchCanvas canvas, MatchPlayback play)
    {
        var shown = play.Shown;
        for (int i = 0; i < all.Length; i++)
        {
            if (switches[i].IsChecked == true)
                all[i].Draw(canvas, play, shown);
        }
        shown.DrawMen(canvas, colours);
        canvas.Ball(shown.Ball);
        if (Tagged != null)
            DrawTag(canvas, play, shown);
        if (play.debug.orderedKick is { } target)
            canvas.Target(target, Paint.Bib);
    }

    /// <summary>Everything that is known about the marked player.</summary>
    public string? Describe(MatchSample shown)
    {
        foreach (var man in shown.Men.Where(man => man.Player == Tagged))
        {
            var kept = man.Kept;
            return string.Create(
                CultureInfo.InvariantCulture,
                $"""
                {man.Player.playerSetup.number} {man.Player.playerSetup.surName}
                {kept.tacticalPos}, {MatchdayTacticsData.GetRoleName(kept.tacticalRole)}, {v3d.length(
                    man.Player.newRun.velocityAbs(shown.Time)
                ):0.0} m/s
                Freshness {kept.freshness:0.00}, energy {kept.energy:0.00}
                Threat {kept.threat:0.00}, {v3d.distXY(man.Place, kept.formationPitchPos):0.0} m from his place
                """
            );
        }
        return null;
    }

    private ClubPaint PaintOf(MatchSample.Man man) => man.Player.team.homeAway == TeamID.HOME ? colours.Home : colours.Away;

    private void DrawZones(PitchCanvas canvas, MatchPlayback play, MatchSample shown)
    {
        using var faint = canvas.Context.PushOpacityMask(Paint.Faint(.1)!, canvas.Box(-60, -50, 60, 50));
        foreach (var man in shown.Men.Where(man => man.Kept.teamPos != 1))
        {
            var team = man.Player.team;
            var zone =
                team.homeAway == shown.State.attackersID
                    ? FormationZoneData.GetAttackingRoleFormationZone(man.Kept.tacticalRole)
                    : FormationZoneData.GetDefendingRoleFormationZone(man.Kept.tacticalRole);
            var corners = Array.ConvertAll(
                zone,
                corner =>
                    man.Kept.formationPitchPos + v3d.pitchPos(shown.State.teams[team.index].goalDirection, new v3d(corner.x, corner.y))
            );
            // Every three neighbouring corners make a triangle.
            for (int i = 2; i < corners.Length; i++)
                canvas.Area(corners.AsSpan(i - 2, 3), PaintOf(man).Fill);
        }
    }

    private void DrawLines(PitchCanvas canvas, MatchPlayback play, MatchSample shown)
    {
        foreach (var team in play.Match.teams)
        {
            var kept = shown.State.teams[team.index];
            foreach (float line in (ReadOnlySpan<float>)[kept.backline, kept.frontline])
                Across(canvas, (line - cSoccerEngine.pitchHalfLength) * kept.goalDirection, ColourOf(team.index), dashed: false);
        }
    }

    // Draws the offside line, which the defending side sets for its opponent.
    private static void DrawOffside(PitchCanvas canvas, MatchPlayback play, MatchSample shown)
    {
        var attackers = play.Match.teams[shown.State.attackersID == TeamID.AWAY ? 1 : 0];
        using (play.Match.sim.At(shown.Time))
            Across(
                canvas,
                attackers.otherTeam.findOffsideLine(0f, 0f) * shown.State.teams[attackers.index].goalDirection,
                Paint.Warn,
                dashed: true
            );
    }

    private static void Across(PitchCanvas canvas, float x, IBrush colour, bool dashed) =>
        canvas.Path([new(x, -cSoccerEngine.pitchHalfWidth), new(x, cSoccerEngine.pitchHalfWidth)], colour, 2.5, dashed);

    private void DrawPlaces(PitchCanvas canvas, MatchPlayback play, MatchSample shown)
    {
        foreach (var man in shown.Men)
        {
            canvas.Path([man.Place, man.Kept.formationPitchPos], PaintOf(man).Fill, 1.5, dashed: true);
            canvas.Dot(man.Kept.formationPitchPos, PaintOf(man).Fill, 5);
        }
    }

    private static void DrawRuns(PitchCanvas canvas, MatchPlayback play, MatchSample shown)
    {
        foreach (var man in shown.Men)
            canvas.Path(Way(man.Player.newRun.positionAbs, shown.Time), Paint.Chalk, 2);
    }

    private static void DrawBallPath(PitchCanvas canvas, MatchPlayback play, MatchSample shown) =>
        canvas.Path(Way(play.Match.ball.getPositionAbs, shown.Time), Paint.Bib, 2.5);

    private static v3d[] Way(Func<float, v3d> placeAt, float from)
    {
        var way = new v3d[(int)(Ahead / Step) + 1];
        for (int i = 0; i < way.Length; i++)
            way[i] = placeAt(from + i * Step);
        return way;
    }

    // Marks a player with a cross, and with rays for the turn that he began with, the turn that he was given, and his heading now. A player
    // who can't be given orders at the moment gets a box.
    private void DrawTag(PitchCanvas canvas, MatchPlayback play, MatchSample shown)
    {
        using var now = play.Match.sim.At(shown.Time);
        foreach (var man in shown.Men)
        {
            if (man.Player.getIndyType(0f) != indyTypes.NONE)
                canvas.Frame(man.Place, 1.4f, Paint.Neg);
            if (man.Player != Tagged)
                continue;
            var turn = man.Kept.personState.rot;
            Ray(turn.angle(0f), Paint.Neg);
            Ray(turn.debugAng1, Paint.Ink);
            Ray(man.Heading, Paint.Pos);
            canvas.Target(man.Place, Paint.Chalk);

            void Ray(float angle, IBrush colour) =>
                canvas.Path([man.Place, man.Place + new v3d(MathF.Sin(angle), -MathF.Cos(angle)) * 3f], colour, 3);
        }
    }
}
