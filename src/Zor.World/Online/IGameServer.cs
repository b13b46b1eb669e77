namespace Zor.World;

/// <summary>Answers what the game asks about the user's account.</summary>
public interface IGameServer
{
    /// <param name="request">The fields of the request as JSON text.</param>
    /// <param name="seconds">How long an answer may take.</param>
    /// <param name="answered">Called once, never before this call has returned, and in the order of the requests.</param>
    void Post(AjaxRequest.DataTitles kind, string request, int seconds, Action<ServerReply> answered);
}
