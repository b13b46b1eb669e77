namespace ME;

/// <content>What he does without the ball.</content>
public sealed partial class cPlayer
{
    /// <summary>Decides for the time until the next state.</summary>
    public void SelectOffBallDecision(float interval) => throw new NotImplementedException();

    /// <summary>How closely the defenders should mark him.</summary>
    public void DetermineMarkingPriority(float interval) => throw new NotImplementedException();
}
