namespace Zor.World;

/// <summary>An answer that the user can give to a message.</summary>
public sealed class MessageResponse
{
    public string Text { get; set; } = "";

    public int EffectID { get; set; }
}
