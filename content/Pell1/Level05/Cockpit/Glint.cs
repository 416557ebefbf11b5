using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private (ZoomShot Glint, Thing Sparkle) AtGlint()
    {
        var sparkle = Sparkle(cockpit, 1450, 650).Hidden();
        var glint = ZoomShot(28, cockpit.Part(CockpitRoom.Glint).Hidden(), Glint.Ground);
        glint.Collectable(TinyKey, Glint.Key).Hides(glint, sparkle);
        script.TinyKey = glint.Trigger;
        return (glint, sparkle);
    }
}

/// <summary>Behind the foot of the microscope something glints.</summary>
internal sealed class Glint() : CloseUp(ShipLight.Cockpit)
{
    private static readonly Glint View = new();
    public static Painting Ground { get; } = View.Background("glint-behind-the-foot");
    public static Painting Key { get; } = View.Part("glint-key");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Steel.Lit(0.2f));
            p.Form("M-60 -40L760 -40L900 330L-60 420Z", new(new(44, 46, 62), Grain.None, Gloss: 0.5f), 12, 30);
        });
        s.Apart("glint-key", p =>
        {
            p.Put(ShipThings.TinyKey with { Turn = 22 }, 790, 660, 120, Footing.Lying);
            p.Later(q => q.Glow(730, 560, 160, new(255, 240, 170), 0.5f));
        });
    }
}
