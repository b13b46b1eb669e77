namespace Zor.World;

/// <summary>The inbox and the news of the user's club.</summary>
public static partial class Messages
{
    private const string Asset = "MessageTemplate";
    private const int FiledNowhere = -1;

    /// <summary>Every template, as the game's files list them.</summary>
    public static List<MessageTemplate> MessageTemplatesList => field ??= TuningFile.Read<MessageTemplateList>(Asset).Templates;

    /// <summary>A template of one's own to change.</summary>
    public static MessageTemplate GetTemplate(MessageID ID)
    {
        string name = ID.ToString();
        if (MessageTemplatesList.Find(template => template.TemplateID == name) is { } found)
            return found.DeepCopy();
        Debug.LogError($"There is no template for the message {name}");
        return new MessageTemplate { TemplateID = name, Type = FiledNowhere };
    }
}
