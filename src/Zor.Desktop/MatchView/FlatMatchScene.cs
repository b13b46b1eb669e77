using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using ME;

namespace Zor.Desktop;

/// <summary>A match from above, with room for the panels round the pitch.</summary>
public sealed class FlatMatchScene : IMatchScene
{
    private readonly PitchView pitch = new() { Ground = new Rect(-56, -55, 112, 107) };
    private WatchedMatch? match;

    public FlatMatchScene() =>
        pitch.Picture = canvas =>
        {
            if (match != null)
            {
                DrawMen(canvas, match);
                DrawNotes(canvas, match);
            }
        };

    public Control View => pitch;

    /// <inheritdoc cref="PitchView.Clear"/>
    public (double From, double To) Clear
    {
        set => pitch.Clear = value;
    }

    public void Draw(WatchedMatch match, double seconds)
    {
        this.match = match;
        pitch.Mowing = match.Ground?.Mowing ?? 0;
        pitch.InvalidateVisual();
    }

    public void Close() => match = null;

    private static void DrawMen(PitchCanvas canvas, WatchedMatch match)
    {
        var shown = match.Shown;
        foreach (var man in shown.Men)
        {
            var (fill, on) = match.ShirtOf(man);
            canvas.Man(man.Place, man.Heading, man.Player.playerSetup.number.ToString(CultureInfo.InvariantCulture), fill, on);
        }
        canvas.Ball(shown.Ball);
        foreach (var man in shown.Men)
            if (
                MatchSettings.PlayerNames == 2
                || MatchSettings.PlayerNames == 1 && shown.State.engineState < engineStates.OUT_OF_PLAY && IsOnBall(man, shown.State)
            )
                canvas.Sign(man.Place, man.Player.playerSetup.CalledName, new Vector(0, -canvas.Zoom * 1.1 - 16));
    }

    private static void DrawNotes(PitchCanvas canvas, WatchedMatch match)
    {
        foreach (var line in match.Lines)
            canvas.Path([line.Start.ToPitch(), line.End.ToPitch()], ClubPaint.Brush(line.Colour.ToSkia()), 2);
        foreach (var note in match.Notes)
            canvas.Sign(note.Place, note.Words, default);
    }

    private static bool IsOnBall(MatchSample.Man man, cState state) =>
        man.Player.playerNum == state.playerOnBall && man.Player.team.homeAway == state.teamInPlay;
}
