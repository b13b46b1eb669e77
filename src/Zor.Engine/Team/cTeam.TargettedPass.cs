namespace ME;

/// <content>Whom the pass under way is meant for, and where it goes.</content>
public sealed partial class cTeam
{
    public void CalculateTargettedPassReceiver()
    {
        v3d? target = null;
        switch (match.plan?.findLastPlayerTargettingAction())
        {
            case cActionPass pass:
                targettedPassReciever = pass.receiver;
                target = pass.passPos;
                break;
            case cActionLongKick kick:
                targettedPassReciever = kick.receiver;
                target = kick.passPos;
                break;
            default:
                targettedPassReciever =
                    match.plan?.getReciever()
                    ?? match.engineStateInfo?.targetedPlayer
                    ?? match.prevEngineStateInfo?.targetedPlayer
                    ?? match.nextEngineStateInfo?.targetedPlayer;
                break;
        }
        hasTargettedPass = target is not null || targettedPassReciever is not null;
        var speed = match.seSetup.kick.pass;
        targettedPassPos = target ?? targettedPassReciever?.receiveBallPos(match.ball.startPosition, speed.min, speed.max, 0f) ?? default;
    }
}
