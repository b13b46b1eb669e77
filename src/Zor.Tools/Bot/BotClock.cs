using Zor.World;

namespace Zor.Tools;

/// <summary>A clock on which one day passes with each day of the career. So the account's daily gifts are the same in every run.</summary>
public sealed class BotClock : TimeProvider
{
    private static readonly DateTime Before = new(2023, 1, 1);
    private static readonly DateTimeOffset Start = new(2026, 1, 5, 12, 0, 0, TimeSpan.Zero);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() =>
        Game.instance is { CurrentDate: var today } && today > Before ? Start + (today - Before) : Start;
}
