using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A brass lock on a tin shed. Somebody polishes it.</summary>
internal sealed class ShedDoor() : CloseUp(DesertLight.Afternoon)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        OpenAir.Corrugated(p, Whole, new(118, 150, 152), 58);
        p.Form(Paths.Rect(-10, 110, 1280, 70), Material.Oak, 5);
        p.Form(Paths.Rect(-10, 690, 1280, 70), Material.Oak, 5);
        p.Form(Paths.Rect(320, 380, 620, 60), Material.Iron.Lit(0.15f), 10);
        foreach (var x in new[] { 360f, 900 })
            p.BoltHead(x, 410, 20, Material.Steel, null);
        p.Put(new Prop(Padlocks.Heavy(Material.Brass.Lit(0.12f))), 630, 790, 440, Footing.Hanging);
        p.Drape("M980 180C1010 160 1100 160 1130 180L1150 420C1110 450 1080 410 1040 440C1010 450 980 430 966 410Z", new(new(240, 226, 190), Grain.Cloth), 12, "M1030 176L1024 420", "M1090 176L1100 420");
    });
}
