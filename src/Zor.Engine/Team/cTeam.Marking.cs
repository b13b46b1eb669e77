namespace ME;

/// <content>Who marks whom, and from where.</content>
public sealed partial class cTeam
{
    private void StayGoalside() => throw new NotImplementedException();
}
