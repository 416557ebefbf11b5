using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The open drawer of the desk, with the keeper's log.</summary>
internal sealed class DrawerView : CloseUp
{
    public const string LogBook = "log-book";

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, Material.Oak.Lit(-0.2f), new(58, 76, 92));
            p.Put(new Prop("fountain-pen") { Turn = -20 }, 900, 330, 150, Footing.Lying);
            p.Put(new Prop("magnifying-glass-tilted-right") { Turn = 8 }, 310, 590, 190, Footing.Lying);
            p.Put(new Prop("coin"), 640, 620, 74, Footing.Lying);
            p.Put(new Prop("postal-horn") { Turn = 14 }, 860, 600, 160, Footing.Lying);
        });
        s.Apart(LogBook,
            () => s.OnBack(p =>
                p.Put(new Prop("notebook-with-decorative-cover") { Turn = -9, Relief = 0.3f }, 590, 520, 280, Footing.Lying)));
    }
}
