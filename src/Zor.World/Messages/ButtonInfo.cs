namespace Zor.World;

/// <summary>A button below a message.</summary>
public sealed record ButtonInfo
{
    public string TextKey { get; set; } = "";

    public MessageButtonType Type { get; set; }
}
