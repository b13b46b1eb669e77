using System.Text.Json;

namespace Zor.World;

/// <summary>Tests a packaged table without which a career would go on, but poorer.</summary>
public abstract class TuningRule<T> : Rule
    where T : new()
{
    private readonly string asset;

    protected TuningRule(string asset)
        : base(asset) => this.asset = asset;

    protected override void Test(Game game)
    {
        T? table = default;
        string fault = "";
        try
        {
            table = TuningFile.Parse<T>(asset);
        }
        catch (Exception found) when (found is JsonException or NotSupportedException or IOException or UnauthorizedAccessException)
        {
            fault = found.Message;
        }
        Expect(table != null, "the file", $"cannot be read: {fault}");
        if (table != null)
            Test(table);
    }

    protected abstract void Test(T table);
}
