using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The microscope. Its tube is empty, and so is its stage.</summary>
internal sealed class MicroscopeView() : CloseUp(ShipLight.Cockpit)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            HoodedStand.Ground(p);
            p.Put(ShipFittings.Microscope, 640, 840, 790);
            p.Ball(880, 760, 30, new(new(90, 84, 80), Grain.None, Gloss: 0.4f));
        });
        s.Apart("microscope-eyepiece", p => p.Put(ShipThings.Eyepiece with { Turn = 16 }, 720, 124, 120, Footing.Free));
        s.Apart("microscope-slide", p => p.Put(ShipThings.HoneySlide, 590, 598, 70, Footing.Free));
        s.Apart("microscope-key", p => p.Put(new Prop(Keys.Old(new(new(255, 216, 100), Grain.None, Gloss: 0.6f))) { Turn = 22 }, 800, 420, 56, Footing.Free));
        s.Apart("microscope-lamp", p =>
        {
            p.Ball(880, 760, 30, new(new(255, 240, 190), Grain.None));
            p.Later(q => q.Glow(880, 740, 260, new(255, 236, 170), 0.7f));
        });
    }
}
