using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void RadioWithWires()
    {
        var radio = InnerPanel(2, Radio, RadioPanel.Ground).ThenClosesPanel();
        Collectable[] wires =
        [
            radio.Collectable(BlueWire, RadioPanel.Blue), radio.Collectable(RedWire, RadioPanel.Red),
            radio.Collectable(CyanWire, RadioPanel.Cyan), radio.Collectable(GreenWire, RadioPanel.Green),
        ];
        foreach (var wire in wires)
            wire.Hidden().Taken.Calls(script.WireCollectCountAdd);
        var back = radio.Part(RadioPanel.Back);
        Thing[] inside = [.. wires];
        StepsIn(30, radio).Click(back).OrWith(Screwdriver).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.5f, clip =>
            {
                foreach (var wire in inside)
                    clip.Show(wire);
                clip.Vanish(back);
            })
            .Hides(back).Shows(inside);
    }
}

/// <summary>The wireless from behind, open: four wires between its valves.</summary>
internal sealed class RadioPanel : ItemPanel
{
    private const float Middle = 630, Foot = 720, Scale = 3.9f;

    private static readonly Material Wood = Material.Walnut.Lit(0.1f) with { Carved = 1 };

    private static readonly RadioPanel View = new();
    public static Painting Ground { get; } = View.Background("radio-panel");
    /// <summary>The blue wire.</summary>
    public static Painting Blue { get; } = View.Part("radio-panel-blue");
    /// <summary>The red wire.</summary>
    public static Painting Red { get; } = View.Part("radio-panel-red");
    /// <summary>The cyan wire.</summary>
    public static Painting Cyan { get; } = View.Part("radio-panel-cyan");
    /// <summary>The green wire.</summary>
    public static Painting Green { get; } = View.Part("radio-panel-green");
    /// <summary>Its back, shut.</summary>
    public static Painting Back { get; } = View.Part("radio-panel-back");

    /// <summary>It turns by hand: no tool is needed.</summary>
    private static void Latch(Painter p, float x, float y)
    {
        using var place = p.At(x, y, x * y > 0 ? 40 : -40);
        p.Form(new SKRect(-10, -3.4f, 10, 3.4f), Material.Brass, 3.4f);
        p.Knob(0, 0, 2.6f);
    }

    protected override void Table(Painter p)
    {
        TableTops.Attic(p);
        p.Put(Finds.Candlestick, 80, 640, 250);
        p.Put(Finds.Yarn, 1176, 650, 130);
    }

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(Radios.ValveFromBehind(Wood), Middle, Foot, 156 * Scale);
        });
        foreach (var (name, wire, x, y, turn) in new[]
        {
            ("blue", Items.BlueWire, 390f, 404f, -10f), ("red", Items.RedWire, 616, 384, 12),
            ("cyan", Items.CyanWire, 752, 590, -6), ("green", Items.GreenWire, 500, 594, 10),
        })
            s.Apart($"radio-panel-{name}", p => p.Put(wire with { Turn = turn }, x, y, 172, Footing.Hanging));
        s.Apart("radio-panel-back", p =>
        {
            using var place = p.At(Middle, Foot, 0, Scale);
            var back = Radios.Back.Shrink(-5);
            p.Shadow(back, 3, radius: 15);
            p.Shape(back, Wood.Lit(0.12f), 15);
            p.Raise(back, 1.6f, 15);
            for (var row = 0; row < 7; row++)
                for (var column = 0; column < 15; column++)
                    p.Fill(SKRect.Create(-76 + column * 10.4f, -118 + row * 10, 6, 5), Tone.Shade.Fade(0.85f), 2.4f);
            foreach (var (x, y) in new[] { (-92f, -132f), (92, -132), (-92, -28), (92, -28) })
                Latch(p, x, y);
        });
    }
}
