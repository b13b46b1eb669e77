using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Shows that the career is being saved, and then whether that worked.</summary>
public class SaveToast : Notice
{
    /// <summary>A save that says nothing for this long is shown as failed.</summary>
    private const float Patience = 10f;

    /// <summary>Seconds for which its end stays.</summary>
    private const float Hold = 2f;

    private readonly TextBlock text = new() { VerticalAlignment = VerticalAlignment.Center };
    private readonly LoadSpinner turning = new()
    {
        Width = 24,
        Height = 24,
        IsVisible = false,
    };
    private readonly Sprite tick = Mark("save_tick", Paint.Pos),
        cross = Mark("save_cross", Paint.Neg);
    private Routine? patience,
        ending;
    private bool gaveUp;

    public SaveToast()
        : base(HorizontalAlignment.Right)
    {
        Node.SetId(this, "SaveToast");
        Node.SetId(text, "Text");
        Node.SetId(turning, "SaveSpinner");
        Node.SetId(tick, "SaveTick");
        Node.SetId(cross, "SaveCross");
        IsHitTestVisible = false;
        Child = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 12,
            Children =
            {
                new Panel
                {
                    Width = 24,
                    Height = 24,
                    VerticalAlignment = VerticalAlignment.Center,
                    Children = { turning, tick, cross },
                },
                text,
            },
        };
    }

    /// <summary>True from the start of a save until its end is shown.</summary>
    public bool IsWaiting => patience is { IsRunning: true };

    public string Text => text.Text ?? "";

    public double TickFill => tick.FillAmount;

    public double CrossFill => cross.FillAmount;

    public double SpinnerFill => turning.FillAmount;

    public void ShowSaveToast()
    {
        // The end of the save before would fade this one out with it.
        ending?.Stop();
        patience?.Stop();
        gaveUp = false;
        text.Text = Translation.GetText("saving-please-wait");
        turning.FillAmount = 1;
        turning.IsVisible = true;
        tick.FillAmount = cross.FillAmount = 0;
        Opacity = 1;
        IsVisible = true;
        patience = Routines.Current.Start(LosePatience());
    }

    public void ShowDoneSaving(bool success)
    {
        if (IsWaiting)
        {
            patience!.Stop();
            ending = Routines.Current.Start(TransitionSaveIcons(success));
        }
        else if (gaveUp)
        {
            // It was only slow. What the indicator said is put right.
            gaveUp = false;
            if (success)
                ToastController.Instance.ShowToast(Translation.GetText("msg-save-successful"), ToastKind.Good);
        }
    }

    private IEnumerable<Wait> LosePatience()
    {
        // On a slow disk a long career takes longer, and nothing is wrong.
        for (float left = Patience; left > 0 || Save.saveInProgress; left -= Routines.Current.RealFrameTime)
        {
            yield return Wait.NextFrame;
            MakeWay();
        }
        gaveUp = true;
        ending = Routines.Current.Start(TransitionSaveIcons(false));
    }

    private IEnumerable<Wait> TransitionSaveIcons(bool success)
    {
        yield return Wait.Seconds(1);
        float t = 0;
        while (t <= 1)
        {
            yield return Wait.EndOfFrame;
            t += Routines.Current.FrameTime / .3f;
            turning.FillAmount = Math.Max(0, 1 - t);
        }
        turning.IsVisible = false;
        t = 0;
        while (t <= 1)
        {
            yield return Wait.EndOfFrame;
            t += 4 * Routines.Current.FrameTime;
        }
        text.Text = Translation.GetText(success ? "msg-save-successful" : "msg-save-failed");
        var mark = success ? tick : cross;
        t = 0;
        while (t < 1)
        {
            yield return Wait.EndOfFrame;
            t = Math.Min(1, t + 2 * Routines.Current.FrameTime);
            mark.FillAmount = t;
        }
        yield return Wait.EndOfFrame;
        ending = Routines.Current.Start(HideSaveToast());
    }

    private IEnumerable<Wait> HideSaveToast()
    {
        for (float left = Hold; left > 0; left -= Routines.Current.RealFrameTime)
        {
            yield return Wait.NextFrame;
            MakeWay();
        }
        for (float t = 0; t < 1; )
        {
            yield return Wait.NextFrame;
            t = Math.Min(1, t + Routines.Current.FrameTime * .5f);
            Opacity = 1 - t;
        }
        IsVisible = false;
    }

    private static Sprite Mark(string icon, IBrush colour) =>
        new()
        {
            Source = new DrawingImage(new GeometryDrawing { Geometry = Icons.Outline(icon), Brush = colour }),
            Fill = SpriteFill.Radial,
            FillAmount = 0,
            Width = 22,
            Height = 22,
        };
}
