namespace Zor.World;

/// <summary>Handles the user's inbox and the news.</summary>
public static partial class Messages
{
    private const string Asset = "MessageTemplate";
    private const int FiledNowhere = -1;

    /// <summary>All templates from the game's files.</summary>
    public static List<MessageTemplate> MessageTemplatesList => field ??= TuningFile.Read<MessageTemplateList>(Asset).Templates;

    /// <summary>A copy of a template that the caller may change.</summary>
    public static MessageTemplate GetTemplate(MessageID ID)
    {
        string name = ID.ToString();
        if (MessageTemplatesList.Find(template => template.TemplateID == name) is { } found)
            return found.DeepCopy();
        Debug.LogError($"There is no template for the message {name}");
        return new MessageTemplate { TemplateID = name, Type = FiledNowhere };
    }
}
