namespace Zor.World;

/// <summary>How messages of one kind are written and filed.</summary>
public sealed class MessageTemplate
{
    /// <summary>The name of a <see cref="MessageID"/>.</summary>
    public string TemplateID { get; set; } = "";

    public int Type { get; set; }

    public MessageSubType SubType { get; set; }

    public List<TextStringDictionary> TitleStrings { get; set; } = [];

    public List<TextStringDictionary> TextStrings { get; set; } = [];

    public bool HasResponses { get; set; }

    public List<MessageResponse> Responses { get; set; } = [];

    /// <summary>Whether the message names a newspaper or a sponsor.</summary>
    public bool HasSponsor { get; set; }

    /// <summary>The newspaper or sponsor to name; -1 for a random one.</summary>
    public int SponsorID { get; set; } = -1;

    public List<ButtonInfo> ButtonTypes { get; set; } = [];

    /// <summary>The wording, or -1 for the first.</summary>
    public int StringToUse { get; set; } = -1;

    public MessageFilterType FilterType { get; set; }

    /// <summary>The lines of the chosen wording.</summary>
    public List<string> Lines => TextStrings.Count == 0 ? [] : TextStrings[Math.Clamp(StringToUse, 0, TextStrings.Count - 1)].value;

    /// <summary>A copy that can be changed while a message is written.</summary>
    public MessageTemplate DeepCopy()
    {
        var copy = (MessageTemplate)MemberwiseClone();
        copy.TitleStrings = TitleStrings.ConvertAll(Copy);
        copy.TextStrings = TextStrings.ConvertAll(Copy);
        copy.Responses = Responses.ConvertAll(response => response with { });
        copy.ButtonTypes = ButtonTypes.ConvertAll(button => button with { });
        return copy;
    }

    private static TextStringDictionary Copy(TextStringDictionary wording) => new() { key = wording.key, value = [.. wording.value] };
}
