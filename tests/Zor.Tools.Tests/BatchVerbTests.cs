namespace Zor.Tools.Tests;

public class BatchVerbTests
{
    [Fact]
    public void ACommandThatFailsKeepsNoOtherFromRunning()
    {
        string file = Path.GetTempFileName();
        File.WriteAllLines(file, ["# draws", "rng --seed 7 --count 1", "rng --count -1", "", "rng --seed 7 --count 1"]);
        var (code, output, _) = Command.Run($"batch {file} --processes 2");
        File.Delete(file);
        Assert.Equal(ExitCodes.Findings, code);
        Assert.Equal(2, output.Count(line => line == "=== rng --seed 7 --count 1: no findings"));
        Assert.Contains("=== rng --count -1: exit code 2", output);
        Assert.Equal("3 commands, 1 with findings", output[^1]);
    }
}
