using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Iron. Four wheels, and a picture of stars over each.</summary>
internal sealed class Cabinet() : CloseUp(MuseumLight.Hall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var iron = Material.Iron.Of(new(112, 122, 158));
            p.Shape(Whole, iron);
            p.Panel(Whole.Shrink(36), iron.Lit(0.1f), 24);
            p.Rivets(Whole, 40, 16, iron);
        });
    }
}
