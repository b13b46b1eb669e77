namespace Zor.World;

/// <summary>A figure of a squad that is worked out again only when the time or the squad has changed.</summary>
/// <remarks>The user's players change by training and treatment at any hour: nothing of theirs is kept.</remarks>
internal sealed class SquadFigure<T>(PlayerSquad squad, Func<T> work)
{
    private const int Unknown = -1;

    private DateTime time;
    private int version = Unknown;
    private T value = default!;

    public T Value
    {
        get
        {
            var now = Game.GetInstance().CurrentDate;
            if (version == squad.Version && time == now)
                return value;
            value = work();
            bool isKept = squad.ClubId != 0 && !Game.IsUserClub(squad.ClubId);
            (time, version) = (now, isKept ? squad.Version : Unknown);
            return value;
        }
    }
}
