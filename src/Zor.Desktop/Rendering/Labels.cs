using System.Globalization;
using System.Numerics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Writes the labels of a scene over its picture, so that they stay sharp even if the picture is coarse. Also draws the lines of
/// developers.
/// </summary>
sealed class Labels : Control
{
    // Labels keep their side of the picture when the layout runs from right to left.
    protected override bool BypassFlowDirectionPolicies => true;

    private const double TextSize = 14,
        PlateHeight = 24,
        Side = 8,
        LineHeight = 3,
        LineWidth = 2,
        Corner = 4;

    /// <summary>Lines are cut off where they come nearer to the camera than this, in metres.</summary>
    private const float Nearest = .1f;

    private readonly Dictionary<Label, FormattedText> texts = [];
    private Scene? scene;

    public Labels() => IsHitTestVisible = false;

    public Scene? Scene
    {
        get => scene;
        set
        {
            scene = value;
            texts.Clear();
        }
    }

    public override void Render(DrawingContext context)
    {
        // The toolkit only draws the area that has changed, together with the 3D picture below. If that were just the labels, a piece of
        // the next picture would stand in the last one for a moment. So the whole area is drawn.
        context.FillRectangle(Paint.None, new Rect(Bounds.Size));
        if (scene == null || scene.Labels.Count + scene.Lines.Count == 0 || Bounds.Height <= 0)
            return;
        double scale = StageScale.Of(Bounds.Width, Bounds.Height, 1);
        var camera = scene.Camera.Matrix((float)(Bounds.Width / Bounds.Height));
        foreach (var line in scene.Lines)
            Draw(context, line, camera);
        for (int i = 0; i < scene.Labels.Count; i++)
        {
            var label = scene.Labels[i];
            var at = Vector4.Transform(label.Place, camera);
            if (label.Opacity <= 0 || at.W <= 0)
                continue;
            var foot = PointOf(at);
            using var place = context.PushTransform(Matrix.CreateScale(scale, scale) * Matrix.CreateTranslation(foot.X, foot.Y));
            using var faint = context.PushOpacity(label.Opacity);
            Draw(context, label);
        }
    }

    private Point PointOf(Vector4 seen) => new((seen.X / seen.W + 1) / 2 * Bounds.Width, (1 - seen.Y / seen.W) / 2 * Bounds.Height);

    private void Draw(DrawingContext context, DebugLine line, Matrix4x4 camera)
    {
        Vector4 from = Vector4.Transform(line.Start.ToPitch().ToScene(), camera),
            to = Vector4.Transform(line.End.ToPitch().ToScene(), camera);
        if (from.W < Nearest && to.W < Nearest)
            return;
        // What lies behind the camera is cut off.
        if (from.W < Nearest)
            from = Vector4.Lerp(to, from, (to.W - Nearest) / (to.W - from.W));
        else if (to.W < Nearest)
            to = Vector4.Lerp(from, to, (from.W - Nearest) / (from.W - to.W));
        context.DrawLine(new Pen(ClubPaint.Brush(line.Colour.ToSkia()), LineWidth), PointOf(from), PointOf(to));
    }

    private void Draw(DrawingContext context, Label label)
    {
        if (!texts.TryGetValue(label, out var text))
            texts[label] = text = new(
                label.Words,
                CultureInfo.CurrentCulture,
                FlowDirection.LeftToRight,
                new Typeface(FontFamily.Default, weight: FontWeight.Bold),
                TextSize,
                Paint.Chalk
            );
        var plate = new Rect(-text.Width / 2 - Side, -PlateHeight, text.Width + 2 * Side, PlateHeight);
        context.DrawRectangle(Paint.OverScene, null, plate, Corner, Corner);
        context.FillRectangle(label.Line, new Rect(plate.X, plate.Bottom - LineHeight, plate.Width, LineHeight));
        if (label is { Bar: { } part, BarColour: { } colour })
            context.FillRectangle(colour, new Rect(plate.X, plate.Bottom + 2, plate.Width * part, LineHeight));
        context.DrawText(text, new Point(plate.X + Side, plate.Y + (PlateHeight - LineHeight - text.Height) / 2));
    }
}
