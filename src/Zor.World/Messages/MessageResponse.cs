namespace Zor.World;

/// <summary>An answer that the user can give to a message: a key in a template, the finished text in a message.</summary>
public sealed record MessageResponse
{
    public string Text { get; set; } = "";

    public ResponseEffectID EffectID { get; set; }
}
