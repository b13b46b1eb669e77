namespace Zor.Core;

/// <summary>Diagnostic lines over the running game; each is an error in the log as well.</summary>
public sealed class InGameErrorDisp
{
    private const int toRefreshAfter = 10;

    private static InGameErrorDisp? instance;

    private int lines;

    /// <summary>Raised with the new text, on the thread that wrote it.</summary>
    public event Action<string>? TextChanged;

    public string Text { get; private set; } = "";

    public static InGameErrorDisp Instance() => instance ??= new InGameErrorDisp();

    public void SetText(string val)
    {
        Text = val;
        TextChanged?.Invoke(val);
    }

    public void AppendText(string val)
    {
        Debug.LogError(val);
        if (++lines > toRefreshAfter)
        {
            Text = "";
            lines = 0;
        }
        SetText($"{Text}\n{val}");
    }
}
