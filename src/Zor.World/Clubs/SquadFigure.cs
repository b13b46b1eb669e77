namespace Zor.World;

/// <summary>A figure of a squad that is worked out again only when the time or the squad has changed.</summary>
/// <remarks>The user's players change by training and treatment at any hour: nothing of theirs is kept.</remarks>
/// <param name="isTimeless">Whether it stays the same as long as the squad does: it asks for nobody's age, nor for his rating of the day.</param>
internal sealed class SquadFigure<T>(PlayerSquad squad, Func<T> work, bool isTimeless = false)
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
            if (version == squad.Version && (time == now || isTimeless && !Game.IsUserClub(squad.ClubId)))
            {
                time = now;
                return value;
            }
            value = work();
            bool isKept = squad.ClubId != 0 && !Game.IsUserClub(squad.ClubId);
            (time, version) = (now, isKept ? squad.Version : Unknown);
            return value;
        }
    }
}
