using System.Text.Json.Serialization;

namespace Zor.World;

/// <summary>The packaged file of message templates.</summary>
public sealed class MessageTemplateList
{
    [JsonPropertyName("templates")]
    public List<MessageTemplate> Templates { get; set; } = [];
}
