using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Shows that the career is being saved, and then whether it has worked.</summary>
public class SaveToast : Notice
{
    /// <summary>Seconds after which a save without a result is shown as failed.</summary>
    private const float Patience = 10f;

    /// <summary>Seconds for which the result is shown.</summary>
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

    /// <summary>Whether a save is being shown that has no result yet.</summary>
    public bool IsWaiting => patience is { IsRunning: true };

    public string Text => text.Text ?? "";

    public double TickFill => tick.FillAmount;

    public double CrossFill => cross.FillAmount;

    public double SpinnerFill => turning.FillAmount;

    public void ShowSaveToast()
    {
        // Stops the fading of the last save's result, which would hide this one as well.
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
            // The save was only slow, but has been shown as failed. This corrects that.
            gaveUp = false;
            if (success)
                ToastController.Instance.ShowToast(Translation.GetText("msg-save-successful"), ToastKind.Good);
        }
    }

    private IEnumerable<Wait> LosePatience()
    {
        // While the save is still running, waits longer: on a slow disk a long career takes time.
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
