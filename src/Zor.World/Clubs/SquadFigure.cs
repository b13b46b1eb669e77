namespace Zor.World;

/// <summary>A figure of a squad that is worked out again only when the time or the squad has changed.</summary>
/// <remarks>The user's players change by training and treatment at any hour: nothing of theirs is kept.</remarks>
internal sealed class SquadFigure<T>(PlayerSquad squad, Func<T> work)
{
    private (DateTime Time, int Version)? known;
    private T value = default!;

    public T Value
    {
        get
        {
            if (squad.ClubId == 0 || squad.ClubId == Game.GetCurrentUserClubID())
                return work();
            var now = (Game.GetInstance().CurrentDate, squad.Version);
            if (known != now)
                (value, known) = (work(), now);
            return value;
        }
    }
}
