namespace Zor.World;

/// <summary>An answer that the user can choose. In a template its text is a key, in a message it is the final text.</summary>
public sealed record MessageResponse
{
    public string Text { get; set; } = "";

    public ResponseEffectID EffectID { get; set; }
}
