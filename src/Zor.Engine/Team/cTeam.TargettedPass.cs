namespace ME;

/// <content>Whom the pass under way is meant for.</content>
public sealed partial class cTeam
{
    public void CalculateTargettedPassReceiver() => throw new NotImplementedException();

    public bool HasTargettedPass() => throw new NotImplementedException();
}
