namespace Zor.World;

/// <summary>A concern of a player at one moment, with its figures, as a line of coloured text for developers.</summary>
/// <param name="player">The player who is concerned or happy.</param>
/// <param name="concern">The concern.</param>
/// <param name="change">By how much its level has just changed; 0 when it is only shown.</param>
public sealed class PlayerConcernChangeDebug(PlayerData player, PlayerConcern concern, int change)
{
    private readonly string text = Who(player, concern, change) + Traits(player) + string.Concat(concern.GetFigures(player).Select(Write));

    public DateTime Date { get; } = Game.GetInstance().CurrentDate;

    public int PlayerID => player.Id;

    /// <summary>The name of the concern.</summary>
    public string Type => concern.Name;

    public override string ToString() => text;

    private static string Who(PlayerData player, PlayerConcern concern, int change)
    {
        string name = $"{player.ShortName} ({player.Id}) ";
        return change == 0
            ? name
            : $"<color={Sign(change)}>{name}Player Concern Change:{change}</color> (Total: <color={Sign(concern.Concern)}>{concern.Concern}</color>), ";

        static string Sign(int level) => level > 0 ? "red" : "green";
    }

    private static string Traits(PlayerData player) =>
        $"Color:{Level((int)player.Compatibility, player.Compatibility)} Ambition:{Level(player.Ambition)} "
        + $"Loyalty:{Level(player.Loyalty)} HandlingPressure:{Level(player.HandlingPressure)} ";

    private static string Level(AttributeDiscreteValue value) => Level((int)value, value);

    /// <summary>Low, medium and high.</summary>
    private static string Level(int level, Enum name) =>
        $"<color={level switch { 0 => "red", 1 => "orange", _ => "green" }}>{name}</color>";

    private static string Write(ConcernFigure figure)
    {
        string value = Convert.ToString(figure.Value, CultureInfo.InvariantCulture) ?? "";
        return figure.Colour == "" ? $"{figure.Name}: {value}, " : $"{figure.Name}: <color={figure.Colour}>{value}</color>, ";
    }
}
