namespace Zor.Desktop.Tests;

/// <summary>A wrong name in the list of what the runtime loads at the start would end the game at every start.</summary>
public sealed class StartListTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("zor24-start-list-").FullName;

    private string File => Path.Combine(folder, "start.profile");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("as it was written", true)]
    [InlineData("one bit changed", false)]
    [InlineData("cut", false)]
    [InlineData("of a start that failed", false)]
    [InlineData("written when the game was closed too early", false)]
    public void OnlyASoundListIsReadAndOnlyOnceUntilAStartHasGoneWell(string state, bool isRead)
    {
        byte[] names = [.. "System.IO.Pipelines, Version=10.0.0.0"u8];
        System.IO.File.WriteAllBytes(File, names);
        var list = new StartList(File);
        if (state != "written when the game was closed too early")
            list.Keep();
        if (state == "one bit changed")
            System.IO.File.WriteAllBytes(File, [.. names[..30], (byte)(names[30] ^ 1), .. names[31..]]);
        if (state == "cut")
            System.IO.File.WriteAllBytes(File, names[..30]);
        if (state == "of a start that failed")
            Assert.True(list.Take());
        Assert.True(list.Take());
        Assert.Equal(isRead, System.IO.File.Exists(File));
    }
}
