namespace Zor.Desktop.Tests;

public sealed class ContentFileTests : IDisposable
{
    private const string Text = """
        {
          "Levels": [
            { "Cost": 0, "Name": "first" },
            { "Cost": 10,   "Name": "the \"second\"" }
          ],
          "Deep": [[1, 2], [3]],
          "IsOn": true
        }

        """;

    private readonly string path = Path.GetTempFileName();

    public ContentFileTests() => File.WriteAllText(path, Text);

    public void Dispose() => File.Delete(path);

    [Theory]
    [InlineData("Levels[1].Cost", "12", "10, ", "12, ")]
    [InlineData("Levels[0].Name", "Élan \"A\"", "\"first\"", "\"Élan \\\"A\\\"\"")]
    [InlineData("Deep[1][0]", "4", "[3]", "[4]")]
    [InlineData("IsOn", "false", "true", "false")]
    public void OnlyTheValueChanges(string place, string value, string before, string after)
    {
        Assert.Null(new ContentFile(path).Write(place, value));

        Assert.Equal(Text.Replace(before, after), File.ReadAllText(path));
        Assert.Contains((place, value), new ContentFile(path).Read());
    }

    [Theory]
    [InlineData("Levels[1].Cost", "a lot")]
    [InlineData("Levels[1].Cost", "\"12\"")]
    [InlineData("Levels[2].Cost", "12")]
    public void WhatDoesNotFitChangesNothing(string place, string value)
    {
        Assert.NotNull(new ContentFile(path).Write(place, value));
        Assert.Equal(Text, File.ReadAllText(path));
    }
}
