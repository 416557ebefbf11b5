using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void DollWithKey()
    {
        var doll = Container(1, NestingDoll, DollPanel.Ground);
        var key = Empties(NestingDoll, doll.Collectable(IronKey, DollPanel.Key).Hidden());
        var upperHalf = doll.Part(DollPanel.TopAside).Hidden();
        var shut = doll.Part(DollPanel.Shut);
        StepsIn(5, doll).Click(shut).Sounds(HouseSounds.DrawerShut)
            .Plays(0.5f, clip => clip.Show(key).Vanish(shut).Appear(upperHalf));
    }
}

/// <summary>The lower half of the nesting doll, open.</summary>
internal sealed class DollPanel : ItemPanel
{
    private const float Foot = 776, Scale = 3.8f;

    private static readonly DollPanel View = new();
    public static Painting Ground { get; } = View.Background("doll-panel");
    /// <summary>The iron key in it.</summary>
    public static Painting Key { get; } = View.Part("doll-panel-key");
    /// <summary>The doll, shut: it covers its lower half.</summary>
    public static Painting Shut { get; } = View.Part("doll-panel-shut");
    /// <summary>The upper half, beside it.</summary>
    public static Painting TopAside { get; } = View.Part("doll-panel-top-aside");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(Playthings.DollBottom(), 630, Foot, 104 * Scale, Footing.Lying);
        });
        s.Apart("doll-panel-top-aside",
            p => p.Put(new Prop(Playthings.DollTop()) { Turn = 74 }, 1010, 720, 98 * Scale, Footing.Lying));
        s.Apart("doll-panel-key", p => p.Put(Items.IronKey with { Turn = -38 }, 640, 470, 110, Footing.Hanging));
        s.Apart("doll-panel-shut", p => p.Put(Items.NestingDoll, 630, Foot, 176 * Scale, Footing.Lying));
    }
}
