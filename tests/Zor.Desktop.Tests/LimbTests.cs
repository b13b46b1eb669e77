using System.Numerics;
using Avalonia.Headless.XUnit;

namespace Zor.Desktop.Tests;

public class LimbTests
{
    private readonly Footballer man = new(new ManSheet(Outfit.Of(SampleClubs.League[0]), new FaceRecipe(1)));

    /// <summary>The skin is stretched between two bones, so it would tear where they don't meet.</summary>
    [AvaloniaFact]
    public void BonesMeetAtTheirJointsWhateverAManDoes()
    {
        var joints = Joints();
        foreach (string name in Moves.Names)
        {
            for (float share = 0; share <= 1; share += .1f)
            {
                man.Stand(default, 0, Moves.Get(name).At(share));
                for (int bone = 0; bone < joints.Length; bone++)
                {
                    var (own, above) = (At(bone, bone), At(bone, (int)Limb.Above[bone]));
                    Assert.True(
                        Vector3.Distance(own, above) < .001f,
                        $"{name} at {share:0.0}: {(Bone)bone} is at {own}, and not at {above}"
                    );
                }
            }
        }

        Vector3 At(int joint, int bone) => Vector3.Transform(joints[joint], man.Model.Bones[bone]);
    }

    [AvaloniaFact]
    public void WhoStandsWithHisArmsDownIsAsHeWasDrawn()
    {
        man.Stand(default, 0, new());
        var first = man.Model.Bones[0];
        Assert.Equal(Matrix4x4.CreateTranslation(first.Translation), first);
        Assert.All(man.Model.Bones, bone => Assert.True(Vector3.Distance(bone.Translation, first.Translation) < .0001f));
    }

    // Where each bone begins in the drawing.
    private Vector3[] Joints()
    {
        man.Stand(default, 0, new());
        return [.. Enum.GetValues<Bone>().Select(bone => man.PlaceOf(bone).Translation - man.Model.Bones[0].Translation)];
    }
}
