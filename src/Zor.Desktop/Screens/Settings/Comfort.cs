using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The user's settings for the size of texts, for motion and for full screen.</summary>
public static class Comfort
{
    private const string TextKey = "TextSize",
        MotionKey = "LessMotion",
        ScreenKey = "FullScreen";

    /// <summary>The text sizes to choose from, in per cent.</summary>
    public static IReadOnlyList<int> TextSizes { get; } = [100, 110, 125];

    /// <summary>The chosen one of <see cref="TextSizes"/>; the first one when the stored value is invalid.</summary>
    public static int TextSize
    {
        get => Settings.GetInt(TextKey) is var stored && TextSizes.Contains(stored) ? stored : TextSizes[0];
        set
        {
            Settings.SetInt(TextKey, value);
            if (Stage.Current is { } stage)
                Apply(stage);
        }
    }

    /// <summary>Whether a text size is any larger than the one before it. In a small window it may not be.</summary>
    public static bool HasRoom(int size) =>
        size == TextSizes[0]
        || Stage.Current is not { } stage
        || ScaleOf(stage, size) > ScaleOf(stage, TextSizes.Last(smaller => smaller < size));

    public static bool LessMotion
    {
        get => Settings.GetInt(MotionKey) == 1;
        set
        {
            Settings.SetInt(MotionKey, value ? 1 : 0);
            Motion.Less = value;
        }
    }

    /// <summary>Whether the game covers the whole screen, including the desktop's bars.</summary>
    public static bool FullScreen
    {
        get => Settings.GetInt(ScreenKey) == 1;
        set
        {
            Settings.SetInt(ScreenKey, value ? 1 : 0);
            if (Stage.Current is { } stage && TopLevel.GetTopLevel(stage) is Window window)
                window.WindowState = StateOfWindow;
        }
    }

    public static WindowState StateOfWindow => FullScreen ? WindowState.FullScreen : WindowState.Maximized;

    private static double ScaleOf(Stage stage, int size) => StageScale.Of(stage.Bounds.Width, stage.Bounds.Height, size / 100.0);

    /// <summary>Makes a window follow what is stored.</summary>
    public static void Apply(Stage stage)
    {
        stage.TextSize = TextSize / 100.0;
        Motion.Less = LessMotion;
    }
}
