using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>From pea to plate. One fits a hand.</summary>
internal sealed class Springs() : CloseUp(MuseumLight.Workshop)
{
    private static readonly Springs View = new();
    public static Painting Ground { get; } = View.Background("springs");
    public static Painting WallMainspring { get; } = View.Part("wall-mainspring");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Walnut.Of(new(140, 98, 62)), 143);
            foreach (var (x, y, radius) in new[] { (210f, 220f, 180f), (1050, 200, 160), (190, 640, 120), (420, 560, 60),
                (1060, 630, 170), (850, 720, 40), (470, 760, 30), (800, 130, 24) })
            {
                p.Ball(x, y - radius, 13, Material.Steel);
                MuseumThings.Coil(p, x, y, radius, 4, Material.Steel.Of(new(150, 166, 168)));
            }
        });
        s.Apart("wall-mainspring", p =>
        {
            p.Ball(630, 214, 16, Material.Brass);
            p.Put(MuseumThings.Spring, 630, 530, 330, Footing.Hanging);
        });
    }
}
