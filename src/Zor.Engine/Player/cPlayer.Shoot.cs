namespace ME;

/// <content>Striking the ball at goal.</content>
public sealed partial class cPlayer
{
    public cPlayResult shoot(cActionShoot action) => throw new NotImplementedException();
}
