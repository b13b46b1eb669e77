using System.Text;

namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public sealed class SettingsTests : IDisposable
{
    private readonly TempFolder folder = new();

    private string File => folder["settings.json"];

    public void Dispose()
    {
        Settings.Close();
        folder.Dispose();
    }

    [Fact]
    public void ValuesSurviveARestart()
    {
        Settings.Open(File);
        Settings.SetString("PrefLang", "pt_BR „größer“ \"\\\n");
        Settings.SetInt("least", int.MinValue);
        Settings.SetInt("most", int.MaxValue);
        Settings.SetFloat("volume", 0.1f);
        Settings.SetInt("gone", 1);
        Settings.DeleteKey("gone");
        Assert.True(Settings.Save());

        Settings.Open(File);
        Assert.Equal("pt_BR „größer“ \"\\\n", Settings.GetString("PrefLang"));
        Assert.Equal((int.MinValue, int.MaxValue), (Settings.GetInt("least"), Settings.GetInt("most")));
        Assert.Equal(0.1f, Settings.GetFloat("volume"));
        Assert.Matches(@"""volume"": 0\.1\b", System.IO.File.ReadAllText(File));
        Assert.False(Settings.HasKey("gone"));
    }

    [Fact]
    public void AnAbsentKeyOrOneOfAnotherTypeReadsAsTheDefault()
    {
        System.IO.File.WriteAllText(
            File,
            """{ "text": "7", "half": 7.5, "huge": 1e300, "flag": true, "list": [1], "none": null, "fine": 3 }"""
        );
        Settings.Open(File);
        Assert.Equal(
            [0, 0, 0, 0, 0, 0, 0, 3],
            new[] { "absent", "text", "half", "huge", "flag", "list", "none", "fine" }.Select(key => Settings.GetInt(key))
        );
        Assert.Equal((4, 1.5f, "x"), (Settings.GetInt("text", 4), Settings.GetFloat("text", 1.5f), Settings.GetString("fine", "x")));
        Assert.Equal("", Settings.GetString("fine"));
    }

    public static TheoryData<string, byte[]> BrokenFiles =>
        new()
        {
            { "empty", [] },
            { "cut short", "{ \"PrefLang\": \"en_EN\", \"prefcur"u8.ToArray() },
            { "zeros after a power cut", new byte[4096] },
            { "two objects in one", "{ \"a\": 1 }{ \"a\": 1 }"u8.ToArray() },
            { "a list", "[1, 2]"u8.ToArray() },
            { "a bare number", "5"u8.ToArray() },
            { "not UTF-8", [(byte)'{', (byte)'"', 0xFF, 0xFE, (byte)'"', (byte)':', (byte)'1', (byte)'}'] },
            { "half a character", "{ \"a\": \"\\ud83d\" }"u8.ToArray() },
            { "half a character in a key", "{ \"\\ud83d\": 1 }"u8.ToArray() },
            { "random bytes", RandomBytes(1) },
            { "more random bytes", RandomBytes(2) },
            { "nested without end", Encoding.ASCII.GetBytes(string.Concat(Enumerable.Repeat("{\"a\":", 5000))) },
        };

    [Theory]
    [MemberData(nameof(BrokenFiles))]
    public void ADamagedFileIsPutAsideAndTheDefaultsHold(string _, byte[] content)
    {
        System.IO.File.WriteAllBytes(File, content);
        System.IO.File.WriteAllText(File + ".bad", "an older one");
        OpenDamaged("settings.json.bad2");
        Assert.Equal(content, System.IO.File.ReadAllBytes(File + ".bad2"));
        Assert.Equal("an older one", System.IO.File.ReadAllText(File + ".bad"));
    }

    [Fact]
    public void AFolderInThePlaceOfTheFileIsPutAsideToo()
    {
        Directory.CreateDirectory(Path.Combine(File, "inside"));
        OpenDamaged("settings.json.bad");
        Assert.True(Directory.Exists(Path.Combine(File + ".bad", "inside")));
    }

    [Fact]
    public void NobodyReadsSettingsWithoutEnd()
    {
        using (var file = System.IO.File.Create(File))
            file.SetLength(1L << 40);
        OpenDamaged("settings.json.bad");
    }

    [Fact]
    public void AFailedSaveSaysSo()
    {
        Settings.Open(File);
        Settings.SetInt("a", 1);
        Assert.True(Settings.Save());

        System.IO.File.Delete(File);
        Directory.CreateDirectory(File);
        Settings.SetInt("a", 2);
        Assert.False(Settings.Save());
        Assert.Throws<ArgumentOutOfRangeException>(() => Settings.SetFloat("a", float.NaN));
    }

    private static byte[] RandomBytes(int seed)
    {
        var chance = new RNG(seed);
        return [.. Enumerable.Range(0, 500).Select(_ => (byte)chance.GetRand(256))];
    }

    /// <summary>Opens a damaged file: the defaults apply, one sentence names the file, and later settings are kept.</summary>
    private void OpenDamaged(string aside)
    {
        _ = DamagedFiles.TakeNews().Count();
        Settings.Open(File);
        Assert.Contains(aside, Assert.Single(DamagedFiles.TakeNews()), StringComparison.Ordinal);
        Assert.Equal("default", Settings.GetString("a", "default"));
        Settings.SetInt("a", 2);
        Assert.True(Settings.Save());
        Settings.Open(File);
        Assert.Equal(2, Settings.GetInt("a"));
        Assert.Empty(DamagedFiles.TakeNews());
    }
}
