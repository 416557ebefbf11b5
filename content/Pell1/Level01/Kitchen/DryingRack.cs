using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>It hangs across the gate of the lift.</summary>
    private void AtDryingRack()
    {
        var gate = kitchen.ByMoon.Area("lift", 1210, 300, 210, 560).Hidden();
        var folded = kitchen.ByLight.Part(KitchenRoom.DryingRackFolded).Hidden();
        var hanging = kitchen.ByLight.Part(KitchenRoom.DryingRack);
        var blocked = kitchen.ByLight.Area("blocked lift", 1210, 500, 210, 360).Says("Pell_L1_Inter_31");
        var rack = ZoomShot(4, kitchen.ByLight.Area("drying rack", 1215, 330, 200, 170), DryingRack.Ground)
            .Hides(hanging, blocked).Shows(folded, gate);
        rack.Collectable(Hawthorn, DryingRack.Hawthorn);
        AtLift(gate);
    }
}

/// <summary>The rack that hangs before the lift's gate: dry herbs, and one fresh sprig.</summary>
internal sealed class DryingRack() : CloseUp(HouseLight.Kitchen)
{
    private static readonly Material Wood = HouseMaterials.KitchenWood.Lit(0.08f);
    private static readonly SKColor Mint = new(98, 116, 66), Thyme = new(126, 124, 74), Lavender = new(104, 96, 122);

    private static readonly DryingRack View = new();
    public static Painting Ground { get; } = View.Background("drying-rack");
    /// <summary>The fresh sprig.</summary>
    public static Painting Hawthorn { get; } = View.Part("drying-rack-hawthorn");

    protected override void Arrange(Scenery s)
    {
        s.Lamp(640, 260, 130, new(255, 226, 180), 0.7f, reach: 110);
        s.OnBack(p =>
        {
            using (p.At(0, 0, 0, 3))
                p.LiftGate(new SKRect(-20, -40, 440, 420), HouseMaterials.KitchenWood);
            p.Fill(Whole, Tone.Shade.Fade(0.3f));
            foreach (var x in new[] { 70f, 1150 })
                Bar(p, new SKRect(x, -20, x + 40, 900));
            foreach (var (y, bunches) in new[]
            {
                (70f, new[] { (190f, Lavender), (340, Mint), (478, Thyme), (820, Lavender), (960, Mint), (1090, Thyme) }),
                (480, [(180, Thyme), (330, Lavender), (480, Mint), (640, Lavender), (800, Thyme), (940, Mint), (1080, Lavender)]),
            })
            {
                Bar(p, new SKRect(30, y, 1230, y + 32));
                foreach (var (x, color) in bunches)
                    Bunch(p, x, y + 18, color);
            }
        });
        s.Apart("drying-rack-hawthorn", p =>
        {
            p.Put(Items.Hawthorn with { Turn = 180 }, 646, 322, 236, Footing.Hanging);
            p.Strand("M640 66L640 96M634 92C640 98 652 98 658 92", Material.Linen.Color, 8);
        });
    }

    private static void Bar(Painter p, SKRect r)
    {
        p.Shadow(r, 18, radius: 14);
        p.Form(r, Wood with { Gloss = 0.2f }, 14, upright: r.Height > r.Width);
    }

    private static void Bunch(Painter p, float x, float y, SKColor color)
    {
        using var place = p.At(x, y, 0, 5.2f);
        p.HerbBunch(0, 0, 48, color, p.Dice(SKRect.Create(x, y, 1, 1)));
    }
}
