namespace Zor.World.Tests;

/// <summary>Conversations in the text of a message.</summary>
[Collection(ProcessWide.Name)]
public sealed class MessageChainTests : IDisposable
{
    public MessageChainTests() => Game.instance = new Game { CurrentDate = new DateTime(2024, 3, 4) };

    public void Dispose() => Game.instance = null;

    [Fact]
    public void WhatComesOfAnAnswerIsNewToWhoHasNotJustGivenIt()
    {
        var message = new Message
        {
            Text = "not shown",
            Read = true,
            HasResponses = true,
        };
        MessageChain.AppendMessage(message, "4 March", timeStamp: true);
        MessageChain.UpdateMessage(message, "Thank you, boss.", "You will play.", neutralResponse: false);
        Assert.True(message.Read);
        MessageChain.UpdateMessage(message, "He nods.", "", neutralResponse: true);
        MessageChain.AppendMood(message, "His morale has risen.", isBetter: true);

        Assert.Equal(
            [
                (MessageChain.Speaker.Date, "4 March"),
                (MessageChain.Speaker.Manager, "You will play."),
                (MessageChain.Speaker.Player, "Thank you, boss."),
                (MessageChain.Speaker.Nobody, "He nods."),
                (MessageChain.Speaker.BetterMood, "His morale has risen."),
            ],
            MessageChain.Read(message.Text).Select(line => (line.Speaker, line.Text))
        );
        Assert.Equal((false, false, new DateTime(2024, 3, 4)), (message.Read, message.HasResponses, message.Date));
        Assert.Empty(MessageChain.Read("An ordinary text."));
    }

    /// <summary>Names may contain any characters, also those that separate the lines of a conversation.</summary>
    [Theory]
    [InlineData("a\u2AEC\u2310bc")]
    [InlineData("\u2AED\u2319\uFFE2")]
    [InlineData("\u2AEC")]
    public void NamesBeginNoLines(string name)
    {
        var message = new Message { Text = "Hello, " + name + "." };
        MessageChain.Begin(message);
        MessageChain.UpdateMessage(message, $"{name}, boss.", $"Yes, {name}.", neutralResponse: false);
        Assert.Equal(
            [MessageChain.Speaker.Date, MessageChain.Speaker.Player, MessageChain.Speaker.Manager, MessageChain.Speaker.Player],
            MessageChain.Read(message.Text).Select(line => line.Speaker)
        );
        Assert.Empty(MessageChain.Read(Letter(name).Text));
    }

    [Theory]
    [InlineData("{Date}")]
    [InlineData("{0}{Home Club ID}")]
    public void BracesOfNamesAreNotFilled(string name)
    {
        var letter = Letter(name);
        Assert.Equal($"{name} v Arbroath", letter.Text.Replace("\u2060", "", StringComparison.Ordinal));
    }

    private static Message Letter(string homeClub) =>
        Messages.SetupMessage(
            new MessageTemplate { TextStrings = [new() { value = ["{Home Club ID} {vs} {Away Club ID}"] }] },
            new Replacements().Offer(homeClub, "Home Club ID").Offer("v", "vs").Offer("Arbroath", "Away Club ID").Offer("today", "Date")
        );
}
