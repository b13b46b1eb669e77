namespace Zor.World;

/// <summary>Answers the game's requests about the user's account.</summary>
public interface IGameServer
{
    /// <param name="request">The fields of the request as JSON text.</param>
    /// <param name="seconds">How long an answer may take.</param>
    /// <param name="answered">Called once with the answer: never before this method returns, and in the order of the requests.</param>
    void Post(AjaxRequest.DataTitles kind, string request, int seconds, Action<ServerReply> answered);
}
