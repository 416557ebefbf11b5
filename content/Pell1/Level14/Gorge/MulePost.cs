using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtMulePost(Place yard)
    {
        yard.Part(GorgeRoom.HatOnThePost);
        var far = yard.Part(GorgeRoom.LineOnThePost);
        ZoomShot(19, yard.Area(GorgeRoom.MulePost), MulePost.Ground).Collectable(WashingLine, MulePost.Line).Hides(far).Taken.Says(Line(70));
    }
}

/// <summary>A post that mules have leaned on. One has forgotten its hat, another its patience.</summary>
internal sealed class MulePost() : SmallSet(CatcherLight.Gorge, centimetre: 9.4f, above: 5, far: 190)
{
    private static readonly MulePost View = new();
    public static Painting Ground { get; } = View.Background("mule-post-near");
    public static Painting Line { get; } = View.Part("washing-line-near");

    protected override void Behind(Painter p) => GorgeRoom.Behind(p, -20, -1240);

    protected override void Build(Set set)
    {
        set.Put(GorgeClay.MineMouth, 44, 84, -90, turn: -6);
        set.Put(GorgeClay.MulePost, -4, 106, 0);
        set.Put(GorgeClay.MuleHat, -4, -20, 0, turn: 14, roll: 7);
        set.Apart("washing-line-near", GorgeClay.LineOnThePost, -4, 106, 0);
    }
}
