namespace Zor.World;

/// <summary>The players of a squad within one band of ratings.</summary>
public sealed class RatingBanding
{
    public byte numKeepers { get; set; }

    public byte numDefenders { get; set; }

    public byte numMidfielders { get; set; }

    public byte numForwards { get; set; }

    /// <summary>The sum of their ages, in spite of the name.</summary>
    public short averageAge { get; set; }

    public int NumberAllPosition => numKeepers + numDefenders + numMidfielders + numForwards;

    public byte this[ePlayerPosition position]
    {
        get =>
            position switch
            {
                ePlayerPosition.Goalkeeper => numKeepers,
                ePlayerPosition.Defender => numDefenders,
                ePlayerPosition.Midfielder => numMidfielders,
                ePlayerPosition.Attacker => numForwards,
                _ => throw new ArgumentException("Invalid position"),
            };
        set
        {
            switch (position)
            {
                case ePlayerPosition.Goalkeeper:
                    numKeepers = value;
                    break;
                case ePlayerPosition.Defender:
                    numDefenders = value;
                    break;
                case ePlayerPosition.Midfielder:
                    numMidfielders = value;
                    break;
                case ePlayerPosition.Attacker:
                    numForwards = value;
                    break;
                default:
                    throw new ArgumentException("Invalid position");
            }
        }
    }

    public void addPlayer(ePlayerPosition playerPos, int age)
    {
        this[playerPos]++;
        averageAge += (short)age;
    }

    public bool NeedsPosition(ePlayerPosition primaryPosition) => this[primaryPosition] > 0;

    public void Reset()
    {
        numKeepers = numDefenders = numMidfielders = numForwards = 0;
        averageAge = 0;
    }
}
