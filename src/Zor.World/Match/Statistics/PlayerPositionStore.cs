using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>The places of a player during a match, how far he ran and how long he had the ball.</summary>
public sealed class PlayerPositionStore
{
    private readonly List<(float time, uint position)> playerPositions = [];

    /// <summary>In metres.</summary>
    public float DistanceMoved { get; private set; }

    /// <summary>In seconds.</summary>
    public float TimeOnBall { get; private set; }

    public int Count => playerPositions.Count;

    public IEnumerable<v3d> Positions => playerPositions.Select(sample => UnconvertPosition(sample.position));

    public void AddPlayerPosition(v3d position, float time) => playerPositions.Add((time, ConvertPosition(position)));

    public void AddDistance(float metres) => DistanceMoved += metres;

    public void AddTimeWithPosession(float seconds) => TimeOnBall += seconds;
}
