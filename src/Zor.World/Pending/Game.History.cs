namespace Zor.World;

public partial class Game
{
    public SQLiteService sqLiteService { get; } = new();
}
