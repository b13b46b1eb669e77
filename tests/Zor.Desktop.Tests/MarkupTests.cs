using Avalonia.Media;

namespace Zor.Desktop.Tests;

public class MarkupTests
{
    // Pieces as text, "*" for bold, "#" and the colour, ">" and the indent.
    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("a <b>bold</b> word", "a |bold*| word")]
    [InlineData("<color=#ACD2F8>x</color>", "x#ACD2F8")]
    [InlineData("<color=red>a<b>b</b></color>c", "a#FF7575|b*#FF7575|c")]
    [InlineData("<b>a<b>b</b>c</b>d", "a*|b*|c*|d")]
    [InlineData("<indent=3em>in</indent>out", "in>3|out")]
    [InlineData("<color=red>no end", "<color=red>no end")]
    [InlineData("<unknown>x</unknown>", "<unknown>x</unknown>")]
    [InlineData("1 < 2 and <b>3</b>", "1 < 2 and |3*")]
    [InlineData("<", "<")]
    [InlineData("<b>", "<b>")]
    [InlineData("</b>", "</b>")]
    [InlineData("<color=12>x</color>", "<color=12>x</color>")]
    [InlineData("<indent=-1em>x</indent>", "<indent=-1em>x</indent>")]
    [InlineData("<b></b>", "")]
    [InlineData("", "")]
    public void MarksBecomePieces(string text, string pieces) =>
        Assert.Equal(
            pieces,
            string.Join(
                '|',
                Markup
                    .Parse(text)
                    .Select(piece =>
                        $"{piece.Text}{(piece.Bold ? "*" : "")}{(piece.Colour is Color colour ? $"#{colour.ToUInt32() & 0xFFFFFF:X6}" : "")}{(piece.Indent > 0 ? $">{piece.Indent}" : "")}"
                    )
            )
        );
}
