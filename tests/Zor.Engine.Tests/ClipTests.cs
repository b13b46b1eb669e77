using System.Text;

namespace ME.Tests;

public class ClipTests
{
    [Theory]
    [InlineData(PlayerAnimation.FOOT_CONTROL_2, AnimationName.Ball_Set_Stop)]
    [InlineData(PlayerAnimation.CONTROL_CHEST_90DEG, AnimationName.ControlChest90Deg)]
    [InlineData(PlayerAnimation.RUNNING_PASS, AnimationName.RunningPass)]
    [InlineData(PlayerAnimation.DIVE_START, AnimationName.Unknown)]
    [InlineData((PlayerAnimation)150, AnimationName.Unknown)]
    public void EveryActionHasItsClip(PlayerAnimation action, AnimationName clip)
    {
        Assert.Equal(clip, PlayerAnimationData.GetNameFromAnimationType(action));
        Assert.Equal(clip, ClipTable.BuiltIn.GetClipDataReference(action)?.animName ?? AnimationName.Unknown);
    }

    [Fact]
    public void TimesAreInSeconds()
    {
        var clips = ClipTable.BuiltIn;
        Assert.Equal(0.36f, clips.GetAnimationDelay(PlayerAnimation.PASS_SHORT), 4);
        Assert.Equal(0.6f, clips.GetAnimationDelay(PlayerAnimation.KEEPER_KICK));
        Assert.Equal(0f, clips.GetAnimationDelay(PlayerAnimation.TACKLE_REACTION));
        Assert.Equal(0.6f, clips.GetClipContactPointTime(PlayerAnimation.TACKLE_REACTION), 4);
        Assert.Equal(5f, clips.GetAnimationLength(PlayerAnimation.FOULED));
        Assert.Equal(0.59f, clips.GetDiveTime(0.75f, 1f), 4);
        Assert.Equal(0.96f, clips.GetDiveTime(9f, 9f), 4);
        Assert.Equal(1.25f, clips.GetGetUpTime(1.5f, 1.8f), 4);
    }

    [Theory]
    [InlineData("not json", "cannot be read")]
    [InlineData("{}", "0 clips")]
    [InlineData("\"length\": 0.9, ", "has no length", "")]
    [InlineData("\"contactTime\": 0.4,", "contact outside", "\"contactTime\": 4,")]
    [InlineData("\"Volley\"", "should be Volley", "\"Shoot\"")]
    [InlineData("\"reach\": 1.5, \"height\": 0, \"seconds\": 0.68", "dives", "\"reach\": 5, \"height\": 0, \"seconds\": 0.68")]
    public void ADamagedTableSaysWhatIsWrong(string text, string fault, string? replacement = null)
    {
        if (replacement is not null)
        {
            using var reader = new StreamReader(typeof(ClipTable).Assembly.GetManifestResourceStream("clips.json")!);
            text = reader.ReadToEnd().Replace(text, replacement);
        }
        var faults = new List<string>();
        Assert.Null(ClipTable.Read(Encoding.UTF8.GetBytes(text), faults));
        Assert.Contains(faults, f => f.Contains(fault));
    }
}
