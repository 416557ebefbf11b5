using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The lower half of the nesting doll, open.</summary>
internal sealed class DollPanel : ItemPanel
{
    private const float Foot = 776, Scale = 3.8f;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(Playthings.DollBottom(), 630, Foot, 104 * Scale, Footing.Lying);
        });
        s.Apart("doll-panel-top-aside", p => p.Put(new Prop(Playthings.DollTop()) { Turn = 74 }, 1010, 720, 98 * Scale, Footing.Lying));
        s.Apart("doll-panel-key", p => p.Put(Items.IronKey with { Turn = -38 }, 640, 470, 110, Footing.Hanging));
        s.Apart("doll-panel-shut", p => p.Put(Items.NestingDoll, 630, Foot, 176 * Scale, Footing.Lying));
    }
}
