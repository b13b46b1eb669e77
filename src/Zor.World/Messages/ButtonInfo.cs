namespace Zor.World;

/// <summary>A button below a message.</summary>
public sealed class ButtonInfo
{
    public string TextKey { get; set; } = "";

    public int Type { get; set; }
}
