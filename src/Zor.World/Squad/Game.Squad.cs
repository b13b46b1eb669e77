namespace Zor.World;

public partial class Game
{
    public TrainingManager g_trainingManager { get; set; } = new();

    public Training Training { get; } = new();

    public YouthManager g_youthManager { get; set; } = new();
}
