using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zor.World;

/// <remarks>The conversation with the help desk, which is kept with the settings, and what the user thinks of the game.</remarks>
public sealed partial class LocalGameServer
{
    /// <summary>The file in the data folder to which all feedback is added.</summary>
    public const string FeedbackFile = "feedback.txt";

    private const string Conversation = "supportticket";

    private static JsonObject Ticket() =>
        new() { ["supporttickets"] = JsonSerializer.SerializeToNode(StoredSettingSerializer.Load<TicketData>(Conversation)) };

    /// <summary>Begins a conversation, which replaces the one before.</summary>
    private static JsonObject OpenTicket(JsonObject request) => Hear(new TicketData { TicketID = $"{Now}" }, request);

    private static JsonObject ReplyToTicket(JsonObject request) =>
        StoredSettingSerializer.Load<TicketData>(Conversation) is { Status: not TicketData.Closed } ticket
            ? Hear(ticket, request)
            : Refused();

    private static JsonObject KeepFeedback(JsonObject request)
    {
        string moment = AppState.Clock.GetLocalNow().ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);
        try
        {
            File.AppendAllText(DataFolder.PathOf(FeedbackFile), $"{moment}\n{request["message"]!.GetValue<string>()}\n\n");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning(fault);
            return Refused();
        }
        return new JsonObject { ["success"] = true };
    }

    private static JsonObject Hear(TicketData ticket, JsonObject request)
    {
        if (OnlineServices.Desk is not { } desk)
            return Refused();
        if (request["message"]?.GetValue<string>() is { } message)
        {
            ticket.Comments.Add(
                new SupportMessage
                {
                    UserComment = true,
                    Comment = message,
                    CommentDate = Now,
                }
            );
            ticket.Comments.Add(new SupportMessage { Comment = desk.Answer(message), CommentDate = Now });
        }
        else
            ticket.Status = TicketData.Closed;
        StoredSettingSerializer.Save(Conversation, ticket);
        return Ticket();
    }
}
