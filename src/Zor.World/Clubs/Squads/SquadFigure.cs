namespace Zor.World;

/// <summary>A figure of a squad that is worked out again only when the time or the squad has changed.</summary>
/// <remarks>Figures of the user's squad are never kept, because training and treatment change his players at any hour.</remarks>
/// <param name="isTimeless">
/// Whether only a change of the squad changes the figure: it depends neither on ages nor on ratings of the day.
/// </param>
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
