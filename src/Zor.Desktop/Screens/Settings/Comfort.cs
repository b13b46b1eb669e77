using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>How large the player wants his texts and how much may move; kept with his settings.</summary>
public static class Comfort
{
    private const string TextKey = "TextSize",
        MotionKey = "LessMotion",
        ScreenKey = "FullScreen";

    /// <summary>The sizes to choose from, in hundredths.</summary>
    public static IReadOnlyList<int> TextSizes { get; } = [100, 110, 125];

    /// <summary>One of <see cref="TextSizes"/>, whatever the stored value says.</summary>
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

    /// <summary>False for a size that a small window can't show any larger than the one before.</summary>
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

    /// <summary>Whether the game hides the desktop's bars.</summary>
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
